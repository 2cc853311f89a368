/*
 * Starts the app and wraps every screen in what it needs. The layout direction, logger, fonts and
 * core are set up once, when the module is loaded and before anything is drawn; the configuration
 * is loaded after the first mount.
 */
import { useEffect } from 'react';
import { I18nManager, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';
import { Provider } from 'react-redux';

import { loadConfiguration, startCore } from '@/actions/start';
import { ForcedUpdate } from '@/features/discovery/prompts/startup-popup-queue';
import { withCrashReports } from '@/platform/crash-reports';
import { loadFonts } from '@/platform/fonts';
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

// Keeps Reanimated's warnings and errors but turns off its strict mode checks.
configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
loadFonts();
startCore();

export const RootLayout = withCrashReports(function RootLayout() {
  // `void` drops the promise, which React would not accept as an effect's cleanup.
  useEffect(() => void loadConfiguration(), []);

  // The nesting matters: `ScreenStack` reads the theme, so it must stay inside `ThemeProvider`,
  // and store hooks work only below `Provider`. `collapsable={false}` keeps Android from
  // optimizing the view away, which would leave the registered ref without a native view.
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
                <ForcedUpdate />
              </KeyboardProvider>
            </ThemeProvider>
          </SocketProvider>
        </Provider>
      </View>
    </GestureHandlerRootView>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
