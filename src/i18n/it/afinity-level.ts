/*
 * Italian affinity texts; connected and days surround a day count.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Livello di affinità' },
  connected: 'Connessi da',
  days: 'giorni',
  affection: 'Affezione',
} satisfies Namespace<'afinityLevel'>;
