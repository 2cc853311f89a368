/*
 * Wraps the gallery's pages in the providers that the widgets need: gestures, the store, the theme
 * and the keyboard. The hosts for toasts and the ID card stand beside the Stack, so they stay
 * mounted while pages change.
 */
import { Stack } from 'expo-router';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';

import { loadFonts } from '@/platform/fonts';
import { KeyboardProvider } from '@/platform/keyboard';
import { store } from '@/state/store';
import { ThemeProvider } from '@/theme/theme-provider';
import { IDCardPage } from '@/ui/id-card/id-card-host';
import { ToastHost } from '@/ui/toast/toast-host';

// Called as the module loads, ahead of the first render of any page.
loadFonts();

/** Every widget of `src/ui` in its states, without the app around it. */
export default function GalleryLayout() {
  return (
    <GestureHandlerRootView style={styles.fill}>
      <Provider store={store}>
        <ThemeProvider>
          <KeyboardProvider>
            <Stack screenOptions={{ headerShown: false }} />
            <ToastHost />
            <IDCardPage />
          </KeyboardProvider>
        </ThemeProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
