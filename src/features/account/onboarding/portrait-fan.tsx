/*
 * Lays three portrait cards over one another in a fixed box of 311 by 311, with the app mark in
 * front. It is pure decoration, so screen readers pass over it.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';

import { useTheme } from '@/theme/theme-provider';
import { AppMark } from '@/ui/app-mark';

import { PORTRAITS } from '../portraits';

/**
 * Later cards lie on top, so the upright one comes last. The order also sets the entrance: delays
 * of 0, 120 and 240 ms. Each left value serves as a React key and must differ from the others.
 */
const CARDS = [
  { portrait: PORTRAITS[4], turn: '-11deg', left: 4, top: 38 },
  { portrait: PORTRAITS[8], turn: '11deg', left: 129, top: 38 },
  { portrait: PORTRAITS[0], turn: '0deg', left: 66, top: 12 },
];

/** Three of the characters who wait behind the next button. */
export function PortraitFan() {
  // The entrance moves the outer view and the turn sits on the inner one, so the two transforms do
  // not overwrite each other.
  const { theme } = useTheme();
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.box}>
      {CARDS.map(({ portrait, turn, left, top }, index) => (
        <Animated.View
          key={left}
          entering={FadeInDown.delay(index * 120)}
          style={[styles.place, { left, top }]}
        >
          <View style={[styles.card, { backgroundColor: theme.colors.card, transform: [{ rotate: turn }] }]}>
            <Image source={portrait} style={styles.portrait} />
          </View>
        </Animated.View>
      ))}
      <View style={styles.mark}>
        <AppMark size={64} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 311, height: 311 },
  place: { position: 'absolute' },
  card: {
    width: 178,
    height: 237,
    padding: 5,
    borderRadius: 28,
    boxShadow: '0 10px 28px rgba(40,10,30,0.28)',
  },
  portrait: { flex: 1, borderRadius: 23 },
  mark: { position: 'absolute', left: 123, top: 232 },
});
