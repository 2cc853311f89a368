/** Where a purchase or a visit of the hearts page began: the page's `from`, a bill's `source`. */
export const PAY_ENTRY = {
  type1: 'character',
  type2: 'empty',
  type3: 'new20',
  type4: 'profile',
  type5: 'Setting',
  type7: 'chatsetting',
  type8: 'morehistory',
  type9: 'popupSubscription',
} as const;
export type PayEntry = (typeof PAY_ENTRY)[keyof typeof PAY_ENTRY];

/** What led to the hearts page: its `source`. */
export const MESSAGE_SOURCE = {
  chat: 'chat',
  empty: 'empty',
  profile: 'profile',
  mymessages: 'setting_mymessages',
  setting_task: 'setting_task',
} as const;
