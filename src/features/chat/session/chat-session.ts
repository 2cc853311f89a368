import type { TextInput, View } from 'react-native';

import { loadConversationsWith } from '@/actions/conversations';
import { switchCharacter } from '@/actions/open-chat';
import { currentUserId } from '@/actions/user';
import type { ChatMessage } from '@/core/chat-lists';
import { sessionNumber } from '@/core/session';
import { focusField } from '@/platform/keyboard';
import { createObservable } from '@/platform/observable';
import { fromLeftEdge } from '@/platform/window';
import {
  clearConversation,
  updateActiveMessage,
  updateConvId,
  updateMaskAnchor,
  updateMaskVisible,
} from '@/state/chat';
import type { RoleInfo } from '@/state/role';
import { store } from '@/state/store';

import { beginAnew, loadConversation, loadOlder, updatePersona } from './history';
import { ListPlace } from './list-place';
import { loadModels, loadRole } from './opening';
import { newPage, type ChatPage } from './page-state';
import { deleteBatchMsg, onTap } from './selection';
import { sendMessage } from './send';
import type { Binding, StepSession } from './step-session';
import { continueReply, regenerateReply } from './variants';

/** Chats stack up, but there is one conversation in the store: that of the page which was last in front. */
let owner: ChatSession | null = null;

const nextChange = () =>
  new Promise<void>((resolve) => {
    const stop = store.subscribe(() => resolve(stop()));
  });

/**
 * Reads a conversation again if it is open, since it lacks something. A request that runs there ends first: the load
 * would make its reply void.
 */
async function reloadIfOpen(convId: string) {
  const chat = () => store.getState().chat;
  while (chat().msgSendingLocked || chat().loading) await nextChange();
  if (chat().convId === convId) await owner?.fetchData(true);
}

/**
 * What one chat page can do. Made once for each page and never replaced, so taking it draws nothing again.
 * Conversation and popups live in the store, the rest in `page`.
 */
export class ChatSession implements StepSession {
  private readonly watchedPage = createObservable<ChatPage>(newPage);
  readonly list = new ListPlace({
    reachedTop: () => void this.loadMore(),
    hasRoom: () => void (this.page.historyComplete || this.loadMore()),
  });
  private input: TextInput | null = null;
  isLoadingOlder = false;
  isAskingPersona = false;
  private character: RoleInfo | null = null;
  private visit = 0;

  constructor(
    readonly roleId: string,
    /** The conversation that the page shows, or is about to. Empty: the latest one. */
    public convId = '',
  ) {}

  get page() {
    return this.watchedPage.get();
  }

  setPage = (fields: Partial<ChatPage>) => this.watchedPage.set({ ...this.page, ...fields });
  subscribe = this.watchedPage.subscribe;

  /** A character's page can take the store too, by turning to a similar character. */
  private holdsStore = () => owner === this && store.getState().role.roleInfo?.id === this.roleId;

  /** The page came to the front: unless it held the conversation all along, it loads its own. */
  enter = () => {
    const { convId, loading } = store.getState().chat;
    if (this.holdsStore() && (convId || loading)) return;
    owner?.setPage({ isOwner: false });
    owner = this;
    switchCharacter({ ...this.character, id: this.roleId });
    store.dispatch(clearConversation());
    store.dispatch(updateConvId(this.convId));
    this.setPage({
      isOwner: true,
      isLoaded: false,
      loadFailed: false,
      historyComplete: false,
      footerVisible: true,
    });
    if (!store.getState().user.user) return;
    // Only now: the chooser that its reply may open belongs to the page that holds the store.
    if (!this.page.modelList.length) void loadModels(this);
    void this.fetchData();
    void loadRole(this);
    void loadConversationsWith(this.roleId);
  };

  /** Name and picture are there at once when the page comes back after another character had the store. */
  remember = () => {
    if (this.holdsStore()) this.character = store.getState().role.roleInfo;
  };

  leave = () => {
    this.visit++;
    this.list.stay();
    if (owner !== this) return;
    owner = null;
    this.setPage({ isOwner: false });
    store.dispatch(clearConversation());
  };

  /** Who talks with whom, as every call of the chat names it. */
  chatIds = () => ({ userId: currentUserId(), roleId: this.roleId, convId: store.getState().chat.convId });

  /** Binds a request to the conversation of this moment. A binding made `anew` makes the older ones void. */
  bind({ anew = false } = {}): Binding {
    if (anew) this.visit++;
    const visit = this.visit;
    const session = sessionNumber();
    const isSignedIn = () => session === sessionNumber();
    return {
      ...this.chatIds(),
      roleName: store.getState().role.roleInfo?.role_name ?? '',
      isSignedIn,
      isOpen: () => this.holdsStore() && visit === this.visit && isSignedIn(),
    };
  }

  fetchData = (silent = false) => loadConversation(this, silent);
  loadMore = () => loadOlder(this);
  updatePersona = () => updatePersona(this);
  reloadIfOpen = reloadIfOpen;
  newConv = () => beginAnew(this, 'new');
  resetConv = () => beginAnew(this, 'reset');

  /** Sends what stands in the input bar, or a failed message once more. */
  sendMessageSync = (failed?: ChatMessage) => sendMessage(this, failed);
  onRegenSync = () => regenerateReply(this);
  onContinueSync = (reply: ChatMessage) => continueReply(this, reply);

  onTap = onTap;
  deleteBatchMsg = () => deleteBatchMsg(this);

  scrollToEnd = (delay = 300) => this.list.scrollToEnd(delay);

  attachInput = (input: TextInput | null) => void (this.input = input);
  focusInput = () => focusField(this.input);

  /** The long-press menu takes the place of the pressed bubble. */
  openMenu = (bubble: View | null, message: ChatMessage) => {
    const { isCheckMode, msgSendingLocked } = store.getState().chat;
    if (isCheckMode || msgSendingLocked || !bubble) return;
    bubble.measureInWindow((x, y, w, h) => {
      store.dispatch(updateMaskAnchor({ x: fromLeftEdge(x), y, w, h }));
      store.dispatch(updateActiveMessage(message));
      store.dispatch(updateMaskVisible(true));
    });
  };
}
