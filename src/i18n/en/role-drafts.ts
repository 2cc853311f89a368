/**
 * Supplies the English texts for a drafts list, its delete question and the notice shown when no
 * more drafts fit. The limit of 30 is written out in label1, so a change of the real limit needs
 * an edit here too.
 */
export default {
  pageTitle: { label: 'Drafts' },
  empty: { label: 'No drafts yet' },
  delete: { confirm: 'Delete this draft?', yes: 'Yes', no: 'No' },
  draftToast: {
    title: 'Drafts Limit Reached',
    label1: 'You have reached the maximum limit of 30 drafts.',
    label2: 'To save this new draft, please delete one or more existing drafts.',
    button2: 'Close',
    button1: 'Go To Drafts',
  },
} as const;
