/*
 * Carries out the actions of the message menu and of the sheet for favourites. Choosing a message
 * flips its mark in the store; the sheet later collects the marked ones. An edit shows at once and
 * is undone if the service refuses it. Work that waits for an answer binds the session beforehand,
 * to learn afterwards whether that chat is still open.
 */
import { getTalkLists } from '@/actions/conversations';
import { patchMessage } from '@/actions/messages';
import { optimistic } from '@/actions/optimistic';
import { triggerEvent } from '@/core/analytics';
import { collectChatMessagesApi, deleteMsgApi, rewriteApi } from '@/core/api/chat';
import type { ByForm } from '@/core/api/fields';
import type { ChatMessage } from '@/core/chat-lists';
import { DELETE_CLICK, FAVORITEMESSAGE_CLICK, MULTISELECT_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { removeHTMLTags, transformHtml } from '@/core/text/display-html';
import { sayError, sayFailed, showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { updateIsCheckChatList, updateShowCollectPopup } from '@/state/chat';
import { store } from '@/state/store';

import { shownPage, shownVariant, withVariant } from '../bubbles/shown-variant';
import type { ChatSession } from '../session/chat-session';
import { deleteMessages } from '../session/delete-messages';
import { isLocalId } from '../session/local-messages';
import { checkedMessages, toCancleCheckMode } from '../session/selection';

/**
 * Flips the mark as it stands in the store, not in the message passed in. A missing mark becomes
 * true, and a second call takes it away.
 */
const flipChecked = ({ msg_id }: ChatMessage) =>
  patchMessage(msg_id, ({ checked }) => ({ checked: !checked }));

export function handleMultiSelect(message: ChatMessage) {
  void triggerEvent(MULTISELECT_CLICK);
  flipChecked(message);
  store.dispatch(updateIsCheckChatList(true));
}

export function handleAddFavorite(message: ChatMessage) {
  void triggerEvent(FAVORITEMESSAGE_CLICK);
  flipChecked(message);
  store.dispatch(updateShowCollectPopup(true));
}

/**
 * The request is passed as a function, so `deleteMessages` decides when it is sent.
 */
export function handleDelete(session: ChatSession, { msg_id }: ChatMessage) {
  void triggerEvent(DELETE_CLICK);
  return deleteMessages(session, [msg_id], () => deleteMsgApi({ ...session.chatIds(), msgId: msg_id }));
}

/** Gives the shown variant another text. What was there comes back when the service does not take it. */
export async function rewrite(session: ChatSession, message: ChatMessage, content: string) {
  const { msg_id, role, status, language } = message;
  // Bound before the first wait, so that `isOpen` speaks of the conversation in which the edit
  // began.
  const { isOpen } = session.bind();
  const page = shownPage(message);
  const shown = shownVariant(message);
  // Both texts are kept, since the edit replaces both and the undo must restore both.
  const old = { content: shown.content, displayContent: shown.displayContent };

  // Three steps: patch the store, send the request, undo. The page picks the variant in the store
  // and in the request alike: with the second one shown, page 1 is rewritten in both. The undo
  // runs only while the chat is open, and compares the text first.
  const isDone = await optimistic(
    () =>
      patchMessage(msg_id, (now) => ({
        status: role === 'user' ? 'edited' : status,
        language: '',
        content_list: withVariant(now, page, { content, displayContent: transformHtml(content) }),
      })),
    () =>
      rewriteApi({
        ...session.chatIds(),
        rewriteMsgId: msg_id,
        rewriteIdx: page,
        userInput: removeHTMLTags(content),
      }),
    () =>
      isOpen() &&
      patchMessage(msg_id, (now) =>
        // A newer edit may have taken its place meanwhile; that one has an answer of its own.
        now.content_list?.[page]?.content === content
          ? { status, language, content_list: withVariant(now, page, old) }
          : {},
      ),
  );
  if (isDone) void getTalkLists();
  return isDone;
}

export function closeCollectPopup() {
  store.dispatch(updateShowCollectPopup(false));
  toCancleCheckMode();
}

/** Saves the chosen messages under a title. After a failure the sheet stays, and the title with it. */
export async function collect(session: ChatSession, { formId, title }: ByForm & { title: string }) {
  // Returns with the sheet still open, so a title can be added.
  if (!title) return sayError(localize('chat.collectDialog.titleError'));
  const chosen = checkedMessages();
  if (!chosen.length) return closeCollectPopup();
  // Messages with a local id are not known to the service and cannot be saved by id.
  const stored = chosen.filter(({ msg_id }) => !isLocalId(msg_id));
  const [first] = stored;
  // Messages were chosen, but none of them can be saved: this counts as a failure and the
  // selection stays.
  if (!first) return sayFailed();

  const { chat, role } = store.getState();
  const { isOpen } = session.bind();
  // The opening text and the speaker come from the first stored message, not the first chosen. If
  // a local message precedes "a", "a" supplies both.
  const { code } = await collectChatMessagesApi({
    ...session.chatIds(),
    formId,
    msgIdList: stored.map(({ msg_id }) => msg_id),
    title,
    first_msg_content: first.content_list?.[0]?.content ?? '',
    speaker_name:
      (first.role === 'user' ? chat.currentPersona?.persona_name : role.roleInfo?.role_name) ?? '',
  });
  if (code !== 0) return sayFailed();
  // After leaving the chat, neither the toast nor the scrolling and closing below takes place.
  if (!isOpen()) return;
  sayCollected();
  session.scrollToEnd();
  closeCollectPopup();
}

const sayCollected = () =>
  showToast({
    type: 'favoriteCheckToast',
    text1: localize('chat.favoriteCheckLabel'),
    props: {
      name: `${localize('chat.toCheckBtnLabel')}>>`,
      onPress: () => openPage('/favorites'),
    },
  });
