import { createContext, use, useSyncExternalStore } from 'react';

import type { ChatSession } from './chat-session';
import type { ChatPage } from './page-state';

export const ChatContext = createContext<ChatSession | null>(null);

/** The page that this component stands in. Never changes, so nothing is drawn again for it. */
export function useChat(): ChatSession {
  const session = use(ChatContext);
  if (!session) throw new Error('useChat belongs inside a chat page');
  return session;
}

/** One value of the page's own state; draws again when that value changes. */
export function useChatPage<Value>(select: (page: ChatPage) => Value): Value {
  const session = useChat();
  return useSyncExternalStore(session.subscribe, () => select(session.page));
}

/** The model that writes the replies; nothing until the list of models has come. */
export const useCurrentModel = () =>
  useChatPage(({ modelList, currentModel }) => modelList.find(({ id }) => id === currentModel));
