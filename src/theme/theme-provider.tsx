import { StatusBar } from 'expo-status-bar';
import { createContext, use, useEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { Appearance } from 'react-native';

import { storage } from '@/platform/storage';
import { colourSystemBars } from '@/platform/system-bars';

import { darkTheme, lightTheme, type ThemeTokens } from './tokens';

const APP_THEME = 'app_theme';

interface ThemeValue {
  /** "pink" (light), "dark", or anything else for the system's own choice. */
  themeName: string;
  toggleTheme: (name: string) => void;
  isDarkTheme: boolean;
  theme: ThemeTokens;
}

export const ThemeContext = createContext<ThemeValue | null>(null);

export const isDark = (name: string, system: string | null | undefined) =>
  name === 'dark' || (name !== 'pink' && system === 'dark');

/** The browser build's `useColorScheme` misses a change that comes between a drawing and its effects. */
function followSystem(onChange: () => void) {
  const listener = Appearance.addChangeListener(onChange);
  return () => listener.remove();
}

export function ThemeProvider({ children }: { children: ReactNode }) {
  // The stored choice is read at once, so no evening starts with a white flash.
  const [themeName, setThemeName] = useState(() => storage.get(APP_THEME) ?? 'pink');
  const system = useSyncExternalStore(followSystem, () => Appearance.getColorScheme());
  const isDarkTheme = isDark(themeName, system);
  const theme = isDarkTheme ? darkTheme : lightTheme;

  useEffect(
    () => colourSystemBars(theme.background.background37.backgroundColor, isDarkTheme),
    [theme, isDarkTheme],
  );

  const toggleTheme = (name: string) => {
    storage.set(APP_THEME, name);
    setThemeName(name);
  };

  return (
    <ThemeContext value={{ themeName, toggleTheme, isDarkTheme, theme }}>
      {children}
      <StatusBar style={isDarkTheme ? 'light' : 'dark'} />
    </ThemeContext>
  );
}

export function useTheme(): ThemeValue {
  const value = use(ThemeContext);
  if (!value) throw new Error('useTheme must be used within a ThemeProvider');
  return value;
}
