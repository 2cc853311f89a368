import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';

import { ThemeContext, useTheme } from '@/theme/theme-provider';
import { lightTheme } from '@/theme/tokens';

import { useScreenFocused } from './screen-focus';

interface LightThemeProps {
  /** The light background reaches under the status bar, whose text is then dark while the screen is in front. */
  fillsScreen?: boolean;
  children: ReactNode;
}

/** For a background that stays light in the dark theme: everything inside gets the light theme's colours. */
export function LightTheme({ fillsScreen, children }: LightThemeProps) {
  const outer = useTheme();
  const isFocused = useScreenFocused();
  return (
    <ThemeContext value={{ ...outer, isDarkTheme: false, theme: lightTheme }}>
      {children}
      {fillsScreen && isFocused && <StatusBar style="dark" />}
    </ThemeContext>
  );
}
