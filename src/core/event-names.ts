/** The names under which the app reports what happens. They are read by others, so odd spellings stay. */

// Timing
export const PAGE_TTR = 'time_to_render';
/**
 * The value cannot be derived from the constant: `PAGE_TTR`, `PAGE_TTI` and `PAGE_DATA_READY` lose
 * their prefix, while `PAGE_LOAD_TIME` keeps it. Look up the string itself when matching reports
 * to code.
 */
export const PAGE_TTI = 'time_to_interactive';
export const PAGE_DATA_READY = 'time_to_data_ready';
export const PAGE_LOAD_TIME = 'page_load_time';

// Tab bar
export const INDEX_CLICK = 'index_click';
/**
 * No two constants in this module share a value, so a reported name leads back to exactly one
 * constant. Keep that when adding one, or two happenings will be counted as one.
 */
export const CHATLIST_CLICK = 'chatlist_click';
export const CREATE_CLICK = 'create_click';
export const POST_CLICK = 'post_click';
export const PROFILE_CLICK = 'profile_click';

// Home and search
export const HOMEPAGE_VIEW = 'homepage_view';
export const HOMEPAGE_SEARCH_CLICK = 'homepage_search_click';
export const APP_CLICK = 'app_click';
export const SEARCH_CHAR = 'search_char';
export const SEARCH_HISTORY_CLICK = 'search_history_click';
/**
 * Not the same as `POPULAR_SEARCH` further down: 'popular_search' is a prefix of this value, so a
 * filter by prefix would count both.
 */
export const POPULAR_SEARCH_CLICK = 'popular_search_click';
export const SEARCH_HISTORY_DELETE = 'search_history_delete';
export const GENDER_SWITCH_SEARCH = 'gender_switch_search';
export const SORT_SWITCH_SEARCH = 'sort_switch_search';

// Characters and the character page
export const CHARACTER_VIEW = 'character_view';
export const CHARACTER_CLICK = 'character_click';
export const CHARACTER_FAVORITE = 'character_favorite';
export const CHARACTER_CARD_TALK = 'character_card_talk';
/**
 * Character names begin in several ways. A filter on 'character_' finds this one but misses
 * 'characterdetail_chat', 'char_view' and 'role_detail'.
 */
export const CHARACTER_DETAIL_VIEW = 'character_detail_view';
export const CHARACTERDETAIL_CHAT = 'characterdetail_chat';
/**
 * Distinct from `BANNER_CHAT`, whose value is 'banner_chat'; both are plain strings, so the
 * compiler does not notice a mix-up.
 */
export const BANNER_CHARACTER_CHAT = 'banner_character_chat';
export const CHARACTERDETAIL_SHARE_IDCARD = 'characterdetail_share_idcard';
export const CHARACTERDETAIL_SHARE_LINK = 'characterdetail_share_link';
export const ROLE_DETAIL = 'role_detail';
export const SIMILAR_CLICK = 'similar_click';
export const SIMILAR_SHOW = 'similar_show';
/**
 * A separate event from `CHARACTER_VIEW`; the shorter word is part of the reported value, not an
 * alias.
 */
export const CHAR_VIEW = 'char_view';
export const CHAR_DELETE_CLICK = 'char_delete_click';
export const CREATIONTIME_CLICK = 'creationtime_click';

// Creators, following and rankings
export const CREATOR_VIEW = 'creator_view';
export const CREATORPAGE_ENTRY = 'creatorpage_entry';
/**
 * The list has no matching unfollow name, unlike the pair `CONVERSATION_PIN` and
 * `CONVERSATION_UNPIN`. The name alone therefore does not tell the two directions apart.
 */
export const CREATOR_FOLLOW = 'creator_follow';
export const CREATORCENTER_CLICK = 'creatorcenter_click';
export const MYFOLLOWING_CLICK = 'myfollowing_click';
export const FOLLOWING_FORU_CLICK = 'following_foru_click';
export const FOLLOWING_CREATOR_ENTRY = 'following_creator_entry';
export const FOLLOWING_CHAT = 'following_chat';
export const POPULAR_CHAR_CLICK = 'popular_char_click';
export const POPULAR_CREATOR_CLICK = 'popular_creator_click';
export const POPULAR_SEARCH = 'popular_search';
export const POPULAR_SWITCH_TAB = 'popular_switch_tab';
/**
 * Ends in 'tab' where `POPULAR_CHAR_CLICK` ends in 'click'; `POPULAR_SWITCH_TAB` is a third value,
 * not a parent of these.
 */
export const POPULAR_CHAR_TAB = 'popular_char_tab';
export const POPULAR_CREATOR_TAB = 'popular_creator_tab';

// Banners and the annual report
export const BANNER_CLICK = 'banner_click';
export const BANNER_VIEW = 'banner_view';
export const BANNER_CREATE = 'banner_create';
/**
 * Extends `BANNER_CREATE` by a suffix, so the two must be told apart by the full string.
 */
export const BANNER_CREATE_CLICK = 'banner_create_click';
export const BANNER_LINK_CLICK = 'banner_link_click';
export const BANNER_TAB_CLICK = 'banner_tab_click';
export const BANNER_CHAT = 'banner_chat';
export const ANNUALREPORT_CLICK = 'annualreport_click';
export const ANNUALREPORT_VIEW = 'annualreport_view';

// Character creation and drafts
export const CREATORSOP_CLICK = 'creatorsop_click';
export const NEWNPC_CLICK = 'newnpc_click';
export const OTHERINFO_CLICK = 'otherinfo_click';
export const CREATE_CHAR = 'create_char';
export const UPLOADCHARIMAGE_CLICK = 'uploadcharimage_click';
export const CREATE_PREVIEW = 'create_preview';
export const CREATE_SAVEDRAFT = 'create_savedraft';
export const TEMPLATE_CLICK = 'template_click';
/**
 * Four names combine two templates with two sections: basic or detailed, public info or
 * personality. A further template would need a name for each section to keep the scheme complete.
 */
export const BASICTEMPLATE_PUBLICINFO_APPLY = 'basictemplate_publicinfo_apply';
export const DETAILEDTEMPLATE_PUBLICINFO_APPLY = 'detailedtemplate_publicinfo_apply';
export const BASICTEMPLATE_PERSONALITY_APPLY = 'basictemplate_personality_apply';
export const DETAILEDTEMPLATE_PERSONALITY_APPLY = 'detailedtemplate_personality_apply';
export const EXPANDINPUT_CLICK = 'expandinput_click';
export const DRAFT_CLICK = 'draft_click';
export const DRAFT_DELETE = 'draft_delete';
export const CREATORWEEK_CLICK = 'creatorweek_click';
export const CREATORCOMMUNITY_CLICK = 'creatorcommunity_click';
export const CREATORDAY_CLICK = 'creatorday_click';
export const CREATORRULE_CLICK = 'creatorrule_click';
export const CREATORRADAR_CLICK = 'creatorradar_click';

// Profile, settings, personas, FAQ and sign-in
export const APPSETTING_CLICK = 'appsetting_click';
export const EDIT_PROFILE = 'edit_profile';
export const FAVORCHAR_CLICK = 'favorchar_click';
export const THEME_CHANGE = 'theme_change';
export const MY_IDCARD_SHARE = 'my_idcard_share';
export const PERSONA_CLICK = 'persona_click';
/**
 * The capitals belong to the value, here and in `FAQ_SEARCHING`. Where names are compared exactly,
 * 'faq_click' is another event, so do not lower-case the constants to obtain the values.
 */
export const FAQ_CLICK = 'FAQ_click';
export const PERSONA_ADD = 'persona_add';
export const PERSONA_DELETE = 'persona_delete';
export const PERSONA_CHANGE = 'persona_change';
export const PERSONA_TEMPLATE = 'persona_template';
export const LANGUAGE_CHANGE = 'language_change';
export const GENDER_ORIENT_SAVE = 'gender_orient_save';
export const LOGIN_VIEW = 'login_view';
export const LOGIN_BTN_CLICK = 'login_btn_click';
export const FAQ_SEARCHING = 'FAQ_searching';
export const POLICY = 'policy';
/**
 * Constant and value are spelled alike. Renaming the constant changes only the code, whereas
 * changing the string would start a new series in the reports.
 */
export const SEARVICE = 'searvice';

// Community posts
export const POST_UNLOCK_DELETE = 'post_unclock_delete';
export const POSTCHAR_CLICK = 'postchar_click';
export const POST_NOTIFICATION = 'post_notification';
/**
 * The value reads 'unclock' where the constant reads `UNLOCK`, as with `POST_UNLOCK_DELETE` and
 * `POST_UNLOCK_REFRESH`. Searching reports for 'unlock' finds none of the three.
 */
export const POST_UNLOCK_CLICK = 'post_unclock_click';
export const POST_UNLOCK_REFRESH = 'post_unclock_refresh';
export const POST_REFRESH_CLICK = 'post_refresh_click';
/**
 * One of three refresh names for posts, beside `POST_REFRESH_CLICK` and `POST_UNLOCK_REFRESH`. The
 * in-app message 'post-refresh' in `AppEvents` is yet another thing: it makes screens react and
 * reports nothing by itself.
 */
export const POST_REFRESH = 'post_refresh';
export const POST_COMMENT = 'post_comment';
/**
 * Underscores mark the reported name; the `AppEvents` key is 'post-delete' with a hyphen. Passing
 * this constant to `appEvents.emit` does not compile.
 */
export const POST_DELETE = 'post_delete';
export const POST_COMMENT_DELETE = 'post_comment_delete';
export const POST_COPY = 'post_copy';
export const POST_COMMENT_COPY = 'post_comment_copy';
export const POST_COMMENTMODE = 'post_commentmode';
export const POST_DETAIL_MORE = 'post_detail_more';
export const POST_COMMENT_VIEW = 'post_comment_view';
export const TRENDINGTAB_CHANGE = 'trendingtab_change';

// Chat and its plus menu
export const CHAT_MORE = 'chat_more';
export const CHAT_RESET = 'chat_reset';
export const CHAT_START = 'chat_start';
/**
 * Begins with the whole of 'chat_start', so counting `CHAT_START` by prefix would include it.
 * `CHAT_HISTORY_NEW` is a third, separate name.
 */
export const CHAT_STARTNEW = 'chat_startnew';
export const CHATACTION_CLICK = 'chataction_click';
export const VOICE_MODE_CHANGE = 'voice_mode_change';
export const TEXTSIZE_CLICK = 'textsize_click';
export const TEXTSIZE_CONFIRM = 'textsize_confirm';
export const FREE_PHONE_CLICK = 'free_phone_click';
/**
 * Free and paid are two names rather than one name with a property, so a total has to add both.
 * `PLUSPHONE_CLICK` is counted apart from either.
 */
export const PAID_PHONE_CLICK = 'paid_phone_click';
export const PHONEHISTORY_CLICK = 'phonehistory_click';
export const RECHARGE_POPUP = 'recharge_popup';
export const RATE_POPUP_SHOW = 'rate_popup_show';
export const RATE_POPUP_CLICK = 'rate_popup_click';
export const MODEL_CHOOSE_SHOW = 'model_choose_show';
export const MODEL_CHOOSE_DONE = 'model_choose_done';
export const MODEL_CHOOSE_CLICK = 'model_choose_click';
/**
 * This value is the beginning of the three above it. Only an exact comparison separates
 * 'model_choose' from its show, done and click variants.
 */
export const MODEL_CHOOSE = 'model_choose';
export const AFFINITY_SWITCH = 'affinity_switch';
export const AFFINITYLEVEL_SHOW = 'affinitylevel_show';
export const IDCARD_DROP = 'idcard_drop';
export const REGENERATE_CLICK = 'regenerate_click';
export const INNERTHOUGHT_SHOW = 'innerthought_show';
export const CONTINUE_CLICK = 'continue_click';
export const VOICE_DROP = 'voice_drop';
export const AFFINITY_RAISEHIGH = 'affinity_raisehigh';
export const SPDIARY_DROP = 'spdiary_drop';
export const SPDIARY_CLICK = 'spdiary_click';
export const PLUS_CLICK = 'plus_click';
export const PLUS_SENDPICTURE = 'plus_sendpicture';
export const PLUS_INNERTHOUGHTS = 'plus_innerthoughts';
export const PLUS_FAVORITES = 'plus_favorites';
/**
 * The same letter order appears in constant and value, so a search for 'chathistory' finds
 * neither.
 */
export const PLUS_CHATHISOTRY = 'plus_chathisotry';
export const PLUSPHONE_CLICK = 'plusphone_click';
export const PLUSMEMORY_CLICK = 'plusmemory_click';
export const FORUM_CLICK = 'forum_click';
export const DREAM_CLICK = 'dream_click';

// Messages and their menu
export const FAVORITE_CHECK = 'favorite_check';
export const TRANSLATE_CLICK = 'translate_click';
/**
 * The names starting with `INNERTHOUGHT` are spread over several groups: show stands under chat,
 * click and edit here, revisit under memories. `PLUS_INNERTHOUGHTS` is plural and has its own
 * prefix.
 */
export const INNERTHOUGHT_CLICK = 'innerthought_click';
export const INNERTHOUGHT_EDIT = 'innerthought_edit';
export const VOICE_CLICK = 'voice_click';
export const FIRSTVOICE_GUIDE = 'firstvoice_guide';
export const FIRSTVOICE_SETTING = 'firstvoice_setting';
export const AFFINITYLEVEL_DETAIL = 'affinitylevel_detail';
export const EDIT_CLICK = 'edit_click';
export const FAVORITEMESSAGE_CLICK = 'favoritemessage_click';
/**
 * The value names no object, and neither does 'edit_click'. Reusing either outside the message
 * menu would blend unrelated deletions or edits; other areas have names such as `MEMORY_DELETE`.
 */
export const DELETE_CLICK = 'delete_click';
export const MULTISELECT_CLICK = 'multiselect_click';
export const FEEDBACK_CLICK = 'feedback_click';
export const FEEDBACK_CONFIRM = 'feedback_confirm';
/**
 * Click, confirm and succeed are separate values, so the stages can be counted on their own;
 * reporting one does not imply another.
 */
export const FEEDBACK_SUCCEED = 'feedback_succeed';

// Multiple selection, conversations and the phone
export const MULTISELECT_SAVEPHOTO = 'multiselect_savephoto';
export const MULTISELECT_SHARE = 'multiselect_share';
export const MULTISELECT_DELETE = 'multiselect_delete';
export const MULTISELECT_COLLECT = 'multiselect_collect';
export const BANGUIDANCE_CLICK = 'banguidance_click';
export const CONVERSATION_PIN = 'conversation_pin';
export const CONVERSATION_UNPIN = 'conversation_unpin';
/**
 * Keep apart from `SEARCH_HISTORY_DELETE`: both end in 'history_delete', and only the first word
 * tells them apart.
 */
export const CHAT_HISTORY_DELETE = 'chat_history_delete';
export const CHAT_HISTORY_COPY = 'chat_history_copy';
export const CHAT_HISTORY_NEW = 'chat_history_new';
export const CHAT_HISTORY_DETAIL = 'chat_history_detail';
export const PHONE_MESSAGEDETAIL_CLICK = 'phone_messagedetail_click';

// Hearts store and rewards
export const MYMESSAGES_VIEW = 'mymessages_view';
export const MSGBILLS_CLICK = 'msgbills_click';
export const GIFTCODE_CLICK = 'giftcode_click';
export const REWARD_INVITE = 'reward_invite';
export const REWARD_AD = 'reward_ad';
export const REWARD_SHARING = 'reward_sharing';
export const REWARD_RECOMMEND = 'reward_recommend';
/**
 * A reported name, not a task id. The ids in `TASK_SCHEME`, such as 'invite_new', are a separate
 * vocabulary, and `REWARD_INVITE` is not derived from them.
 */
export const TASK_CLICK = 'task_click';

// Memories and inner thoughts
export const MEMORY_EDIT = 'memory_edit';
export const MEMORY_DELETE = 'memory_delete';
export const MEMORY_BUY = 'memory_buy';
export const MEMORY_ADD = 'memory_add';
export const MEMORY_IMPORTANT = 'memory_important';
export const INNERTHOUGHT_REVISIT = 'innerthought_revisit';

// Forum
export const FORUM_VOTE = 'forum_vote';
export const FORUMPOST_ADD_CREATE = 'forumpost_add_create';
export const FORUMPOST_COMMENT = 'forumpost_comment';
/**
 * The forum has its own names for comments: `POST_COMMENT_DELETE` belongs to community posts.
 * Deletions across both areas need the two values together.
 */
export const FORUMCOMMENT_DELETE = 'forumcomment_delete';
export const FORUMCOMMENT_LIKE = 'forumcomment_like';
export const FORUMPOST_FAVOR = 'forumpost_favor';
export const FORUMCOMMENT_MORE = 'forumcomment_more';
/**
 * Shares the start 'forumpost_add_' with `FORUMPOST_ADD_CREATE`; the last word alone separates
 * click from create.
 */
export const FORUMPOST_ADD_CLICK = 'forumpost_add_click';
export const FORUMPOST_REFRESH = 'forumpost_refresh';
export const FORUMPOST_CLICK = 'forumpost_click';
/**
 * One word shorter than `FORUMPOST_ADD_CLICK` and easily picked by mistake in completion. 'forum_'
 * names and 'forumpost_' names are separate families, so the prefix 'forum_' does not cover the
 * latter.
 */
export const FORUM_ADD_CLICK = 'forum_add_click';
export const FORUM_TAB_CHANGE = 'forum_tab_change';
export const FORUM_ME_CLICK = 'forum_me_click';
export const FORUM_MYFAVORPOST_CLICK = 'forum_myfavorpost_click';
export const FORUM_MYPOST_DELETE = 'forum_mypost_delete';
export const FORUM_DELETE = 'forum_delete';
export const FORUM_EDIT = 'forum_edit';

// Pages
export const APP_PAGE_VIEW = 'app_page_view';

// Rebates, hearts page and campaigns
export const CUMULATIVE_REWARD_CLICK = 'cumulative_reward_click';
export const CUMULATIVE_RULE_CLICK = 'cumulative_rule_click';
export const MYHEART_CLICK = 'myheart_click';
export const VALENTINE_CLICK = 'valentine_click';
/**
 * Carries the campaign's prefix like its two neighbours, so 'valentine_' selects all three, while
 * `CUMULATIVE_RULE_CLICK` remains a different rules event.
 */
export const VALENTINE_RULE_CLICK = 'valentine_rule_click';
export const VALENTINE_INTERVIEW_CLICK = 'valentine_interview_click';
export const SPECIALOFFER_CLICK = 'specialoffer_click';
