/*
 * Shows one web page over the whole screen, with layers for loading, failure and slowness above
 * it. `WebPage` turns the given address into a loadable one, and `Page` draws it. The frame's
 * events feed `usePageLoad`, whose `isLoading`, `isSlow` and `error` decide which layers appear.
 * Messages from the page go straight to `takePageMessage`, which checks their sender itself. The
 * back button is drawn last, so that it stays above the other layers.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { IconBack03 } from '@/icons/ui-icons';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { timeZone } from '@/platform/time-zone';
import { WebFrame } from '@/platform/web-frame';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';

import { Button, IconButton } from '../button';
import { Loading } from '../loading';
import { Illustration } from '../pictures/illustration';
import { Press } from '../press';
import { Font } from '../text/font';
import { isTrusted, loadableAddress } from './addresses';
import { takePageMessage } from './page-messages';
import { usePageLoad } from './use-page-load';

/** Lets a page tell that it runs inside the app. */
const IN_APP_MARKER =
  'try { window.__KIVO_INAPP__ = 1; document.documentElement.dataset.inapp = "1"; } catch (_) {} true;';

/**
 * Read once as the module loads, so a change of zone while the app runs does not reach the
 * headers.
 */
const TIME_ZONE = timeZone();

interface WebPageProps {
  /** As it came from outside. */
  address?: string;
  softwareLayer: boolean;
}

/** One web page over the whole screen. Another address starts from the beginning. */
export function WebPage({ address: given, softwareLayer }: WebPageProps) {
  // Empty for an address that is missing, cannot be parsed or has a scheme that is not accepted.
  // `Page` then mounts no frame and shows the failure from the start.
  const address = loadableAddress(given);
  // `usePageLoad` reads the address for its starting state only. Without the key, a new address
  // would inherit the old one's error and its finished watch.
  return <Page key={address} address={address} softwareLayer={softwareLayer} />;
}

function Page({ address, softwareLayer }: Required<WebPageProps>) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const insets = useSafeAreaInsets();
  const userId = useAppSelector(selectUserId);
  const language = useAppSelector((state) => state.language.appLanguage);
  // `isLoading` is already false when there is an error, so the loading layer and the failure do
  // not show together. A retry does not start the watch again, so `isSlow` stays false from then
  // on.
  const { frame, events, isLoading, isSlow, error, stop, retry } = usePageLoad(address);
  // Goes out as request headers only when `isTrusted` accepts the address. An https page on a host
  // that is not listed still loads, but gets no headers.
  const whoLooks = {
    'x-kivotalk-app': 'kivotalk-app',
    'user-id': userId,
    'app-language': language,
    'time-zone': TIME_ZONE,
  };
  const close = () => {
    // Stops the frame directly: `stop` would also set an error, and the failure would show up
    // while the screen is being left.
    if (isLoading) frame.current?.stopLoading();
    goBack();
  };
  // The loading layer lets touches through to what lies below it. The strip under the frame
  // already fills the bottom inset, and the negative keyboard offset keeps that inset from
  // counting twice: an inset of 34 gives a strip of 34 and an offset of -34.
  return (
    <View style={[styles.fill, theme.background.background1]}>
      {!!address && (
        // A page knows nothing of the system's bars and the keyboard, which lie over the whole screen.
        <KeyboardAvoidingView
          behavior="padding"
          keyboardVerticalOffset={-insets.bottom}
          style={[styles.fill, { paddingTop: insets.top }]}
        >
          <WebFrame
            {...events}
            ref={frame}
            address={address}
            headers={isTrusted(address) ? whoLooks : undefined}
            script={IN_APP_MARKER}
            softwareLayer={softwareLayer}
            onMessage={takePageMessage}
          />
          <View style={{ height: insets.bottom }} />
        </KeyboardAvoidingView>
      )}
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <Loading visible={isLoading} bgConfig={theme.background.background1} />
      </View>
      {!!error && <Failure text={error} onRetry={retry} />}
      {isSlow && <SlowBar bottom={insets.bottom + 12} onStop={stop} />}
      <IconButton
        label={localize('common.spoken.back')}
        onPress={close}
        style={[styles.close, { top: insets.top - 2 }]}
      >
        {/* The white arrow needs a ground of its own: most pages are white too. */}
        <View style={styles.disc}>
          <IconBack03 width={24} height={24} color="rgba(41, 41, 41, 0.1)" />
        </View>
      </IconButton>
    </View>
  );
}

/**
 * Covers the frame but leaves it mounted, since a retry reloads through its ref. With an empty
 * address `retry` returns at once and this view stays.
 */
function Failure({ text, onRetry }: { text: string; onRetry: () => void }) {
  const { theme } = useTheme();
  return (
    <View style={[StyleSheet.absoluteFill, styles.failure, theme.background.background1]}>
      <Illustration name="offline" />
      <Font accessibilityRole="header" style={[theme.font.font18, theme.fontWeight.semibold]}>
        Loading Failed
      </Font>
      <Font style={[theme.font.font14, theme.fontColor.color6, styles.reason]}>{text}</Font>
      <Button
        title="Retry"
        onPress={onRetry}
        style={[styles.retry, { backgroundColor: theme.colors.text }]}
        textStyle={{ color: theme.colors.card }}
      />
    </View>
  );
}

/**
 * Appears after 15 seconds of the first load and goes when the load ends, fails, is stopped or
 * reaches 60 seconds. Stopping brings up the failure view with its own text. The message fills the
 * free width on one line, so the button keeps its place.
 */
function SlowBar({ bottom, onStop }: { bottom: number; onStop: () => void }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.bar, { bottom }]}>
      <Font numberOfLines={1} style={[theme.font.font14, styles.white, styles.fill]}>
        Still loading… (slow network/server)
      </Font>
      <Press onPress={onStop} style={styles.stop}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.white]}>Stop</Font>
      </Press>
    </View>
  );
}

/**
 * The disc is a circle because the icon's 24 and twice the padding of 3 make 30, and the radius is
 * half of that. `close` and `bar` get their vertical place where they are drawn, as it depends on
 * the insets.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  close: { position: 'absolute', left: 4 },
  disc: { padding: 3, borderRadius: 15, backgroundColor: 'rgba(72,64,70,0.72)' },
  failure: { alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  reason: { maxWidth: 280, textAlign: 'center', lineHeight: 20 },
  retry: { minWidth: 140, marginTop: 12 },
  bar: {
    position: 'absolute',
    left: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    borderRadius: 12,
    backgroundColor: 'rgba(0,0,0,0.75)',
  },
  white: { color: '#fff' },
  stop: { minHeight: 48, paddingHorizontal: 16, justifyContent: 'center' },
});
