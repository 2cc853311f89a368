import { DefaultTheme, Stack, ThemeProvider } from 'expo-router';

import { useAreTextsReady } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';

/** Screens that may only be left through their own buttons. */
const CLOSED_SCREENS = [
  'login',
  '(tabs)',
  'ugc',
  'conversation',
  'invite-conn',
  'boarding-gender',
  'boarding-options',
  'boarding-tochat',
  'boarding-notify',
  'report',
  'dream-start',
  'dream-history',
  'dream-detail',
];

/** Every route file is a screen of this stack; named here are only those that differ from the rest. */
export function ScreenStack() {
  const { theme, isDarkTheme } = useTheme();
  // No English flashes up before the texts of another language are loaded.
  if (!useAreTextsReady()) return null;
  const { primary, page, card, text, line } = theme.colors;
  // The router paints the ground that shows while screens change: its own light grey would flash in the dark.
  const colors = { ...DefaultTheme.colors, primary, background: page, card, text, border: line };
  return (
    <ThemeProvider value={{ ...DefaultTheme, dark: isDarkTheme, colors }}>
      <Stack screenOptions={{ headerShown: false, animationDuration: 300 }}>
        {/* Where no address says otherwise, a stack starts with its first screen. */}
        <Stack.Screen name="index" />
        {CLOSED_SCREENS.map((name) => (
          <Stack.Screen key={name} name={name} options={{ gestureEnabled: false }} />
        ))}
        <Stack.Screen name="post-detail" options={{ gestureEnabled: true }} />
        <Stack.Screen name="post-trending" options={{ gestureEnabled: true }} />
        <Stack.Screen name="+not-found" options={{ headerShown: true }} />
      </Stack>
    </ThemeProvider>
  );
}
