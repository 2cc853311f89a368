/*
 * Lets the reader try out text sizes for the chat and keep one. A tap on a dot or a drag of the
 * knob writes the size to the store, from which both the track and the confirm step read it. The
 * size in storage changes on confirm alone, so leaving by the header's close or by the way back to
 * the settings restores the stored one. The knob's position is computed from the store's size and
 * is not kept anywhere else.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { getTextSizeKey, TEXT_SIZES } from '@/core/chat-text-size';
import { TEXTSIZE_CONFIRM } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { IconBack04 } from '@/icons/ui-icons';
import { storage } from '@/platform/storage';
import { updateShowMorePopup, updateShowTextSizePopup, updateTextSize } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Button, IconButton } from '@/ui/button';
import { Sheet } from '@/ui/popups/sheet';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { storedTextSize } from '../session/opening';
import { useChat } from '../session/use-chat';
import { SheetHeader } from './sheet-header';
import { draggedSize, SLOT } from './size-track';

/**
 * Changes the store and not the storage, which is what lets close() undo it.
 */
const show = (size: number) => store.dispatch(updateTextSize(size));

/** A size that was only tried out is undone. */
function close() {
  store.dispatch(updateShowTextSizePopup(false));
  show(storedTextSize(currentUserId()));
}

/**
 * Opens the settings popup again and then leaves through close(), so going back also drops an
 * unconfirmed size. The sheet's own onClose comes here too, while the header's close goes straight
 * to close().
 */
function backToSettings() {
  store.dispatch(updateShowMorePopup(true));
  close();
}

/**
 * Must not go through close(): that would put the old stored size back into the store before it is
 * read for saving.
 */
function onConfirm() {
  void triggerEvent(TEXTSIZE_CONFIRM);
  store.dispatch(updateShowTextSizePopup(false));
  // The key is built from the user's id, so users on one device keep separate sizes.
  storage.set(getTextSizeKey(currentUserId()), JSON.stringify(store.getState().chat.textSize));
}

/** The messages behind it take each size at once; only "Confirm" keeps it. */
export function TextSizePopup() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const session = useChat();
  const visible = useAppSelector(({ chat }) => chat.showPopups.showTextSizePopup);
  // Folds the bar of the chat page at each opening of this sheet.
  useEffect(() => {
    if (visible) session.setPage({ barOpen: false });
  }, [visible, session]);

  return (
    <Sheet undimmed visible={visible} onClose={backToSettings} height="auto" style={styles.sheet}>
      <SheetHeader
        title={localize('chat.textSize.title')}
        onClose={close}
        left={
          <IconButton label={localize('common.spoken.backToSettings')} onPress={backToSettings}>
            <IconBack04 />
          </IconButton>
        }
      />
      <View style={styles.control}>
        <Font style={theme.font.font12}>A</Font>
        <SizeTrack />
        <Font style={theme.font.font18}>A</Font>
      </View>
      <Button title={localize('chat.textSize.button')} onPress={onConfirm} style={styles.confirm} />
    </Sheet>
  );
}

function SizeTrack() {
  const { theme } = useTheme();
  const textSize = useAppSelector(({ chat }) => chat.textSize);
  // Set by onLayout and read while dragging. A ref is enough, since no drawing depends on it.
  const width = useRef(0);
  // Where the drag began: the size at that moment and the finger's x on the page. Both stay fixed
  // until the next grant, although the store's size changes on the way.
  const drag = useRef({ from: textSize, x: 0 });
  // The knob's place from 0 to 1. With five sizes the third has index 2, so 2 / 4 = 0.5. The size
  // must be one of TEXT_SIZES: otherwise findIndex gives -1 and the share turns negative.
  const share = TEXT_SIZES.findIndex((size) => size === textSize) / (TEXT_SIZES.length - 1);

  // Measures the whole way from the start of the drag, not from the last move, so small moves add
  // up. Without a size from draggedSize the current one stays.
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const size = draggedSize(drag.current.from, nativeEvent.pageX - drag.current.x, width.current);
    if (size) show(size);
  };

  // The rail lies over the dots, and "box-none" lets taps beside the knob through to them. Its two
  // spacers share the width left beside the knob's slot as share to 1 - share, which puts the knob
  // exactly on the chosen dot. Refusing termination keeps a drag from being handed to another view
  // that asks for it.
  return (
    <View
      onLayout={({ nativeEvent }) => void (width.current = nativeEvent.layout.width)}
      style={styles.track}
    >
      <View style={[styles.line, theme.background.background62]} />
      {TEXT_SIZES.map((size) => (
        <Press
          key={size}
          accessibilityRole="radio"
          accessibilityLabel={String(size)}
          aria-checked={size === textSize}
          onPress={() => show(size)}
          style={styles.slot}
        >
          <View style={[{ width: size, height: size, borderRadius: 9 }, theme.background.background62]} />
        </Press>
      ))}
      <View pointerEvents="box-none" style={styles.rail}>
        <View pointerEvents="none" style={{ flex: share }} />
        <View
          onStartShouldSetResponder={() => true}
          onResponderGrant={({ nativeEvent }) =>
            void (drag.current = { from: textSize, x: nativeEvent.pageX })
          }
          onResponderMove={follow}
          onResponderTerminationRequest={() => false}
          style={styles.slot}
        >
          <View style={[styles.knob, theme.background.background4]} />
        </View>
        <View pointerEvents="none" style={{ flex: 1 - share }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { boxShadow: '0 -4px 24px rgba(20,12,18,0.18)' },
  control: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingVertical: 12 },
  track: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: { position: 'absolute', left: SLOT / 2, right: SLOT / 2, height: 2 },
  slot: { width: SLOT, height: SLOT, alignItems: 'center', justifyContent: 'center' },
  rail: { position: 'absolute', top: 0, left: 0, right: 0, flexDirection: 'row' },
  knob: { width: 18, height: 18, borderRadius: 9, boxShadow: '0 0 0 5px rgba(203,58,98,0.2)' },
  confirm: { margin: 15, marginBottom: 20 },
});
