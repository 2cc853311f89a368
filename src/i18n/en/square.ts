/**
 * Supplies the English texts for a discovery page with its tabs, ranking filters and ranking
 * rules. Labels repeat across the lists but values do not: "All" stands for total_msg in cate3 and
 * for all in cate1, so a choice has to be read by its value within its own list. cate1 keeps its
 * options under items, while the other lists are plain arrays. rankRules names the three cate3
 * labels in its text, so renaming one of them means rewording the rules as well. The blank lines
 * in that text are part of the string and separate its paragraphs.
 */
export default {
  home_tabs3: [
    { label: '👣 Following', value: 'following' },
    { label: '👍 Recommend', value: 'recommend' },
    { label: '🔥 Popular', value: 'popular' },
  ],
  cate3: [
    { label: 'All', value: 'total_msg' },
    { label: 'Trending', value: 'week_msg' },
    { label: 'Followers', value: 'total_follower' },
  ],
  cate4: [
    { label: 'Character', value: 'character' },
    { label: 'Creator', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: 'All', value: 'all' },
      { label: 'Day', value: 'day' },
      { label: 'Week', value: 'week' },
      { label: 'Month', value: 'month' },
    ],
  },
  empty: { label: 'The character you were looking for was not found.', btnTxt: 'Create One' },
  popupBanner: {
    title: 'Update Schedule',
    label1: 'All: Updated every 3 months on the 1st at 11:00 AM (JST Time)',
    label2: 'Daily: Updated daily at 11:00 AM (JST Time)',
    label3: 'Weekly: Updated every Monday at 11:00 AM (JST Time)',
    label4: 'Monthly: Updated on the 1st of every month at 11:00 AM (JST Time)',
  },
  rankRules: {
    title: 'Creator Rankings Rules',
    content: `1. There are three creator rankings: All, Trending and Followers.

2. All: updated daily at 11:00 AM (Tokyo Time). It ranks the top 20 creators by the total number of chats their characters had before the update.

3. Trending: updated daily at 11:00 AM (Tokyo Time). It ranks the top 20 creators by how much the number of chats with their characters grew within the past day.

4. Followers: updated daily at 11:00 AM (Tokyo Time). It ranks the top 20 creators by their number of followers.

5. Only chats with public characters count.`,
  },
  nofollowData: 'No content yet. Go follow more creators!',
  foryou: 'For you',
  chat: 'Chats',
  characters: 'Characters',
  followers: 'Followers',
} as const;
