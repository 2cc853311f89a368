/*
 * Stacks a picture, the falling feathers and then the children in one view, so that later layers
 * draw over earlier ones. The surrounding theme context is replaced for this subtree alone.
 */
import { Image } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeContext, useTheme } from '@/theme/theme-provider';
import { darkTheme } from '@/theme/tokens';
import { useScreenFocused } from '@/ui/screen-focus';

import { NIGHT } from './dream-look';
import { FeatherRain } from './sky-layers';

/** The ground of every dream screen. It is night in both themes, so everything inside gets the dark one. */
export function NightSky({ picture, children }: { picture: number; children: ReactNode }) {
  // Spread into the new context, so that whatever else it carries still reaches the children.
  const outer = useTheme();
  // A covered screen can stay mounted, and its light status bar must not outlast its focus.
  const isFocused = useScreenFocused();
  return (
    <ThemeContext value={{ ...outer, isDarkTheme: true, theme: darkTheme }}>
      <View style={styles.sky}>
        <Image source={picture} contentPosition="top" transition={200} style={StyleSheet.absoluteFill} />
        <FeatherRain />
        {children}
      </View>
      {isFocused && <StatusBar style="light" />}
    </ThemeContext>
  );
}

/**
 * This colour shows until the picture has faded in.
 */
const styles = StyleSheet.create({ sky: { flex: 1, backgroundColor: NIGHT } });
