/**
 * Supplies the English texts for a chat history list and for the outcome of renaming a chat title.
 */
export default {
  pageTitle: { label: 'Chat History' },
  empty: { label: "There's no data here", btnTxt: 'Start to Chat' },
  editTitle: 'Edit Title',
  updateTitleSuccess: 'Update title successfully',
  updateTitleError: 'Update title failed',
} as const;
