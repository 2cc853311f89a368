/**
 * Labels the choice of characters who can see and answer a user's posts; the heading consists of
 * three texts, from title to explanation.
 */
export default {
  invite: { label: 'Invite More Friends' },
  suggested: { label: 'Suggested' },
  searchPlaceholder: { label: 'Search for more characters' },
  selectAll: { label: 'Select All' },
  pageTitle: {
    label: 'My Connections',
    label2: 'Who do you want to connect with?',
    label3: 'You can post freely, and the people you choose can see and reply.',
  },
  button: { confirm: 'Confirm' },
} as const;
