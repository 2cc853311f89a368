import { StatusBar } from 'expo-status-bar';
import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { useColorScheme } from 'react-native';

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

const ThemeContext = createContext<ThemeValue | null>(null);

export const isDark = (name: string, system: string | null | undefined) =>
  name === 'dark' || (name !== 'pink' && system === 'dark');

export function ThemeProvider({ children }: { children: ReactNode }) {
  // The stored choice is read at once, so no evening starts with a white flash.
  const [themeName, setThemeName] = useState(() => storage.get(APP_THEME) ?? 'pink');
  const isDarkTheme = isDark(themeName, useColorScheme());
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
