/**
 * Supplies the English texts for a notification list, its filter tabs and the rewards claimed from
 * it. Each popup label starts with a space, because it is the second half of a sentence and needs
 * something such as an amount in front of it. The line break inside those labels belongs to the
 * text, so indenting the second line would put extra spaces into the popup. In the tabs, label is
 * the wording and value is the key of the choice, even though both read the same in English.
 */
export default {
  pageTitle: { label: 'Notifications' },
  empty: { label: "There's no notification here" },
  tabs: [
    { label: 'All', value: 'All' },
    { label: 'Favorites', value: 'Favorites' },
    { label: 'Followers', value: 'Followers' },
    { label: 'System', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'Congrats! Your character has been selected as Recommended!',
      after:
        'Thank you so much for creating such an awesome character. We absolutely love the personality and vibe, and we’re sure other users will too!',
      popup: {
        title: 'Reward Claimed',
        label: ` have been added to your account.
Thank you for your creativity — we hope you continue to create even more amazing characters!`,
      },
    },
    share_post: {
      before: 'Congratulations! Your submitted post has been approved!',
      after: '',
      popup: {
        title: 'Reward Claimed',
        label: ` have been added to your account.
Thank you for your creativity — we hope you continue to create even more amazing posts!`,
      },
    },
    name: 'Name',
    reward: 'Reward',
    views: 'Views',
    link: 'Link',
    discord: { label1: 'Chat with Kivotalk developers', label2: 'Join Our Discord' },
    btn: { claimed: 'Claimed', claimReward: 'Claim Reward', gotIt: 'Got it' },
  },
  viewDetails: 'View Details',
} as const;
