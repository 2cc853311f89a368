/*
 * Indonesian text for an affinity page; connected and days are separate pieces that can frame a
 * number of days.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Tingkat Afinitas' },
  connected: 'Terhubung selama',
  days: 'hari',
  affection: 'Kasih Sayang',
} satisfies Namespace<'afinityLevel'>;
