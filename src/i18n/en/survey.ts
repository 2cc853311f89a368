/**
 * Supplies the English texts of a feedback form. The options in tabs are a yes or no choice, which
 * fits the question in feedback.label, while those in tab2s sort the message by subject. The
 * values are lower-case codes without the emoji, so a label such as the one for bugs can be
 * restyled without changing the choice behind it.
 */
export default {
  pageTitle: { label: 'Feedback' },
  info: { label: 'Your contact info' },
  submitButton: { label: 'Submit' },
  attachment: { label: 'Attachment' },
  reason: {
    label: 'What do you want to say to us?',
    placeholder: 'Enter your feedback here - your input means a lot to us! 🌟',
  },
  feedback: {
    label: 'Do you need a reply from Kivotalk?',
    placeholder: 'How can we contact with you (discord/email/others)',
  },
  tabs: [
    { label: 'Yes', value: 'yes' },
    { label: 'No', value: 'no' },
  ],
  tab2s: [
    { label: '🐛Bugs', value: 'bugs' },
    { label: '🙋Suggestion', value: 'suggestion' },
    { label: 'Others', value: 'others' },
    { label: 'Subscription', value: 'subscription' },
  ],
  errorToast1: 'Please fill out all required fields.',
} as const;
