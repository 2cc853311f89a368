/**
 * Words the language page in English, with messages for a missing choice and a successful change.
 */
export default {
  pageTitle: { label: 'Language Setting' },
  submitButton: { label: 'Confirm' },
  languageError: 'Language is required',
  languageChangeSuccess: 'Update successfully',
} as const;
