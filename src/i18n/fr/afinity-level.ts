/*
 * French affinity page labels; the namespace key is spelled 'afinityLevel', with one f.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: "Niveau d'affinité" },
  connected: 'Ensemble depuis',
  days: 'jours',
  affection: 'Affection',
} satisfies Namespace<'afinityLevel'>;
