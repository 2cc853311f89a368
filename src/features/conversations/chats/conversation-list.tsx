/*
 * Renders conversations as swipeable rows and joins the gestures to their actions: a press opens
 * the chat, the panel pins or removes. Pin and removal pass through `slide`, which sets up a
 * layout animation before the list changes. The rows belong to the caller; this component keeps no
 * copy of them.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import type { ConversationItem } from '@/core/api/chat-records';
import { replacePage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList, type ShownRows } from '@/ui/lists/paged-list';
import { Illustration } from '@/ui/pictures/illustration';
import { useBusy } from '@/ui/use-busy';

import { ConversationRow } from './conversation-row';
import { onDeleteAction, onPinChatAction, toChat } from './row-actions';
import { SwipeableRow } from './swipeable-row';

export function ConversationList({ list }: { list: ShownRows<ConversationItem> }) {
  const localize = useLocalize();
  // Needed by `slide` alone. It is null until the list has mounted, hence the optional call there.
  const rows = useRef<FlashListRef<ConversationItem>>(null);
  const [, run] = useBusy();

  /** Rows slide to their new places. */
  const slide = (change: (row: ConversationItem) => void, row: ConversationItem) => {
    // FlashList recycles its cells and has to be told before a layout animation, and
    // `configureNext` applies to the next layout only. Both calls therefore stand before the
    // change that they are to animate.
    rows.current?.prepareForLayoutAnimationRender();
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    change(row);
  };

  // `run` wraps the opening of a chat, while pin and removal go straight to `slide`. The key makes
  // a cell that is reused for another `conv_id` mount a fresh row, which resets the swipeable's
  // drag flag as well.
  return (
    <PagedList
      ref={rows}
      list={list}
      contentContainerStyle={styles.content}
      renderItem={({ item }) => (
        // A recycled row must not hand its open panel, with "Remove" under the finger, to another conversation.
        <View key={item.conv_id} testID="conversation">
          <SwipeableRow
            isPinned={item.is_pinned}
            onPress={() => run(() => toChat(item))}
            onPin={() => slide(onPinChatAction, item)}
            onRemove={() => slide(onDeleteAction, item)}
          >
            <ConversationRow item={item} />
          </SwipeableRow>
        </View>
      )}
      ListEmptyComponentStyle={{ marginTop: 80 }}
      empty={
        <EmptyState
          picture={<Illustration name="chats" />}
          text={localize('chatHistory.empty.label')}
          button={{ title: localize('chatHistory.empty.btnTxt'), onPress: () => replacePage('/(tabs)') }}
        />
      }
    />
  );
}

// The last row can be scrolled clear of the gift.
const styles = StyleSheet.create({ content: { paddingBottom: 80 } });
