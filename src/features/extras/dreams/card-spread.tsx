import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { useLocalize } from '@/i18n/use-localize';
import { Press } from '@/ui/press';

import { PICTURES } from './dream-look';

const CARD_COUNT = 5;
const PER_ROW = 3;

/** Where a card comes to lie, counted from the middle, and its tilt in degrees as it sets off. Rows are centred. */
export function cardPlace(index: number) {
  const row = Math.floor(index / PER_ROW);
  const rows = Math.ceil(CARD_COUNT / PER_ROW);
  const inRow = Math.min(PER_ROW, CARD_COUNT - row * PER_ROW);
  const column = (index % PER_ROW) - (inRow - 1) / 2;
  return { x: 118 * column, y: 172 * (row - (rows - 1) / 2), tilt: 8 * column };
}

/** Face-down cards that fan out of one stack. They can be picked while they fly. */
export const CardSpread = ({ onPick }: { onPick: () => void }) => (
  <View style={styles.table}>
    {Array.from({ length: CARD_COUNT }, (_, index) => (
      <SmallCard key={index} index={index} onPress={onPick} />
    ))}
  </View>
);

function SmallCard({ index, onPress }: { index: number; onPress: () => void }) {
  const localize = useLocalize();
  const { x, y, tilt } = cardPlace(index);
  const flight = useSharedValue(0);
  useEffect(() => flight.set(withDelay(90 * index, withTiming(1, { duration: 450 }))), [flight, index]);

  const motion = useAnimatedStyle(() => {
    const way = flight.get();
    return {
      opacity: way,
      transform: [
        { translateX: x * (way - 1) },
        { translateY: y * (way - 1) },
        { scale: 0.5 + way / 2 },
        { rotate: `${tilt * (1 - way)}deg` },
      ],
    };
  });

  // Laid out where it lands: on Android, touches can miss a view that only an animation has moved there.
  return (
    <Animated.View style={[styles.card, { marginLeft: x - 55, marginTop: y - 82 }, motion]}>
      <Press accessibilityLabel={localize('common.spoken.card', { number: index + 1 })} onPress={onPress}>
        <Image source={PICTURES.cardBack} style={styles.back} />
      </Press>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  table: { width: '100%', height: 336 },
  card: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    borderRadius: 8,
    backgroundColor: '#2C3E50',
    boxShadow: '0 0 16px rgba(150,120,255,0.5)',
  },
  back: { width: 110, height: 164 },
});
