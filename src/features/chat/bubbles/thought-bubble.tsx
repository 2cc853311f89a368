/*
 * Draws a round cloud with two puffs that lies partly on the bubble above and opens the popup with
 * the character's thought. The popup gets its message through the store. With `showMotion` the
 * cloud pops in late; `browse` sets that flag to false, so paging through variants shows it at
 * once.
 */
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { triggerEvent } from '@/core/analytics';
import type { ChatMessage } from '@/core/chat-lists';
import { INNERTHOUGHT_CLICK } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { updateActiveMessage, updateShowInnerThoughtPopup } from '@/state/chat';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/**
 * Of the 55 of the cloud 36 hang below the bubble, so 19 overlap it. The group is pulled up by the
 * same 19 as a negative margin.
 */
const SIZE = 55;
/** So much of the cloud lies on the bubble above it. */
export const THOUGHT_OVERLAP = SIZE - 36;

/**
 * The message becomes the active one before the popup is shown, so that the popup does not open on
 * another message.
 */
function openInnerThought(message: ChatMessage) {
  void triggerEvent(INNERTHOUGHT_CLICK, { messageid: message.msg_id });
  store.dispatch(updateActiveMessage(message));
  store.dispatch(updateShowInnerThoughtPopup(true));
}

/** Hangs from a reply behind which the character thinks something, with its mood beside it. */
export function ThoughtBubble({ item }: { item: ChatMessage }) {
  const localize = useLocalize();
  const { background, font } = useTheme().theme;
  // Built once for both branches below, so the moving and the still cloud cannot differ. The mood
  // stands outside the animation and is visible from the start.
  const cloud = (
    <Press
      accessibilityLabel={localize('common.spoken.innerThought')}
      onPress={() => openInnerThought(item)}
      style={[styles.round, styles.cloud, background.background18]}
    >
      <Font style={font.font24}>💭</Font>
      <View style={[styles.round, styles.puff, background.background18]} />
      <View style={[styles.round, styles.lastPuff, background.background18]} />
    </Press>
  );
  return (
    <View style={styles.group}>
      {!!item.emoji && (
        <View style={[styles.round, styles.mood, background.background17]}>
          <Font>{item.emoji}</Font>
        </View>
      )}
      {item.showMotion ? (
        <BounceInCustom delay={1000} duration={500}>
          {cloud}
        </BounceInCustom>
      ) : (
        cloud
      )}
    </View>
  );
}

/** Grows out of nothing, a little too far, and settles. */
function BounceInCustom({
  delay,
  duration,
  children,
}: {
  delay: number;
  duration: number;
  children: ReactNode;
}) {
  // At scale 0 the cloud is unseen during the delay. A transform does not affect layout, so its
  // room is already kept and nothing jumps when it grows.
  const scale = useSharedValue(0);
  useEffect(() => {
    // The duration is split 70 to 30. With 500 ms it grows to 1.2 in 350 ms and shrinks to 1 in
    // 150 ms, so with the delay of 1000 ms it rests after 1500 ms.
    const grow = withTiming(1.2, { duration: duration * 0.7 });
    scale.set(withDelay(delay, withSequence(grow, withTiming(1, { duration: duration * 0.3 }))));
  }, [scale, delay, duration]);
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return <Animated.View style={grown}>{children}</Animated.View>;
}

/**
 * The radius of `round` is more than half of each size used here, so every shape is a circle. The
 * puffs are placed from the cloud's corner and lead away to the lower left: the first ends level
 * with the cloud at 55, the last reaches down to 60.
 */
const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: -THOUGHT_OVERLAP, marginBottom: 5 },
  round: { borderRadius: SIZE, alignItems: 'center', justifyContent: 'center' },
  cloud: { width: SIZE, height: SIZE },
  puff: { position: 'absolute', top: 38, left: -3, width: 17, height: 17 },
  lastPuff: { position: 'absolute', top: 52, left: -14, width: 8, height: 8 },
  mood: { width: 24, height: 24, boxShadow: '0 1px 3px rgba(20,12,18,0.2)' },
});
