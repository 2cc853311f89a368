/*
 * Supplies the history screen with its rows and with the actions that lead into a conversation.
 * Each action first asks whether a chat lies below: if so, that chat is steered through the store
 * and events and the screen steps back; if not, the chat is opened in place of this screen. The
 * rows live in the store, so changes made by the history actions show up here by themselves.
 */
import { useEffect, useEffectEvent } from 'react';

import { loadConversationsWith, mayAddChat, reloadConversations } from '@/actions/conversations';
import { openChat, switchCharacter } from '@/actions/open-chat';
import { currentUserId } from '@/actions/user';
import { duplicateChatApi, newChatApi } from '@/core/api/chat';
import type { RoleConversation } from '@/core/api/chat-records';
import { appEvents } from '@/core/app-events';
import { CHAT_HISTORY_COPY, CHAT_HISTORY_DETAIL, CHAT_HISTORY_NEW } from '@/core/event-names';
import { goBack, useLeaveIfOpen, useScreensBelow } from '@/core/navigation';
import { sayFailed } from '@/core/toast';
import { handleHaptics } from '@/platform/haptics';
import { clearConversation, updateShowMorePopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useBusy } from '@/ui/use-busy';

import { useWholeList } from '@/ui/lists/use-whole-list';
import { switchTo, tellAbout } from './history-actions';

/**
 * One shared array, because the selector must return the same reference each time; a fresh []
 * would look like a change and draw the screen again after every dispatch.
 */
const NO_ROWS: RoleConversation[] = [];

/** The conversations with one character, and the ways from here into one of them. */
export function useChatHistory(roleId: string) {
  const leaveIfOpen = useLeaveIfOpen();
  // Two separate guards: opening and starting a chat share `leave`, while copying has its own,
  // whose flag the screen shows.
  const [, leave] = useBusy();
  const [isCopying, copy] = useBusy();

  // Opened by its address, the screen has no chat below it: no character is current and no conversation open.
  const screensBelow = useScreensBelow();
  // A function, so that the stack is looked at when an action runs and not when the hook was
  // drawn. With nothing below, at(-1) is undefined and the answer is false.
  const hasChatBelow = () => screensBelow().at(-1) === 'chat/[roleId]';
  // Makes the character current, since `items` stays empty as long as the store holds another, and
  // clears the conversation left from before.
  const standAlone = useEffectEvent(() => {
    if (!roleId || hasChatBelow()) return;
    switchCharacter({ id: roleId });
    store.dispatch(clearConversation());
  });
  useEffect(() => standAlone(), [roleId]);
  const openAlone = (convId: string) => openChat({ id: roleId }, convId, { replace: true });

  // The store has one set of rows, for its current character. Comparing ids keeps another
  // character's conversations from showing while the switch is under way.
  const items = useAppSelector(({ chat, role }) => (role.roleInfo?.id === roleId ? chat.chatItems : NO_ROWS));
  const list = useWholeList({
    items,
    idOf: (row) => row.conv_id,
    load: () => loadConversationsWith(roleId),
    of: roleId,
  });

  // With a chat below, the switch comes before goBack, so the chat is emptied of old messages
  // before it is seen. For the conversation already open, switchTo does nothing and this merely
  // goes back.
  const open = (row: RoleConversation) => {
    tellAbout(roleId, CHAT_HISTORY_DETAIL);
    if (!hasChatBelow()) return openAlone(row.conv_id);
    switchTo(row);
    goBack();
  };

  const startNewChat = async () => {
    tellAbout(roleId, CHAT_HISTORY_NEW);
    if (!(await mayAddChat(roleId))) return;
    handleHaptics();
    if (store.getState().role.roleInfo?.role_status === 'creator_deleted')
      return void store.dispatch(updateShowMorePopup(false));
    // The chat below starts the new conversation itself on the event. Without one, the server is
    // asked for a conversation here and its id is opened.
    if (hasChatBelow())
      return leaveIfOpen(() => {
        appEvents.emit('new-chat');
        goBack();
      });
    const { code, data } = await newChatApi({ userId: currentUserId(), roleId });
    if (code === 0 && data) leaveIfOpen(() => openAlone(data.conv_id));
    else sayFailed();
  };

  // The limit is checked before `copy` begins, so the list does not show as refreshing for a
  // refused copy. Reloading inside `copy` keeps it busy until the rows have been read again.
  const onDuplicate = async ({ conv_id: convId }: RoleConversation) => {
    tellAbout(roleId, CHAT_HISTORY_COPY);
    if (!(await mayAddChat(roleId))) return;
    copy(async () => {
      await duplicateChatApi({ userId: currentUserId(), roleId, convId });
      await reloadConversations(roleId);
    });
  };

  return {
    list: isCopying ? { ...list, phase: 'refreshing' as const } : list,
    isCopying,
    onDuplicate,
    open: (row: RoleConversation) => leave(() => open(row)),
    startNewChat: () => leave(startNewChat),
  };
}
