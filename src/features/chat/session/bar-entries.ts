/*
 * Opens and closes the action bar of the chat and runs what its tiles stand for. A pressed tile
 * goes through `openEntry`, which looks up its handler and then closes the bar. Handlers mostly
 * report an event and open a page with the ids of the session. Those with a "new" mark also store
 * that it was seen.
 */
import { Keyboard } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import {
  DREAM_CLICK,
  FORUM_CLICK,
  PLUS_CHATHISOTRY,
  PLUS_CLICK,
  PLUS_FAVORITES,
  PLUS_INNERTHOUGHTS,
  PLUSMEMORY_CLICK,
  PLUSPHONE_CLICK,
} from '@/core/event-names';
import { openPage } from '@/core/navigation';
import {
  DIARY_NEW_VERSION_KEY,
  DISPLAY_MEMORY_RED_DOT,
  DREAM_CHAT_SHOW_REDOT_KEY,
  FORUM_RED_DOT,
} from '@/core/storage-keys';
import { localize } from '@/i18n/translator';
import { storage } from '@/platform/storage';
import { updateShowCheckPhonePopup } from '@/state/chat';
import { updateMemorySortAction } from '@/state/memory';
import { updateForumRedDot } from '@/state/red-dot';
import { store } from '@/state/store';

import { aboutCharacter } from './after-reply';
import type { ChatSession } from './chat-session';
import { pickPhoto } from './photo';

/**
 * Taken from the localized list of tiles, so a new value there does not compile until `ENTRIES`
 * has a handler for it.
 */
export type BarEntry = ReturnType<typeof localize<'chat.barActions'>>[number]['value'];

/** The keyboard and the open bar exclude each other. */
export function toggleActionBar(session: ChatSession, isOpen = !session.page.barOpen) {
  // Without a second argument the bar flips; `openEntry` passes false, which closes it whatever
  // its state.
  void triggerEvent(PLUS_CLICK, aboutCharacter());
  Keyboard.dismiss();
  session.setPage({ barOpen: isOpen });
  if (isOpen) session.scrollToEnd(150);
}

/**
 * Photo is left out because it alone can keep the bar open, by its return value.
 */
const ENTRIES: Record<Exclude<BarEntry, 'photo'>, (session: ChatSession) => void> = {
  innerThought(session) {
    const { convId, roleId } = session.chatIds();
    void triggerEvent(PLUS_INNERTHOUGHTS);
    openPage('/inner-thoughts', { convId, roleId });
  },
  dream(session) {
    const { convId, roleId } = session.chatIds();
    void triggerEvent(DREAM_CLICK, aboutCharacter());
    // The stored value outlasts this screen; the page flag below changes the one on show. Diary
    // does the same.
    storage.set(DREAM_CHAT_SHOW_REDOT_KEY, 'Y');
    session.setPage({ isDreamNew: false });
    openPage('/dream-index', { convId, roleId });
  },
  chatHistory({ roleId }) {
    void triggerEvent(PLUS_CHATHISOTRY);
    openPage('/role-chat-history', { roleId });
  },
  diary(session) {
    const { convId, roleId } = session.chatIds();
    storage.set(DIARY_NEW_VERSION_KEY, 'Y');
    session.setPage({ isDiaryNew: false });
    const roleName = aboutCharacter().charactername;
    openPage('/diary-detail', { convId, diaryId: '', roleId, source: '+', roleName });
  },
  phone() {
    void triggerEvent(PLUSPHONE_CLICK);
    store.dispatch(updateShowCheckPhonePopup(true));
  },
  memory(session) {
    const { convId, roleId } = session.chatIds();
    const personName = store.getState().chat.currentPersona?.persona_name;
    // Sets the sorting to the first option before the page opens, so an earlier choice does not
    // carry over.
    store.dispatch(updateMemorySortAction(localize('memory.options')[0].value));
    void triggerEvent(PLUSMEMORY_CLICK);
    storage.set(DISPLAY_MEMORY_RED_DOT, 'Y');
    openPage('/memory-index', { roleId, convId, personName, roleName: aboutCharacter().charactername });
  },
  forum() {
    void triggerEvent(FORUM_CLICK);
    storage.set(FORUM_RED_DOT, 'Y');
    // The forum's dot lives in the store, not in the page state of one chat.
    store.dispatch(updateForumRedDot(false));
    openPage('/forum-index', { showPopUp: 'N' });
  },
  favorites(session) {
    const { convId, roleId } = session.chatIds();
    void triggerEvent(PLUS_FAVORITES);
    openPage('/favorites', { convId, roleId });
  },
};

/** What a tile of the bar does; the bar closes with it. */
export function openEntry(session: ChatSession, entry: BarEntry) {
  if (entry === 'photo') {
    // When `pickPhoto` gives a falsy answer, the bar stays as it is.
    if (!pickPhoto(session)) return;
  } else ENTRIES[entry](session);
  toggleActionBar(session, false);
}
