import type { StickerName } from '@/icons/stickers';

/** When the event runs that `newyear_group` "B" sees. */
export const STORE_TIME_RANGE = '2026.2.13-2026.2.25';

/** A level of the top-up event: its card, and its mark on the track. */
export const REWARD_MOCK_REWARD_CARD_WIDTH = 97;
export const REWARD_MOCK_REWARD_CHECK_CIRCLE_SIZE = 18;

/** From the sides of the screen. */
export const PAGE_MARGIN = 14;

/** The larger the pack, the more it takes to hold its hearts. */
export const PACK_ART: Partial<Record<string, StickerName>> = {
  '400messagesspecial': 'hearts1',
  '400messages': 'hearts2',
  '1000messages': 'hearts3',
  '2000messages': 'hearts4',
  '4000messages': 'hearts5',
  '6000messages': 'hearts6',
  '10000messages': 'hearts7',
};

export const REWARD_TASK_IDS = {
  DAILY_LOGIN: 'daily_login',
  INVITE_NEW: 'invite_new',
  CREATE_ROLE: 'create_role',
  USER_SURVEY: 'user_survey',
  DAILY_CHAT: 'daily_chat',
  CREATE_POST: 'create_post',
  WATCH_ADS: 'watch_ads',
  DISCORD: 'discord',
  X: 'x',
  GIFTCODE: 'giftcode',
} as const;

export const ERROR_MESSAGES = {
  FETCH_PROGRESS: 'Failed to fetch progress',
  FETCH_TASKS: 'Failed to fetch tasks',
  CHECK_TASK: 'Failed to check task',
  PERFORM_TASK: 'Failed to perform task',
} as const;
