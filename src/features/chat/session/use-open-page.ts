import { useFocusEffect } from 'expo-router';
import { useNavigation } from 'expo-router/react-navigation';
import { useEffect } from 'react';

import { loadConfiguration } from '@/actions/start';
import { leaveToLogin } from '@/core/navigation';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { usePageTrackContext } from '@/ui/layout';

import { openSession, type ChatSession } from './chat-session';
import { loadConversationsWith } from './conversation-list';
import { listenToScreens } from './events';
import { announceIdCard } from './id-card';
import { loadModels, loadRole, readWishes } from './opening';

const LOGIN_MS = 1000;

export interface ChatParams {
  roleId: string;
  convId?: string;
  /** The page was opened by a shared link. */
  isShare?: string;
  /** "1" or "true" after the character was made. */
  showIdCard?: string;
  delta?: string;
}

/** All that a chat page does by itself between its opening and its end. */
export function useOpenPage(session: ChatSession, { showIdCard }: ChatParams) {
  const navigation = useNavigation();
  const { markPageLoadEnd } = usePageTrackContext();

  useFocusEffect(() => {
    session.enter();
    return session.remember;
  });

  useEffect(() => {
    const stopListening = listenToScreens(session);
    readWishes();
    void loadRole(session);
    void loadModels(session);
    void loadConversationsWith(session.roleId);
    void loadConfiguration();
    const toLogin = setTimeout(() => {
      if (!store.getState().user.user && navigation.isFocused()) leaveToLogin();
    }, LOGIN_MS);
    return () => {
      clearTimeout(toLogin);
      stopListening();
      session.leave();
    };
  }, [session, navigation]);

  // The address follows the conversation, or a reload would open the one before.
  const convId = useAppSelector(({ chat }) => chat.convId);
  useEffect(() => {
    if (convId && openSession() === session) navigation.setParams({ convId } as never);
  }, [convId, session, navigation]);

  const isShown = useAppSelector(({ chat }) => !chat.loading && !!chat.convId && chat.chatLists.length > 0);
  useEffect(() => {
    if (isShown) markPageLoadEnd?.();
    // Its function is a new one at each drawing.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isShown]);
  useEffect(() => {
    if (isShown && (showIdCard === '1' || showIdCard === 'true')) return announceIdCard();
  }, [isShown, showIdCard]);
}
