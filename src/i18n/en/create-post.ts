/**
 * Words publishing, unlocking, changing and deleting a post in English, along with its comments
 * and replies. In `postRulePopup`, `num1` is the last free post of a day and `num2` the first paid
 * one, so the two must follow each other: 3 and 4, for example. The community rules use the name
 * `num2` differently, for the number of free posts. `%{count}` and `%{days}` must keep their
 * spelling to be filled in; `DIFFERENCES` lists the languages whose reply or gift texts do without
 * them.
 */
export default {
  unlockPopup: {
    title: 'Unlock the Post',
    content: 'Are you sure you want to unlock this post?',
    button2: 'Unlock',
  },
  changePopup: {
    title: 'Change the Post',
    content: 'Are you sure you want to change this post?',
    button2: 'Change',
  },
  deletePopup: {
    title: 'Delete the Post',
    content: 'Are you sure you want to delete this post?',
    button2: 'Delete',
  },
  welcomeGiftPopup: {
    title: 'Welcome Gift',
    content: 'Get free credits to unlock the post within the first %{days} days!',
    tips: 'Claim more tomorrow',
    button: 'Continue',
  },
  postRulePopup: {
    title: 'Publish the Post',
    content: `
Each account can publish up to %{num1} posts per day for free.

Starting from post %{num2}, each additional post will cost %{cost1} ❤.
`,
    button2: 'Got it',
  },
  commentSorts: [
    { value: 'latest', label: 'Latest' },
    { value: 'top', label: 'Top' },
  ],
  label1: 'Sorry, your network seems to be unstable.',
  label2: 'Please try posting again.',
  pageTitle: 'New Post',
  newPostTips: 'New posts. Tap to refresh.',
  nonewPostTips: 'No new posts. Unlock first.',
  trendingTopic: 'Trending Topics',
  mentionedCharacters: 'Mentioned Characters',
  createButton: 'Publish',
  free: 'Free',
  replyTo: 'Reply to',
  viewReplies: 'View %{count} replies',
  hideReplies: 'Hide  %{count} replies',
  totalReplies: '%{count} replies',
  replyBtn: 'Reply',
  inputPlaceHolder: 'Tap here to say something...',
  notShowAgain: 'Don’t show again',
} as const;
