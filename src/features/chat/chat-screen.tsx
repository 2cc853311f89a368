/*
 * Puts one chat page together: it makes the session, hands it down through a context, and draws
 * header, conversation, footer and popups, which read their state from that session or from the
 * store. The conversation and the footer share the view that gives way to the keyboard, while the
 * header and the popups stand outside it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useAppSelector } from '@/state/hooks';
import { LoadFailed } from '@/ui/lists/load-failed';
import { Loading } from '@/ui/loading';

import { ChatFooter } from './chat-footer';
import { ChatHeader } from './chat-header';
import { ChatPopups } from './chat-popups';
import { MessageList } from './message-list';
import { SelectionBar } from './selection-bar';
import { ChatSession } from './session/chat-session';
import { leaveChat } from './session/leave-chat';
import { ChatContext, useChat, useChatPage } from './session/use-chat';
import { useOpenPage, type ChatParams } from './session/use-open-page';

/** One conversation with one character. Another character in the same route is another page: give it a key. */
export function ChatScreen(params: ChatParams) {
  // The initializer runs for the first render only, so the session keeps the ids it was made with
  // even when `params` change later.
  const [session] = useState(() => new ChatSession(params.roleId, params.convId));
  useOpenPage(session, params);
  return (
    <ChatContext value={session}>
      <Page onBack={() => leaveChat(params)} />
    </ChatContext>
  );
}

function Page({ onBack }: { onBack: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const isOwner = useChatPage((page) => page.isOwner);
  // What follows is mounted only while `isOwner` holds. When it turns false, the list, the input
  // and the popups are unmounted and lose their local state.
  if (!isOwner) return <Loading visible />;
  return (
    <View style={styles.fill}>
      <ChatHeader onBack={onBack} />
      {/* The keyboard covers the system's bar, so the footer's room for that bar goes under it. */}
      <KeyboardAvoidingView
        behavior="translate-with-padding"
        keyboardVerticalOffset={-bottom}
        style={styles.fill}
      >
        <Conversation />
        <Footer />
      </KeyboardAvoidingView>
      <ChatPopups />
    </View>
  );
}

function Conversation() {
  const chat = useChat();
  const hasFailed = useChatPage((page) => page.loadFailed);
  const isLoaded = useChatPage((page) => page.isLoaded);
  // The two flags are independent: a failure can show together with messages that are already
  // loaded, and with neither flag set the view is empty but keeps its room.
  return (
    <View style={styles.fill}>
      {isLoaded && <MessageList />}
      {hasFailed && <LoadFailed onRetry={() => chat.fetchData()} />}
    </View>
  );
}

function Footer() {
  const isSelecting = useAppSelector(({ chat }) => chat.isCheckMode);
  const isVisible = useChatPage((page) => page.footerVisible);
  // Selecting goes before `footerVisible`: the selection bar shows even while the footer is
  // hidden.
  if (isSelecting) return <SelectionBar />;
  return isVisible && <ChatFooter />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
