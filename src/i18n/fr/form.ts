/*
 * Holds the French form title, submit label and missing-field error.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Formulaire' },
  submitButton: { label: 'Envoyer' },
  errorToast1: 'Veuillez remplir tous les champs obligatoires.',
} satisfies Namespace<'form'>;
