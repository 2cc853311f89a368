/*
 * Lets a face shine for a limited time. The outer component keeps whether a glow is drawn at all,
 * the inner one whether its time is up. When that time ends or `showGlow` turns false, the opacity
 * goes to 0, and after the fade the inner one calls `setDrawn(false)`, which unmounts it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { handleHaptics } from '@/platform/haptics';

import { CharacterFace } from '../character-face';

const FADE_MS = 400;
/**
 * Both waits count from the moment the glow starts to shine: the haptics come at 5400 ms, the end
 * at 15400 ms.
 */
const FELT_AFTER_MS = 5000 + FADE_MS;
const SHINES_MS = FELT_AFTER_MS + 10_000;

/** The character's face. It glows for a while if it appears with `showGlow`, and never again after that. */
export function GlowAvatar({ showGlow, size }: { showGlow: boolean; size: number }) {
  const [isDrawn, setDrawn] = useState(showGlow);
  return (
    <View>
      {isDrawn && <Glow isOn={showGlow} size={size - 4} setDrawn={setDrawn} />}
      <CharacterFace size={size} />
    </View>
  );
}

function Glow({ isOn, size, setDrawn }: { isOn: boolean; size: number; setDrawn: (is: boolean) => void }) {
  const [isOver, setOver] = useState(false);
  const shines = isOn && !isOver;
  useEffect(() => {
    const timers = shines
      ? [setTimeout(handleHaptics, FELT_AFTER_MS), setTimeout(() => setOver(true), SHINES_MS)]
      : [setTimeout(() => setDrawn(false), FADE_MS)];
    // Runs on unmount and when `shines` flips, so a glow that is ended early no longer sets off
    // the haptics.
    return () => timers.forEach(clearTimeout);
  }, [shines, setDrawn]);
  const faded = useAnimatedStyle(() => ({ opacity: withTiming(shines ? 1 : 0, { duration: FADE_MS }) }));
  return (
    <Animated.View
      testID="glow"
      style={[styles.glow, { width: size, height: size, borderRadius: size }, faded]}
    />
  );
}

const styles = StyleSheet.create({
  glow: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    backgroundColor: '#fff0f3',
    boxShadow: '5px 4px 6px #ff4d6d',
  },
});
