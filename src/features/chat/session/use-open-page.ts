import { useFocusEffect } from 'expo-router';
import { useNavigation } from 'expo-router/react-navigation';
import { useCallback, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { loadConfiguration } from '@/actions/start';
import { leaveToLogin } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { store } from '@/state/store';
import { usePageTrackContext } from '@/ui/layout';

import type { ChatSession } from './chat-session';
import { listenToScreens } from './events';
import { announceIdCard } from './id-card';
import { restoreChatSettings } from './opening';

const LOGIN_MS = 1000;

export type ChatParams = RouteParams<'/chat/[roleId]'> & { roleId: string };

/** All that a chat page does by itself between its opening and its end. */
export function useOpenPage(session: ChatSession, { showIdCard }: ChatParams) {
  const navigation = useNavigation();
  const { markPageLoadEnd } = usePageTrackContext();

  // Run again at a mere redrawing, it would take the store back from a chat that is just being opened.
  useFocusEffect(
    useCallback(() => {
      session.enter();
      return session.remember;
    }, [session]),
  );

  useEffect(() => {
    const stopListening = listenToScreens(session);
    restoreChatSettings();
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
  const convId = useSyncExternalStore(session.subscribe, () => session.convId);
  useEffect(() => {
    if (convId) navigation.setParams({ convId } as never);
  }, [convId, navigation]);

  const isShown = useSyncExternalStore(session.subscribe, () => session.page.firstLoadDone);
  const onFirstShown = useEffectEvent(() => {
    markPageLoadEnd?.();
    return showIdCard === '1' || showIdCard === 'true' ? announceIdCard(session.roleId) : undefined;
  });
  useEffect(() => (isShown ? onFirstShown() : undefined), [isShown]);
}
