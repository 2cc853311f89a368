import { useFonts } from 'expo-font';
import { Stack } from 'expo-router';
import { useEffect } from 'react';
import { I18nManager, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';

import { loadConfiguration, startCore } from '@/actions/start';
import { withCrashReports } from '@/platform/crash-reports';
import { KeyboardProvider } from '@/platform/keyboard';
import { store } from '@/state/store';
import { ThemeProvider } from '@/theme/theme-provider';
import { IDCardPage } from '@/ui/id-card/id-card-host';
import { registerRootBackdropRef } from '@/ui/id-card/root-backdrop';
import { ToastHost } from '@/ui/toast/toast-host';

import { SocketProvider } from './socket-provider';

const noSwipeBack = { gestureEnabled: false };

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

// Every language is laid out from left to right, also where the system reads from the right.
if (I18nManager.isRTL) {
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
}

startCore();

export const RootLayout = withCrashReports(function RootLayout() {
  useFonts({
    'OpenSans-Regular': require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf'),
    'OpenSans-Italic': require('@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf'),
    'OpenSans-Semibold': require('@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf'),
  });

  useEffect(() => void loadConfiguration(), []);

  return (
    <GestureHandlerRootView style={styles.fill}>
      <View ref={registerRootBackdropRef} collapsable={false} style={styles.fill}>
        <Provider store={store}>
          <SocketProvider>
            <ThemeProvider>
              <KeyboardProvider>
                <Stack screenOptions={{ headerShown: false, animationDuration: 300 }}>
                  {CLOSED_SCREENS.map((name) => (
                    <Stack.Screen key={name} name={name} options={noSwipeBack} />
                  ))}
                  <Stack.Screen name="+not-found" options={{ headerShown: true }} />
                </Stack>
                <ToastHost />
                <IDCardPage />
              </KeyboardProvider>
            </ThemeProvider>
          </SocketProvider>
        </Provider>
      </View>
    </GestureHandlerRootView>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
