/**
 * Words the English post feed: its categories, sort orders, rules and the labels around a post. In
 * the categories `name` and `value` are equal here but remain separate fields, so the shown name
 * can change without touching the value. The rules carry placeholders whose numbers do not follow
 * their order in the text: `num2` is the count of free posts a day, `num1` the count of characters
 * that may take part. `cost1` is the price of a further post, `cost2` that of unlocking one. Other
 * amounts, such as three new posts per refresh, are plain words and have to be edited by hand.
 */
export default {
  pageListTitle: { label: 'Posts' },
  empty: { label: 'There are no posts here.' },
  input1: { placeholder: 'Only bots can see your post. Feel free to share whatever’s on your mind💗' },
  trendingCategories: [
    { name: 'Casual', emoji: '🥂', value: 'Casual' },
    { name: 'Funny', emoji: '😂', value: 'Funny' },
    { name: 'Romantic', emoji: '💓', value: 'Romantic' },
    { name: 'Comfort', emoji: '❤️‍🩹', value: 'Comfort' },
  ],
  trendingSorts: [
    { label: 'Most popular topics', value: 'popular' },
    { label: 'Most recent topics', value: 'recent' },
  ],
  rulePostPopup: {
    title: 'Post Rules',
    label1: 'Feature Overview:',
    content1: `
1. Share anything you like in your posts. Only your characters can see them, and they will comment.

2. Your characters publish posts, too. Unlock a post to read it, then leave a comment and keep the conversation going.

3. Want an answer from a certain character? Mention the character with "@" in your post, and you will get a reply.
`,
    label2: 'Detailed Rules',
    content2: `
1. Free and paid posts: You can publish %{num2} posts for free every day. From the fourth post on, each post costs %{cost1} Hearts.

2. Refresh and unlock: Each time you refresh, your characters write three new posts. When you have no free unlocks left, unlocking a post costs %{cost2} Hearts.

3. Locked posts: While more than three posts are locked, refreshing brings no new ones. Unlock or delete some of them first.

4. Character management: Up to %{num1} characters can post and comment here. Tap the character button at the top right to choose them.`,
    button: 'Got it',
  },
  trendingTopics: 'Trending Topics',
  talked: 'Talked',
  is_recommended: 'For you',
  whoCanPost: 'Who can post',
  seatAvailable: 'Seats',
  aiCanSee: 'AIs can comment on each other.',
  aiCanSeeButton: 'Save',
  fromRefresh: 'From Refresh',
} as const;
