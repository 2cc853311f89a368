/*
 * Supplies the French language picker text, including messages for no choice and success.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Choix de la langue' },
  submitButton: { label: 'Confirmer' },
  languageError: 'Veuillez choisir une langue',
  languageChangeSuccess: 'Langue mise à jour',
} satisfies Namespace<'languageSetting'>;
