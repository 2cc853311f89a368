/**
 * The names under which the app keeps things on the device. They belong to the device, not to a user: notices
 * seen once stay seen when somebody else signs in. Never change a text here, or what people stored is lost.
 */
export const KIVOTALK_USER_INFO_KEY = 'kivotalk_user_infos';
export const SUPABASE_STORAGE_KEY = 'SUPABASE_STORAGE_KEY';
export const APP_CLIENT_UNIQUE_KEY = 'X-Client-Unique-Key';
export const APP_AUTH_METHOD = 'X-Auth-Method';
export const ON_BOARDING_TEST = 'on_boarding_test';
/** The id of an account that was made here and has not seen its onboarding yet. */
export const NEW_ACCOUNT = 'new_account';
export const ON_BOARDING_ENABLE_NOTIFICATION = 'on_boarding_enable_notification';
export const ON_BOARDING_APPLE_USERNAME = 'on_boarding_apple_username';
/** The onboarding answers until the service has them. */
export const UNSENT_ONBOARDING = 'unsent_onboarding';
export const APP_LANGUAGE = 'app_language';
export const APP_THEME = 'app_theme';
export const GENDER_KEY = 'gender_key';
export const CURRENT_PAGE_URL = 'CURRENT_PAGE_URL';
export const REFERER_PAGE_URL = 'REFERER_PAGE_URL';
/** Middle part of `<user id>_<this>_<app version>`: that user's version has been reported. */
export const CURRENT_APP_VERSION_KEY = 'CURRENT_APP_VERSION_KEY';
export const PAY_GROUP_KEY = 'PAY_GROUP_KEY';
export const SEARCH_HISTORY = 'SEARCH_HISTORY';
/** Followed by a conversation id: the text whose sending failed. */
export const CHAT_PREFIX = 'chat_prefix_';
export const RECORD_CHAT_TIMES_FOR_APPSCORE = 'RECORD_CHAT_TIMES_FOR_APPSCORE';
export const RECORD_APPEAR_APPSCORE = 'RECORD_APPEAR_APPSCORE_NEW_20250328';
export const HAS_JUMP_PAY_IN_CHAT = 'has_jump_pay_in_chat';
export const HAS_COMMENT = 'has_comment';
export const CHAT_MODE_POPUP_SHOWN = 'CHAT_MODE_POPUP_SHOWN';
export const AFFINITY_ENABLE_DEFAULT = 'AFFINITY_ENABLE_DEFAULT';
export const TEXT_SIZE_RED_DOT_KEY = 'TEXT_SIZE_RED_DOT_KEY';
export const SHOW_VOICE_TOAST = 'SHOW_VOICE_TOAST';
export const PHONE_COST_TYPE = 'PHONE_COST_TYPE';
/** Followed by a conversation id: its newest phone was asked for, may have been paid for, and has not been seen. */
export const UNSEEN_PHONE = 'UNSEEN_PHONE_';
export const DIARY_NEW_VERSION_KEY = 'DIARY_NEW_VERSION_KEY';
export const DREAM_CHAT_SHOW_REDOT_KEY = 'DREAM_CHAT_SHOW_REDOT_KEY';
export const DISPLAY_MEMORY_RED_DOT = 'DISPLAY_MEMORY_RED_DOT';
export const FORUM_RED_DOT = 'FORUM_RED_DOT';
export const DIARY_NEW_VERSION_DETAIL_KEY = 'DIARY_NEW_VERSION_DETAIL_KEY';
export const DREAM_RADIO_NOT_SHOW_KEY = 'DREAM_RADIO_NOT_SHOW_KEY';
export const DISPLAY_MEMORY_DIALOG = 'DISPLAY_MEMORY_DIALOG';
export const LAST_VIEW_TIME = 'last_view_time';
export const POST_UNLOCK_NOT_SHOW_KEY = 'POST_UNLOCK_NOT_SHOW_KEY';
export const POST_CHANGE_NOT_SHOW_KEY = 'POST_CHANGE_NOT_SHOW_KEY';
export const CREATE_POST_RULE_NOT_SHOW_KEY = 'CREATE_POST_RULE_NOT_SHOW_KEY';
/** Followed by "_" and the free day. */
export const WELCOME_GIFT_SHOW = 'WELCOME_GIFT_SHOW';
/** An entry of the expiring cache, which adds prefixes of its own. */
export const PER_DAILY_DIALOG_SHOW = 'PER_DAILY_DIALOG_SHOW';
export const CACHE_APP_VERSION = 'cache_app_version';
export const PER_ACTIVITY_DIALOG_SHOW = 'PER_ACTIVITY_DIALOG_SHOW';
export const HAS_SHOW_CHECK_AGE_MODAL = 'HAS_SHOW_CHECK_AGE_MODAL';
export const FORUM_CREATE_SUCCESS_KEY = 'FORUM_CREATE_SUCCESS_KEY';
export const FORUM_AFTER_CREATE_FORUM_KEY = 'FORUM_AFTER_CREATE_FORUM_KEY';
export const FORUM_REFRESH_BUTTON_HAS_TAP = 'FORUM_REFRESH_BUTTON_HAS_TAP';
export const FORUM_CREATE_NOTES_FIRST_KEY = 'FORUM_CREATE_NOTES_FIRST_KEY';
export const FORUM_CREATE_POST_FIRST_KEY = 'FORUM_CREATE_POST_FIRST_KEY';
export const UPDATE_UGC_KEY = 'UPDATE_UGC_KEY';
export const MESSAGES_SHOW_REDDOT = 'MESSAGES_SHOW_REDDOT';
export const REWARD_SHOW_REDDOT = 'REWARD_SHOW_REDDOT';
export const CUSTOM_ACTIVITY_SUBMIT_KEY = 'CUSTOM_ACTIVITY_SUBMIT_KEY';
