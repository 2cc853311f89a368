import { markRead } from '@/actions/conversations';
import { patchMessage } from '@/actions/messages';
import { appEvents, type AppEvents, type DiaryUpdateEvent, type ThoughtEdit } from '@/core/app-events';

import { withVariant } from '../bubbles/shown-variant';
import type { ChatSession } from './chat-session';
import { countDiaryDots } from './entry-dots';
import { hasPersona } from './persona';

/** Other screens steer the conversation that they were opened from, while they cover it. */
export function listenToScreens(session: ChatSession): () => void {
  const on = <Name extends keyof AppEvents>(name: Name, act: (payload: AppEvents[Name]) => unknown) =>
    appEvents.on(name, (payload) => void (session.page.isOwner && act(payload)));

  const stops = [
    on('new-chat', session.newConv),
    on('refresh-chat', () => session.fetchData()),
    on('reset-chat', session.resetConv),
    on('refresh-persona', session.updatePersona),
    // The form tells only this when somebody without a persona made the first one.
    on('persona-refresh', () => hasPersona() || session.updatePersona()),
    on('inner-thoughts-refresh', showThought),
    on('clear_chat_diary', () => countDiaryDots(session)),
    on('refresh_chat_diary', (event) => noteDiary(session, event)),
    on('news-missed', () => readDiary(session)),
  ];
  return () => stops.forEach((stop) => stop());
}

function noteDiary(session: ChatSession, event: DiaryUpdateEvent) {
  if (event.conv_id === session.chatIds().convId) readDiary(session);
  else appEvents.emit('refresh_chat_history', { ...event, is_read: false });
}

/** A new page makes a conversation unread; the open one shows a dot of its own for it. */
function readDiary(session: ChatSession) {
  markRead(session.chatIds().convId);
  void countDiaryDots(session);
}

function showThought(edit: ThoughtEdit | undefined) {
  if (!edit) return;
  patchMessage(edit.editMsgId, (message) => ({
    content_list: withVariant(message, edit.editIdx, { inner_thought: edit.userInput }),
  }));
}
