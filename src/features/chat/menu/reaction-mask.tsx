import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ChatMessage } from '@/core/chat-lists';
import { onSystemBack } from '@/platform/system-back';
import { updateMaskVisible } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { FACE } from '@/ui/pictures/face';
import { Mask } from '@/ui/popups/overlay';
import { useScreenFocused } from '@/ui/screen-focus';

import { BESIDE_FACE, EDGE, ROW } from '../bubbles/bubble';
import { CharBubble } from '../bubbles/char-bubble';
import { PersonaFace } from '../bubbles/message-user-item';
import { UserBubble } from '../bubbles/user-bubble';
import { CharacterFace } from '../character-face';
import { MenuEntries } from './menu-entries';

/** A bubble that begins higher than this is shown here, clear of the header. */
const HIGHEST = 130;
/** Kept free under the bubble: all six entries fit. */
const FOR_ENTRIES = 260;

const close = () => void store.dispatch(updateMaskVisible(false));

/** The menu of a long press: the chat dims, the pressed bubble stands out, and its actions are under it. */
export function ReactionMask() {
  const message = useAppSelector(({ chat }) => (chat.maskVisible ? chat.activeMessage : null));
  const isFocused = useScreenFocused();
  return message && isFocused && <Menu message={message} />;
}

function Menu({ message }: { message: ChatMessage }) {
  const y = useAppSelector(({ chat }) => chat.maskAnchor.y);
  const { bottom } = useSafeAreaInsets();
  const isOwn = message.role === 'user';
  useEffect(() => {
    Keyboard.dismiss();
    return onSystemBack(() => {
      close();
      return true;
    });
  }, []);

  // The room above the copy gives way first, then a tall copy leaves at the top: the entries are always in sight.
  return (
    <View testID="message-menu" style={[StyleSheet.absoluteFill, styles.layer, { paddingBottom: bottom }]}>
      <Mask onPress={close} />
      <View pointerEvents="none" style={[styles.above, { height: Math.max(y, HIGHEST) }]} />
      <View pointerEvents="none" style={[isOwn ? ROW.user : ROW.char, styles.copy]}>
        {isOwn ? (
          <UserBubble item={{ ...message, affinity_emoji: '' }} face={<PersonaFace />} />
        ) : (
          <CharBubble item={message} face={<CharacterFace size={FACE} />} voice={{ disable: true }} isBare />
        )}
      </View>
      <View pointerEvents="box-none" style={styles.below}>
        <MenuEntries message={message} onClose={close} style={isOwn ? styles.right : styles.left} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 10, justifyContent: 'flex-end', overflow: 'hidden' },
  above: { flexShrink: 1 },
  copy: { paddingVertical: 0 },
  below: { flexGrow: 1, minHeight: FOR_ENTRIES, paddingTop: 10, paddingHorizontal: EDGE + BESIDE_FACE },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
});
