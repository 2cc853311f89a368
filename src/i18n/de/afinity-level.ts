/*
 * German texts of the affinity page; 'Tagen' is in the dative that 'Verbunden seit' calls for.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Affinitätsstufe' },
  connected: 'Verbunden seit',
  days: 'Tagen',
  affection: 'Zuneigung',
} satisfies Namespace<'afinityLevel'>;
