/**
 * Supplies the English texts for a creator's page, its block dialog and the notice for a banned
 * user. In the block dialog button1 cancels and button2 agrees, so swapping the two wordings would
 * reverse what the user is told.
 */
export default {
  pageTitle: { label: 'Creator' },
  follower: { label: 'Followers' },
  tabs: [{ label: 'characters', value: 'role-created' }],
  block: {
    label: 'Block',
    title: 'Block This User?',
    content:
      'Are you sure you want to block this user? You will no longer see any content created by the user.',
    button1: 'Cancel',
    button2: 'Yes',
  },
  userBanned:
    'This user has been permanently banned due to the creation of a character that violates community guidelines.',
  showBtn: 'Show',
  hideBtn: 'Hide',
} as const;
