import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

/** A raised sheet of the diary, with blossoms pressed into two of its corners. */
export function Paper({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { theme } = useTheme();
  const blossoms = require('@assets/diary/blossoms.webp');
  return (
    <View
      style={[styles.sheet, theme.background.background17, { borderColor: theme.colors.brandSoft }, style]}
    >
      <View pointerEvents="none" style={styles.print}>
        <Image source={blossoms} style={[styles.blossoms, styles.upper]} />
        <Image source={blossoms} style={[styles.blossoms, styles.lower]} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { borderRadius: 20, borderWidth: 1, boxShadow: '0 6px 20px rgba(203,58,98,0.14)' },
  print: { position: 'absolute', inset: 0, borderRadius: 19, overflow: 'hidden' },
  blossoms: { position: 'absolute' },
  upper: { top: 0, left: 0, width: 130, height: 130, opacity: 0.2, transform: [{ rotate: '180deg' }] },
  lower: { right: 0, bottom: 0, width: 220, height: 220, opacity: 0.26 },
});
