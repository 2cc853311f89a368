import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KEEPS_PLACE, onceRowsStand } from '@/platform/scroll-place';
import { useAppSelector } from '@/state/hooks';

import { MessageCard } from './bubbles/message-card';
import { CharacterIntro } from './character-intro';
import { useChat, useChatPage } from './session/use-chat';

/** All loaded messages, oldest first. Nothing is recycled: a playing clip goes on playing out of sight. */
export function MessageList() {
  const { attach, onDrawn, onLayout, onContentSizeChange, onScroll, onScrollBeginDrag, onScrollEndDrag } =
    useChat().list;
  const messages = useAppSelector(({ chat }) => chat.chatLists);
  const isComplete = useChatPage((page) => page.historyComplete);
  useLayoutEffect(onDrawn, [onDrawn, messages, isComplete]);
  // No frame shows the top of a conversation on the way to its end.
  const [isPlaced, setPlaced] = useState(false);
  useLayoutEffect(() => onceRowsStand(() => setPlaced(true)), []);

  return (
    <ScrollView
      ref={attach}
      {...KEEPS_PLACE}
      style={[KEEPS_PLACE.style, !isPlaced && styles.unseen]}
      testID="messages"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={200}
      onScroll={onScroll}
      onScrollBeginDrag={onScrollBeginDrag}
      // The throttle can swallow the last move, the one that reaches the top.
      onScrollEndDrag={onScrollEndDrag}
      onMomentumScrollEnd={onScroll}
      onContentSizeChange={onContentSizeChange}
      onLayout={onLayout}
    >
      {isComplete ? <CharacterIntro /> : <View style={styles.above} />}
      {messages.map((message) => (
        <MessageCard key={message.msg_id} item={message} />
      ))}
      <View style={styles.below} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ unseen: { opacity: 0 }, above: { height: 30 }, below: { height: 20 } });
