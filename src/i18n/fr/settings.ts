/*
 * French row names for an account settings page, each wrapped in an object with a label, so a
 * reader needs settings.email.label rather than settings.email.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Paramètres du compte' },
  email: { label: 'Adresse e-mail' },
  userId: { label: 'Identifiant' },
  userName: { label: "Nom d'utilisateur" },
  delete: { label: 'Supprimer le compte' },
  version: { label: "Version de l'application" },
  age: { label: 'Âge' },
  genderPreference: { label: 'Préférence de genre' },
} satisfies Namespace<'settings'>;
