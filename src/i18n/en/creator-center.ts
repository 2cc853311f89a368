/**
 * Labels the creator's overview page in English; `%{num1}` is the number of public characters
 * needed before weekly reports begin.
 */
export default {
  pageTitle: 'Creator Center',
  followers: 'Followers',
  characters: 'Characters',
  chat: 'Chats',
  showCreator:
    'After creating at least %{num1} public characters, the weekly report will be generated starting from the next statistical period',
  overview: 'Overview',
  more: 'More',
  create: 'Create',
  draft: 'Draft',
  community: 'Community',
} as const;
