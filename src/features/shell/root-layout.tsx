import { useFonts } from 'expo-font';
import { useEffect } from 'react';
import { I18nManager, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';
import { Provider } from 'react-redux';

import { loadConfiguration, startCore } from '@/actions/start';
import { withCrashReports } from '@/platform/crash-reports';
import { KeyboardProvider } from '@/platform/keyboard';
import { store } from '@/state/store';
import { ThemeProvider } from '@/theme/theme-provider';
import { IDCardPage } from '@/ui/id-card/id-card-host';
import { registerRootBackdropRef } from '@/ui/id-card/root-backdrop';
import { ToastHost } from '@/ui/toast/toast-host';

import { ScreenStack } from './screen-stack';
import { SocketProvider } from './socket-provider';

// Every language is laid out from left to right. The system heeds this from the next start on; `app.config.ts`
// sees to the first one.
if (I18nManager.isRTL) {
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
}

configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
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
                <ScreenStack />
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
