/**
 * Explains a creator's weekly report in English: six metrics, the ranking of characters and how
 * the figures are worked out. Each metric's `key` repeats its property name and stays a code,
 * while `label` and `desc` are for reading. The growth formula divides by the sum of both weeks,
 * so 30 after 10 gives 2 × 20 ÷ 40 = 1, or 100%, and 5 after 0 gives 200%, its upper limit. By the
 * display rules, 99 appears as it is, 100 and 999 as "99+", and 1000 as "999+". `top3Characters`
 * takes its number from `%{rankNum}`.
 */
export default {
  chats: { label: 'Chats', key: 'chats', desc: 'Number of new chats for the character' },
  chars: { label: 'Chars', key: 'chars', desc: 'Number of new characters created' },
  views: {
    label: 'Views',
    key: 'views',
    desc: 'Number of new exposures for the character across various pages',
  },
  users: {
    label: 'Users',
    key: 'users',
    desc: 'The number of new users who started chatting with your characters',
  },
  follower: { label: 'Follower', key: 'follower', desc: 'Number of new followers' },
  favorites: { label: 'Favorites', key: 'favorites', desc: 'Number of new favorites received' },
  overviewPopup: {
    title: 'Overview',
    content1:
      'This page shows the growth and the global ranking of your six core metrics over the past week.',
    label1: 'Metrics Definition',
    content2: `1. Follower: new followers you gained.
2. Chats: new messages in chats with your characters.
3. Chars: new characters you created.
4. Views: how often your characters were shown on all pages.
5. Users: new users who started chatting with your characters. Each user counts once.
6. Favorites: how often your characters were added to favorites.`,
    label2: 'Radar Chart',
    content3: 'The chart is divided into four levels from inside to outside: 0%, 50%, 75%, and 99%.\n',
    content4: `1. The light pink area is the average of all users.
2. The dark pink marks are your own position. The farther out they are, the better.`,
    label3: 'Growth Rate Calculation',
    content5:
      'The percentage below shows the growth compared to last week: 2 × (This week’s new count − Last week’s new count) ÷ (|This week’s new count| + |Last week’s new count|)',
  },
  top3CharactersPopup: {
    title: 'Top 3 Characters',
    content1:
      'This part shows your three characters with the best combined total of chats and favorites, and how much they have grown recently.',
    label1: 'Ranking Rules',
    content2: `1. The ranking is based on total chats and total favorites.
2. The arrow beside a number shows how much it rose or fell in this period.`,
    label2: 'Numerical Logic',
    content3: `1. Less than 100: the exact number is shown.
2. 100 – 999: "99+" is shown.
3. 1000 or more: "999+" is shown.`,
  },
  trendingCharactersPopup: {
    title: 'Trending Characters',
    content1: 'This part shows your most outstanding newcomer.',
    label1: 'Eligibility',
    content2: 'Your best public character that was created within this period.',
    label2: 'Ranking Basis',
    content3: 'Mainly the number of new chats.',
    label3: 'Displayed Info',
    content4: `1. Chats: the number of new chats in this period.
2. Top: the character's position among all new public characters. The smaller the percentage, the better.`,
  },
  weeklyReport: 'Weekly Report',
  overview: 'Overview',
  average: 'Average',
  yourData: 'Your data',
  overRate: 'Over %{rate} users',
  top3Characters: 'Top %{rankNum} Characters',
  trendingCharacters: 'Trending Characters',
  notrending: 'There is no trending character this week.\nKeep Creating!',
} as const;
