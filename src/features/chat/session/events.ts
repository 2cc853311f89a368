import { patchMessage } from '@/actions/messages';
import { appEvents, type DiaryUpdateEvent, type ThoughtEdit } from '@/core/app-events';
import { store } from '@/state/store';

import { openSession, type ChatSession } from './chat-session';
import { markRead } from './conversation-list';
import { countDiaryDots } from './entry-dots';

/** Other screens steer the conversation that they were opened from, while they cover it. */
export function listenToScreens(session: ChatSession): () => void {
  const ifOpen =
    <Payload>(act: (payload: Payload) => unknown) =>
    (payload: Payload) => {
      if (openSession() === session) void act(payload);
    };
  const hasPersona = () => Boolean(store.getState().chat.currentPersona?.persona_id);

  const stops = [
    appEvents.on('new-chat', ifOpen(session.newConv)),
    appEvents.on(
      'refresh-chat',
      ifOpen(() => session.fetchData()),
    ),
    appEvents.on('reset-chat', ifOpen(session.resetConv)),
    appEvents.on('refresh-persona', ifOpen(session.updatePersona)),
    // The form tells only this when somebody without a persona made the first one.
    appEvents.on(
      'persona-refresh',
      ifOpen(() => hasPersona() || session.updatePersona()),
    ),
    appEvents.on('inner-thoughts-refresh', ifOpen(showThought)),
    appEvents.on(
      'clear_chat_diary',
      ifOpen(() => countDiaryDots(session)),
    ),
    appEvents.on(
      'refresh_chat_diary',
      ifOpen(({ conv_id }: DiaryUpdateEvent) => {
        const { convId } = session.here();
        if (conv_id !== convId) return appEvents.emit('refresh_chat_history', { conv_id, is_read: false });
        markRead(convId);
        return countDiaryDots(session);
      }),
    ),
  ];
  return () => stops.forEach((stop) => stop());
}

function showThought(edit: ThoughtEdit | undefined) {
  if (!edit) return;
  patchMessage(edit.editMsgId, ({ content_list }) => ({
    content_list: content_list?.map((variant, index) =>
      index === edit.editIdx ? { ...variant, inner_thought: edit.userInput } : variant,
    ),
  }));
}
