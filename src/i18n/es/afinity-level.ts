/*
 * Supplies the Spanish texts for an affinity page; connected and days are the words around a
 * number of days.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Nivel de afinidad' },
  connected: 'Conectados desde hace',
  days: 'días',
  affection: 'Afinidad',
} satisfies Namespace<'afinityLevel'>;
