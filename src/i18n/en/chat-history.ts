/**
 * Labels the chat history in English: its sections, the actions on a chat, the banned mark, and an
 * empty state that brings its own button text.
 */
export default {
  myFavorites: { label: 'My Favorites' },
  seeAll: { label: 'See All' },
  recentChats: { label: 'Recent Chats' },
  remove: { label: 'Remove' },
  pin: { label: 'Pin' },
  unpin: { label: 'Unpin' },
  banned: { label: 'Banned' },
  empty: { label: "You haven't started a chat yet.", btnTxt: 'Explore One' },
} as const;
