import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KEEPS_PLACE } from '@/platform/scroll-place';
import { useAppSelector } from '@/state/hooks';

import { MessageCard } from './bubbles/message-card';
import { CharacterIntro } from './character-intro';
import { useChat, useChatPage } from './session/use-chat';

/** All loaded messages, oldest first. Nothing is recycled: a playing clip goes on playing out of sight. */
export function MessageList() {
  const { attach, onDrawn, onGrown, onScroll, stay } = useChat().list;
  const messages = useAppSelector(({ chat }) => chat.chatLists);
  const isComplete = useChatPage((page) => page.historyComplete);
  useLayoutEffect(onDrawn, [onDrawn, messages, isComplete]);

  return (
    <ScrollView
      ref={attach}
      {...KEEPS_PLACE}
      testID="messages"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={200}
      onScroll={onScroll}
      onScrollBeginDrag={stay}
      // The throttle can swallow the last move, the one that reaches the top.
      onScrollEndDrag={onScroll}
      onMomentumScrollEnd={onScroll}
      onContentSizeChange={onGrown}
      onLayout={onGrown}
    >
      {isComplete ? <CharacterIntro /> : <View style={styles.above} />}
      {messages.map((message) => (
        <MessageCard key={message.msg_id} item={message} />
      ))}
      <View style={styles.below} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ above: { height: 30 }, below: { height: 20 } });
