/*
 * Lays the face and the back of a card over each other and turns them together. Mounting starts
 * the entrance, a spring in size with a fade; when isFlipped becomes true, one shared value runs
 * from 1 to 0 and both sides take their angle from it. A press is only reported, so the owner
 * decides what it does.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';

import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

import { GOLD, KINDS, PICTURES } from './dream-look';
import { useDreamKind } from './use-dream-kind';

interface BigCardProps {
  dreamType: string | undefined;
  isFlipped: boolean;
  label: string;
  onPress: () => void;
}

/** The picked card: it springs up with its back to the user, and turns over to show the kind. */
export function BigCard({ dreamType, isFlipped, label, onPress }: BigCardProps) {
  const { theme } = useTheme();
  const kind = useDreamKind(dreamType);
  // Without a known kind, the picture and glow of the future kind stand in, while the name on the
  // plate stays empty.
  const { card, glow } = kind ?? KINDS.future;
  const scale = useSharedValue(0.7);
  const opacity = useSharedValue(0);
  /** 1 with the back in front, 0 with the face. */
  const flip = useSharedValue(1);

  useEffect(() => {
    // Damping 12 is below the critical 20 for this stiffness and mass (twice the root of 100 times
    // 1), so the card swings a little past full size before it settles.
    scale.set(withSpring(1, { damping: 12, stiffness: 100, mass: 1 }));
    opacity.set(withTiming(1, { duration: 250 }));
  }, [scale, opacity]);
  // Turns one way only: if isFlipped went back to false, the face would stay in front.
  useEffect(() => {
    if (isFlipped) flip.set(withTiming(0, { duration: 500 }));
  }, [isFlipped, flip]);

  const entrance = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
  // At flip 1 the face stands at 180 degrees and its hidden backface keeps it out of sight; at 0
  // it looks at the user.
  const face = useAnimatedStyle(() => ({
    transform: [{ perspective: 1000 }, { rotateY: `${180 * flip.get()}deg` }],
  }));
  // Always half a turn from the face: 360 degrees at the start, 270 when both are edge-on, 180 at
  // the end.
  const back = useAnimatedStyle(() => ({
    transform: [{ perspective: 1000 }, { rotateY: `${180 + 180 * flip.get()}deg` }],
  }));

  return (
    <Animated.View style={entrance}>
      <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.card}>
        <Animated.View style={[styles.side, { boxShadow: `0 0 60px ${glow}AA` }, face]}>
          <Image source={card} style={StyleSheet.absoluteFill} />
          <View style={styles.plate}>
            <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.name]}>{kind?.pageTitle}</Font>
          </View>
        </Animated.View>
        <Animated.View style={[styles.side, styles.backGlow, back]}>
          <Image source={PICTURES.cardBack} style={StyleSheet.absoluteFill} />
        </Animated.View>
      </Pressable>
    </Animated.View>
  );
}

/**
 * Both sides fill the same box, so hiding backfaces is what lets just one of them show.
 */
const styles = StyleSheet.create({
  card: { width: 292, height: 436 },
  side: { position: 'absolute', inset: 0, borderRadius: 20, backfaceVisibility: 'hidden' },
  backGlow: { boxShadow: '0 0 40px rgba(150,120,255,0.6)' },
  // Lies on the plate that is painted on every face.
  plate: { position: 'absolute', left: 44, right: 44, bottom: 26, height: 42, justifyContent: 'center' },
  name: { color: GOLD, lineHeight: 19, textAlign: 'center' },
});
