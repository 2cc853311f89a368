/*
 * Supplies the Dutch labels for the affinity level page and its day count.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Affiniteitsniveau' },
  connected: 'Verbonden sinds',
  days: 'dagen',
  affection: 'Genegenheid',
} satisfies Namespace<'afinityLevel'>;
