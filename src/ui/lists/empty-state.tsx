/*
 * Centres a picture, an optional line of text and an optional button in the space its parent
 * leaves. `PagedList` shows such an element when loading has ended without rows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

import { Button } from '../button';
import { Illustration } from '../pictures/illustration';
import { Font } from '../text/font';

interface EmptyStateProps {
  text?: string;
  /** Replaces the sleeping bubble. */
  picture?: ReactNode;
  /** A way on from here. */
  button?: { title: string; onPress: () => unknown };
}

/** Nothing here yet. */
export function EmptyState({ text, picture, button }: EmptyStateProps) {
  const { theme } = useTheme();
  // Only a null or undefined `picture` brings the default drawing. An empty `text` is turned into
  // false, because a bare string outside a text element fails on a device.
  return (
    <View style={styles.centre}>
      {picture ?? <Illustration name="nothing" />}
      {!!text && <Font style={[theme.font.font14, theme.fontColor.color6, styles.text]}>{text}</Font>}
      {button && <Button {...button} style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  text: { maxWidth: 280, textAlign: 'center', lineHeight: 20 },
  button: { marginTop: 12 },
});
