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
  ];
  return () => stops.forEach((stop) => stop());
}

function noteDiary(session: ChatSession, event: DiaryUpdateEvent) {
  const { convId } = session.chatIds();
  if (event.conv_id !== convId) return appEvents.emit('refresh_chat_history', { ...event, is_read: false });
  markRead(convId);
  void countDiaryDots(session);
}

function showThought(edit: ThoughtEdit | undefined) {
  if (!edit) return;
  patchMessage(edit.editMsgId, (message) => ({
    content_list: withVariant(message, edit.editIdx, { inner_thought: edit.userInput }),
  }));
}
