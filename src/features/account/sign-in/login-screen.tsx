/*
 * Draws the first sign-in screen and offers Apple, Google and email as ways in. The portrait wall
 * lies at the back, the gradient with the buttons above it and the loading cover on top, an order
 * set by their place in the markup. The Apple and Google buttons start their sign-in here, while
 * the email button only opens another page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { LOGIN_VIEW } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon74, Icon75, Icon76 } from '@/icons/icon-set';
import { appleSignIn } from '@/platform/apple';
import { requestTrackingPermission } from '@/platform/tracking';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Font } from '@/ui/text/font';

import { handleAppleLogin } from './apple-sign-in';
import { handleGoogleLogin } from './google-sign-in';
import { PortraitWall } from './portrait-wall';
import { SignInCover } from './sign-in-cover';
import { Wordmark } from './wordmark';

/** The system's question comes after the first look at the screen, not over it. */
const TRACKING_MS = 1000;

export function LoginScreen() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();

  useEffect(() => {
    void triggerEvent(LOGIN_VIEW, { page: 'default' });
    const timer = setTimeout(() => void requestTrackingPermission(), TRACKING_MS);
    // Unmounting within the first second cancels the timer, so the question is not asked for a
    // screen that is gone.
    return () => clearTimeout(timer);
  }, []);

  // Alpha digits are appended to this colour, so it has to be a six-digit hex value. The fade goes
  // from clear at the top through 90 percent (E6, 230 of 255) at about a third of the height to
  // solid from the middle down.
  const { page } = theme.colors;
  return (
    <View style={styles.page}>
      <PortraitWall />
      <LinearGradient
        colors={[`${page}00`, `${page}E6`, page]}
        locations={[0, 0.34, 0.5]}
        style={[styles.foot, { paddingBottom: bottom + 32 }]}
      >
        <Wordmark height={56} />
        <Font style={[theme.font.font16, theme.fontColor.color6, styles.label]}>
          {localize('login.label')}
        </Font>
        <RectangleAppleButton />
        <RectangleGoogleButton />
        <RectangleEmailButton />
      </LinearGradient>
      <SignInCover />
    </View>
  );
}

/** The system's own button lies unseen over ours, as its maker asks. */
function RectangleAppleButton() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Without appleSignIn the button is left out. The hooks stand above this return because React
  // needs them to run in the same order on each render.
  if (!appleSignIn) return null;
  // Both layers call the same handler, so it makes no difference which one takes the press.
  return (
    <View style={styles.wide}>
      <ProviderButton
        title={localize('login.appleButton.label')}
        onPress={handleAppleLogin}
        icon={<Icon75 width={24} height={24} color={theme.colors.text} />}
      />
      <appleSignIn.AppleAuthenticationButton
        buttonType={appleSignIn.AppleAuthenticationButtonType.CONTINUE}
        buttonStyle={appleSignIn.AppleAuthenticationButtonStyle.WHITE}
        onPress={handleAppleLogin}
        style={[StyleSheet.absoluteFill, styles.unseen]}
      />
    </View>
  );
}

function RectangleGoogleButton() {
  const localize = useLocalize();
  return (
    <ProviderButton
      title={localize('login.googleButton.label')}
      onPress={handleGoogleLogin}
      icon={<Icon74 width={22} height={22} />}
    />
  );
}

function RectangleEmailButton() {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Button
      title={localize('login.emailButton.label')}
      onPress={() => openPage('/email')}
      icon={<Icon76 width={22} height={22} color={theme.colors.onBrand} />}
      style={[styles.wide, styles.button]}
    />
  );
}

/**
 * kind and style come after the spread props, so the look that both providers share wins over
 * anything passed in.
 */
function ProviderButton(props: { title: string; icon: ReactNode; onPress: () => Promise<void> }) {
  const { card, line } = useTheme().theme.colors;
  const look = { backgroundColor: card, borderWidth: 1, borderColor: line };
  return <Button {...props} kind="quiet" style={[styles.wide, styles.button, look]} />;
}

/**
 * The top padding of foot gives the gradient room to fade in above the wordmark, and overflow on
 * page clips the tilted wall at the edges.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  foot: { paddingTop: 180, paddingHorizontal: 24, alignItems: 'center' },
  label: { marginTop: 16, marginBottom: 44, textAlign: 'center' },
  wide: { alignSelf: 'stretch' },
  unseen: { opacity: 0 },
  button: { minHeight: 56, borderRadius: 28, marginTop: 14 },
});
