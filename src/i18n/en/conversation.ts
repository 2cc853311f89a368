/**
 * Gives the form for rating a conversation its English title, reason prompt and submit label.
 */
export default {
  pageTitle: { label: 'Rate Conversation' },
  reason: { label: 'Enter your reasons' },
  submitButton: { label: 'Submit' },
} as const;
