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
  '/ugc': { id?: string };
  '/ugc-guide': undefined;
  '/role-drafts': { source?: string };
  '/creator-center': undefined;
  '/creator-guide': undefined;
  '/creator-poster': undefined;

  // Profile
  '/notification': undefined;
  '/notification-details': undefined;
  '/faq-lists': undefined;
  '/faq-detail': undefined;
  '/report': { roleId: string };
  '/survey': undefined;
  '/form': undefined;
  '/policy': undefined;
  '/service': undefined;

  // Community
  '/create-post': undefined;
  '/post-detail': undefined;
  '/post-trending': undefined;
  '/community-guide': undefined;
  '/community-remind': undefined;

  // Diary
  '/diary-detail': InConversation & {
    roleName?: string;
    source: '+' | 'toast';
    diaryId?: string;
    year?: number;
    month?: number;
    day?: number;
  };

  // Dreams
  '/dream-index': InConversation;
  '/dream-start': undefined;
  '/dream-detail': undefined;
  '/dream-history': undefined;

  // Memory
  '/memory-index': InConversation & { roleName?: string; personName?: string };
  '/memory-post': undefined;

  // Phone
  '/phone-index': InConversation & { roleName?: string };
  '/phone-history': InConversation & { roleName?: string };
  '/phone-browser': undefined;
  '/phone-maps': undefined;
  '/phone-message': undefined;
  '/phone-message-detail': undefined;
  '/phone-notes': undefined;
  '/phone-wallet': undefined;

  // Forum
  '/forum-index': { showPopUp?: 'Y' | 'N' };
  '/forum-create': undefined;
  '/forum-options': undefined;
  '/forum-notes': undefined;
  '/forum-note-detail': undefined;
  '/forum-note-publish': undefined;

  // Events
  '/activity-detail': { id: string };
  '/activity-share': { id: string };
  '/activity-text': { id: string };
  '/activity-review': { id?: string };
  '/activity-festival': undefined;
  '/custom-activity': { id: string };
  '/submission': undefined;
}

interface InConversation {
  roleId: string;
  convId: string;
}

export type RoutePath = keyof Routes;

/** The parameters as a page reads them: all are text, and any may be missing, since a link can open the page too. */
export type RouteParams<Path extends RoutePath> = { [Name in keyof Routes[Path] & string]?: string };
