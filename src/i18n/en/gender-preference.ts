/**
 * Titles the gender preference page in English and labels its save button.
 */
export default {
  pageTitle: { label: 'Gender Preference' },
  button: 'Save',
} as const;
