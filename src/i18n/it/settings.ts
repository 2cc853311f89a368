/*
 * Italian row labels for account settings; the page title is also quoted in the account deletion
 * dialog, so both must match.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Impostazioni Account' },
  email: { label: 'Indirizzo Email' },
  userId: { label: 'ID Utente' },
  userName: { label: 'Nome Utente' },
  delete: { label: 'Elimina Account' },
  version: { label: "Versione dell'App" },
  age: { label: 'Età' },
  genderPreference: { label: 'Preferenza di Genere' },
} satisfies Namespace<'settings'>;
