import { useFonts } from 'expo-font';
import { Stack } from 'expo-router';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { KeyboardProvider } from '@/platform/keyboard';
import { ThemeProvider } from '@/theme/theme-provider';
import { IDCardPage } from '@/ui/id-card/id-card-host';
import { ToastHost } from '@/ui/toast/toast-host';

/** Every widget of `src/ui` in its states, without the app around it. */
export default function GalleryLayout() {
  useFonts({
    'OpenSans-Regular': require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf'),
    'OpenSans-Italic': require('@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf'),
    'OpenSans-Semibold': require('@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf'),
  });
  return (
    <GestureHandlerRootView style={styles.fill}>
      <ThemeProvider>
        <KeyboardProvider>
          <Stack screenOptions={{ headerShown: false }} />
          <ToastHost />
          <IDCardPage />
        </KeyboardProvider>
      </ThemeProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
