/**
 * Every route of `src/app` with the parameters that it takes; `undefined` where it takes none. Whoever opens a page
 * and the page itself both go by this table, so a wrong path or parameter does not compile.
 */
export interface Routes {
  // Start, tabs and web pages
  '/': undefined;
  '/(tabs)': undefined;
  '/(tabs)/chat-history': undefined;
  '/(tabs)/community': undefined;
  '/(tabs)/create': undefined;
  '/(tabs)/profile': undefined;
  '/webview': { jumpUrl: string; forceSoftwareLayer?: '1' };

  // Account
  '/login': undefined;
  '/email': undefined;
  '/boarding-gender': undefined;
  '/boarding-notify': undefined;
  '/boarding-options': undefined;
  '/boarding-tochat': undefined;
  '/settings': undefined;
  '/edit-profile': undefined;
  '/gender-preference': undefined;
  '/language-setting': undefined;

  // Discovery
  '/search': { tag?: string };
  '/follow': undefined;
  '/role/[roleId]': {
    roleId: string;
    source?: string;
    /** "1": the chat with this character lies right below. */
    delta?: '1';
    /** The banner that led here, for analytics. */
    eventName?: string;
    bannername?: string;
  };
  '/user/[uid]': { uid: string; source?: string };

  // Chat
  '/chat/[roleId]': {
    roleId: string;
    convId?: string;
    /** The page was opened by a shared link. */
    isShare?: string;
    /** "1" or "true" after the character was made. */
    showIdCard?: string;
    delta?: string;
  };
  '/afinity-level': undefined;
  '/conversation': { convId: string };

  // Conversations
  '/role-chat-history': { roleId: string };
  '/favorites': { roleId?: string; convId?: string };
  '/favorites-messages-detail': { roleId: string; convId?: string };
  '/inner-thoughts': InConversation;
  '/inner-thought-detail': { id: string; roleId?: string; convId?: string };
  '/connection': undefined;
  '/invite-conn': { isFirstTime?: string; delta?: string };

  // Store
  '/messages': { type?: string; from?: string; source?: string };
  '/cost-history': undefined;

  // Creation
  '/persona': {
    roleId?: string;
    convId?: string;
    /** "chat": one is chosen for that conversation. */
    source?: string;
  };
  '/create-persona': {
    /** The persona to change; without it a new one is written. */
    personaId?: string;
    /** "Y": the open chat uses it. */
    isRefresh?: 'Y' | 'N';
  };
  '/ugc': {
    /** The character to change. */
    id?: string;
    draftId?: string;
    /** Any value: no chat opens; the screen below gets the character through "update-role". */
    isBack?: string;
  };
  '/ugc-guide': undefined;
  '/role-drafts': { source?: string };
  '/creator-center': undefined;
  '/creator-guide': undefined;
  '/creator-poster': undefined;

  // Profile
  '/notification': undefined;
  '/notification-details': {
    title: string;
    /** The JSON text of a `RewardTaskDetail`. */
    taskDetail: string;
    roleName?: string;
  };
  '/faq-lists': undefined;
  '/faq-detail': { id: string };
  '/report': { roleId: string };
  '/survey': undefined;
  '/form': undefined;
  '/policy': undefined;
  '/service': undefined;

  // Community
  '/create-post': undefined;
  '/post-detail': { postId: string };
  '/post-trending': undefined;
  '/community-guide': undefined;
  '/community-remind': undefined;

  // Diary
  '/diary-detail': InConversation & {
    roleName?: string;
    source: '+' | 'toast' | 'outside';
    diaryId?: string;
    year?: number;
    month?: number;
    day?: number;
  };

  // Dreams
  '/dream-index': InConversation;
  '/dream-start': InConversation & { dreamType?: string; id: string };
  '/dream-detail': InConversation & {
    dreamType?: string;
    id: string;
    /** "Y": the dream was only just drawn, and its text has to be written first. */
    needGenerate: 'Y' | 'N';
  };
  '/dream-history': InConversation;

  // Memory
  '/memory-index': InConversation & { roleName?: string; personName?: string };
  '/memory-post': InConversation & {
    /** The memory to change and its text; without them a new one is written. */
    memoryId?: string;
    content?: string;
    personaName?: string;
    roleName?: string;
  };

  // Phone
  /** `phoneId` opens an earlier phone again; without it a new one is generated. */
  '/phone-index': InPhone & { phoneId?: string };
  '/phone-history': InPhone;
  '/phone-browser': InPhone;
  '/phone-maps': InPhone;
  '/phone-message': InPhone;
  '/phone-message-detail': InPhone & { index: number; isDetail: 'true' };
  '/phone-notes': InPhone;
  '/phone-wallet': InPhone;

  // Forum
  '/forum-index': { showPopUp?: 'Y' | 'N' };
  '/forum-create': { forumId?: string; source?: string; templateId?: string };
  '/forum-options': undefined;
  '/forum-notes': { forumId: string; forumTopic?: string };
  '/forum-note-detail': { forumPostId: string };
  '/forum-note-publish': { forumId: string };

  // Events
  '/activity-detail': { id: string; title?: string };
  '/activity-share': { id: string; title?: string };
  '/activity-text': { id: string };
  '/activity-review': { id?: string };
  '/activity-festival': { interviewId: string };
  '/custom-activity': {
    /** The key of the page in the activity configuration. */
    id: string;
    /** "activity" from a banner's page, which also gives its id and title. */
    from?: string;
    bannerId?: string;
    title?: string;
  };
  '/submission': { taskType: string };
}

interface InConversation {
  roleId: string;
  convId: string;
}

type InPhone = InConversation & { roleName?: string };

export type RoutePath = keyof Routes;

/** The parameters as a page reads them: all are text, and any may be missing, since a link can open the page too. */
export type RouteParams<Path extends RoutePath> = { [Name in keyof Routes[Path] & string]?: string };
