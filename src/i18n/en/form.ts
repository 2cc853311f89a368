/**
 * Words a form's title, submit button and the message for required fields left blank.
 */
export default {
  pageTitle: { label: 'Form' },
  submitButton: { label: 'Submit' },
  errorToast1: 'Please fill out all required fields.',
} as const;
