/**
 * Result codes and shared states. Compare with the named members, never with the bare values. Plain objects, not
 * enums: two numbers carry two names each.
 */

/** The `code` of a reply, besides 0 (success). */
export const CODES = {
  /** Set by the app itself: offline, timed out or unreadable. The service may have done the work all the same. */
  no_reply: -1,
  /** The hearts are used up. */
  no_message: 10001,
  gen_fail: 10002,
  queue_full: 10004,
  un_dialog: 10005,
  resend: 10006,
  /** The conversation changed elsewhere: load it again. */
  refresh: 10007,
  userid_mismatch: 10008,
  survey_times_limit: 10009,
  no_login: 401,
  user_deleted: 10010,
  network_error: 10011,
  new_chat_limit: 10012,
  content_limit: 10014,
  block_register: 10015,
  user_blocked: 10016,
  role_blocked: 10017,
  submit_duplicate: 10018,
  draft_count_limit: 10019,
  limit_create_chathisory: 10012,
  post_limit_length: 10020,
  /** A second feedback about one reply; `msg` says so in words for the user. */
  already_reported: 10100,
  /** For the purchase driver: the store will never accept this purchase, so drop it. */
  purchase_key_code: 10002,
} as const;

/** A character's `role_status`. */
export const ROLE_STATUS = {
  public: 'public',
  private: 'private',
  banned: 'banned',
  deleted: 'deleted',
} as const;

/** Ids of the reward tasks. */
export const TASK_SCHEME = {
  daily_login: 'daily_login',
  daily_chat: 'daily_chat',
  invite_new: 'invite_new',
  create_role: 'create_role',
  user_survey: 'user_survey',
  daily_login_50: 'daily_login_50',
  daily_login_100: 'daily_login_100',
  watch_ads: 'watch_ads',
  create_post: 'create_post',
  giftcode: 'giftcode',
  discord: 'discord',
  x: 'x',
} as const;

/** The `button_status` of a task and of the monthly pass. */
export const BUTTON_STATUS = {
  go: 'go',
  /** A reward waits to be claimed. */
  check: 'check',
  done: 'done',
  normal: 'normal',
} as const;
export type ButtonStatus = keyof typeof BUTTON_STATUS;

/** The `type` of what `submitSurveyApi` sends. */
export const SURVEY_TYPE = {
  cancel_payment: 'cancel_payment',
  message_us: 'message_us',
  user_survey: 'user_survey',
  onboardingA: 'onboardingA',
  onboardingB: 'onboardingB',
  onboardingC: 'onboardingC',
  report: 'report',
} as const;

/** Successful sends after which the app asks to be rated. */
export const APP_RATE_SCORE_NUM = 100;

/** Price in hearts of a look at a character's phone while the configuration names none. */
export const CHECK_PHONE_COST = 60;

/** Device key of the chat's limited-content setting. */
export const UPDATE_LIMITED_CONTENT = 'updateLimitedContent';

export const USER_STATUS = { authenticated: 'authenticated', banned: 'banned', deleted: 'deleted' } as const;
