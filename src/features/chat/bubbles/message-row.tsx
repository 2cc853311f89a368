/*
 * Lays out one message and decides what a touch on it does. Outside selection a long press passes
 * the bubble's view and the message to `chat.openMenu`. During selection an unseen checkbox is
 * drawn last and fills the row, so it lies on top and takes the touches that would otherwise reach
 * the bubble, its links and its menu.
 */
import { useRef, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { ChatMessage } from '@/core/chat-lists';
import { Icon71, Icon72 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';

import { isBannedNow } from '../session/refusals';
import { useChat } from '../session/use-chat';
import { EDGE, ROW } from './bubble';
import { isFiltered, shownVariant } from './shown-variant';

interface MessageRowProps {
  item: ChatMessage;
  /** Stays in sight under the menu. */
  picture?: ReactNode;
  children: ReactNode;
}

/**
 * What the bubbles of both sides share: a long press opens their menu, and while messages are selected the row is
 * one big tick box. Those states are read here, so a change of them leaves the texts inside alone.
 */
export function MessageRow({ item, picture, children }: MessageRowProps) {
  const { theme } = useTheme();
  const chat = useChat();
  const bubble = useRef<View>(null);
  const isSelecting = useAppSelector((state) => state.chat.isCheckMode);
  // Gives a boolean, so opening the menu redraws just the row whose answer changes, not the whole
  // list. The hidden bubble has opacity 0 and keeps its place, so the rows around it do not move.
  const isUnderMenu = useAppSelector(
    (state) => state.chat.maskVisible && state.chat.activeMessage?.msg_id === item.msg_id,
  );
  const isOwn = item.role === 'user';
  const checked = Boolean(item.checked);
  // The appended `2e` is the alpha byte of a hex colour, 46 of 255 or about 18 percent. This works
  // only while `brandFill` is written as six hex digits.
  const chosen = { backgroundColor: `${theme.colors.brandFill}2e` };

  // The ban is asked at the press, not at drawing. A held back message of the user has no menu,
  // while a held back reply still opens one.
  const openMenu = () => {
    if (!isBannedNow() && !(isOwn && isFiltered(item))) chat.openMenu(bubble.current, item);
  };

  return (
    <View testID="message" style={[styles.row, isSelecting && checked && chosen]}>
      {isSelecting && (
        <View style={styles.tick}>
          {checked ? (
            <Icon71 {...TICK} color={theme.colors.brand} />
          ) : (
            <Icon72 {...TICK} color={theme.colors.muted} />
          )}
        </View>
      )}
      <View style={[styles.content, isOwn ? ROW.user : ROW.char]}>
        {picture}
        <Pressable
          ref={bubble}
          accessible={false}
          tabIndex={-1}
          onLongPress={openMenu}
          style={[isOwn ? styles.right : styles.left, styles.bubble, isUnderMenu && styles.hidden]}
        >
          {children}
        </Pressable>
      </View>
      {isSelecting && (
        <Pressable
          role="checkbox"
          aria-checked={checked}
          aria-label={shownVariant(item).content}
          onPress={() => chat.onTap(item)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const TICK = { width: 22, height: 22 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tick: { width: 34, paddingLeft: EDGE, justifyContent: 'center' },
  content: { flex: 1 },
  bubble: { maxWidth: '100%', cursor: 'auto' },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  hidden: { opacity: 0 },
});
