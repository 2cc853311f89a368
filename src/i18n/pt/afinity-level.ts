/*
 * Portuguese affinity page texts; connected and days surround a day count.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Nível de afinidade' },
  connected: 'Conectados há',
  days: 'dias',
  affection: 'Afeto',
} satisfies Namespace<'afinityLevel'>;
