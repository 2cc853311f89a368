/*
 * Draws a small label of an icon and an optional text, rounded only on the left so that its right
 * side can sit flush against an edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Font } from '@/ui/text/font';

/** Lies on the edge of a picture, so it brings its own ground. */
export const CountLabel = ({ icon, text, colour }: { icon: ReactNode; text?: string; colour?: string }) => (
  <View style={[styles.label, colour ? { backgroundColor: colour } : null]}>
    {icon}
    {!!text && (
      <Font numberOfLines={1} style={styles.text}>
        {text}
      </Font>
    )}
  </View>
);

/**
 * This dark ground is the default; a given `colour` comes later in the style array and replaces
 * it.
 */
const styles = StyleSheet.create({
  label: {
    height: 18,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    borderTopLeftRadius: 5,
    borderBottomLeftRadius: 5,
    backgroundColor: 'rgba(20,12,18,0.62)',
  },
  text: { fontSize: 10, color: '#fff' },
});
