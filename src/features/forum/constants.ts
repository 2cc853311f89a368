export const FORUM_TOPIC_MAX_LENGTH = 100;
export const FORUM_DETAILED_DESCRIPTION_MAX_LENGTH = 2000;
export const FORUM_CHARACTER_MAX_LENGTH = 3;
export const FORUM_NOTE_TITLE_MAX_LENGTH = 100;
export const FORUM_NOTE_CONTENT_MAX_LENGTH = 1000;
export const FORUM_PAGE_SIZE = 20;

/** The prices that are shown while the configuration names none. */
export const FORUM_CREATE_FORUM_COST_HEART_NUM = 60;
export const FORUM_CREATE_FORUM_POST_COST_HEART_NUM = 20;
export const FORUM_REFRESH_COST_HEART_NUM = 60;
export const FORUM_LOAD_MORE_COMMENTS_COST_HEART_NUM = 20;
export const FORUM_COMMENT_COST_HEARTS = 2;

/** The least that a new forum or a refresh brings: posts, and comments under each. */
export const PROMISED = { num1: 6, num2: 6 };
