/*
 * Puts a panel with pin and remove at the right edge of a row, where a swipe brings it out. What
 * the press and the buttons do comes from the caller; this code keeps only a handle on the
 * swipeable and a drag flag. A drag towards open sets the flag, closing clears it, and while it is
 * set a press on the row does nothing.
 */
import { useRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { useLocalize } from '@/i18n/use-localize';
import { Icon329, Icon340, Icon56 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

const PANEL_WIDTH = 160;
/** The same in both themes: each carries white text. */
const PIN_FILL = '#6B5A62';

interface Actions {
  /**
   * Picks the icon and label of the first button: a pinned row offers to unpin.
   */
  isPinned: boolean;
  onPin: () => void;
  onRemove: () => void;
}

interface SwipeableRowProps extends Actions {
  onPress: () => void;
  children: ReactNode;
}

/** A drag to the left brings out what can be done with a conversation. */
export function SwipeableRow({ onPress, onPin, children, ...actions }: SwipeableRowProps) {
  const swipeable = useRef<SwipeableMethods>(null);
  // A browser takes the end of a drag with the mouse for a press on the row.
  const isMoved = useRef(false);

  const pinAndClose = () => {
    // A pinned row stays in the list, so its panel has to be closed. A removed row takes its panel
    // along, which is why `onRemove` is passed on as it is.
    onPin();
    swipeable.current?.close();
  };

  // The flag is cleared on close, not at the end of the drag, so a press on a row that stands open
  // does not open the chat either. It is a ref because the press reads it at that moment and no
  // render depends on it.
  return (
    <Swipeable
      ref={swipeable}
      overshootRight={false}
      onSwipeableOpenStartDrag={() => (isMoved.current = true)}
      onSwipeableClose={() => (isMoved.current = false)}
      renderRightActions={(_, drag) => <LegacyRightAction {...actions} drag={drag} onPin={pinAndClose} />}
    >
      <Press onPress={() => isMoved.current || onPress()}>{children}</Press>
    </Swipeable>
  );
}

function LegacyRightAction({ drag, isPinned, onPin, onRemove }: Actions & { drag: SharedValue<number> }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // `drag` is the row's shift, negative to the left, and the sum lets the panel follow the row's
  // edge. At 0 the panel stands 160 to the right, out of sight; at -60 it stands at 100 and shows
  // 60; at -160 it is fully out.
  const following = useAnimatedStyle(() => ({ transform: [{ translateX: drag.get() + PANEL_WIDTH }] }));
  const PinIcon = isPinned ? Icon340 : Icon329;
  const label = [theme.fontWeight.semibold, theme.fontColor.color8];
  return (
    <Animated.View style={[styles.panel, following]}>
      <Press onPress={onPin} style={[styles.action, { backgroundColor: PIN_FILL }]}>
        <PinIcon width={22} height={22} />
        <Font style={label}>{localize(isPinned ? 'chatHistory.unpin.label' : 'chatHistory.pin.label')}</Font>
      </Press>
      <Press onPress={onRemove} style={[styles.action, theme.background.background4]}>
        <Icon56 width={22} height={22} />
        <Font style={label}>{localize('chatHistory.remove.label')}</Font>
      </Press>
    </Animated.View>
  );
}

/**
 * Both actions have `flex: 1` and share the panel's width, 80 each.
 */
const styles = StyleSheet.create({
  panel: { width: PANEL_WIDTH, flexDirection: 'row' },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
});
