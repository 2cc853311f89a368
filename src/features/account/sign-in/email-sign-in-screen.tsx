/*
 * Offers signing in and signing up by email on one screen, with mode deciding which fields, texts
 * and action are in use. Both modes share one form object; typing goes through fill, and submit
 * passes the values to signInWithPassword or to signUp. useEmailSignUp keeps the state of the
 * mailed code, and whatever makes that code stale has to call forgetCode.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { LOGIN_VIEW } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { Icon77, Icon342 } from '@/icons/icon-set';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { openUrl } from '@/platform/open-url';
import { settings } from '@/platform/settings';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Navigation } from '@/ui/navigation-bar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useDelayedPress } from '@/ui/use-delayed-press';

import { signInWithPassword } from './email-sign-in';
import { SignInCover } from './sign-in-cover';
import { SignInField } from './sign-in-field';
import { useEmailSignUp } from './use-email-sign-up';
import { Wordmark } from './wordmark';

/**
 * Every key here is required for signing up, because completeness is checked over all values of
 * the form. An optional field added here would keep the submit button pale until it is filled.
 */
const EMPTY = { email: '', password: '', confirmation: '', code: '' };
/** A press counts once the finger rests: a nervous double tap must not mail two codes. */
const PRESS_MS = 500;

export function EmailSignInScreen() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  // 'email' is signing in with a password, 'opt' is signing up with a mailed code.
  const [mode, setMode] = useState<'email' | 'opt'>('email');
  const [form, setForm] = useState(EMPTY);
  const { sending, secondsLeft, sendCode, signUp, forgetCode } = useEmailSignUp();

  // Counted once per mount, so switching between the modes reports no further view.
  useEffect(() => {
    void triggerEvent(LOGIN_VIEW, { page: 'email' });
  }, []);

  const isNew = mode === 'opt';
  // Builds the change handler for one field. The updater form of setForm starts from the latest
  // values, so two fields filled in quick succession, as by autofill, do not overwrite each other.
  const fill = (field: keyof typeof EMPTY) => (text: string) => {
    // A code belongs to the address it was sent to, so editing the address drops it. The text
    // typed into the code field stays.
    if (field === 'email') forgetCode();
    setForm((current) => ({ ...current, [field]: text }));
  };
  // Both modes begin with an empty form, so no password, confirmation or code is carried into a
  // mode where it would be out of sight. The address is emptied too, which is why the code has to
  // go with it.
  const switchMode = () => {
    forgetCode();
    setForm(EMPTY);
    setMode(isNew ? 'email' : 'opt');
  };
  // The button stays pressable with gaps in the form. When signing in, signInWithPassword then
  // returns without a word; signUp gets the whole form, confirmation and code included.
  const submit = useDelayedPress(
    () => (isNew ? signUp(form) : signInWithPassword(form.email, form.password)),
    PRESS_MS,
  );
  const send = useDelayedPress(() => sendCode(form.email), PRESS_MS);

  // Sets only the look of the button. Signing up with everything filled but the code is
  // incomplete; signing in checks two fields, as the other two stay empty in that mode.
  const isComplete = isNew ? Object.values(form).every(Boolean) : !!form.email && !!form.password;
  const lock = <Icon77 width={20} height={20} color={theme.colors.brand} />;
  // Shared by both password fields. The keyboard's submit key runs the same delayed submit as the
  // button, from the first password field too when signing up.
  const secret = { secureTextEntry: true, icon: lock, onSubmitEditing: submit } as const;

  return (
    <>
      <Navigation
        title={localize(isNew ? 'email.signUpPageTitle' : 'email.loginPageTitle')}
        bottomLine={false}
        navigationStyle={theme.background.background37}
      />
      <KeyboardAwareScrollView
        bottomOffset={100}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        <View style={styles.mark}>
          <Wordmark height={50} />
        </View>
        <SignInField
          icon={<Icon342 width={20} height={20} color={theme.colors.brand} />}
          placeholder={localize('email.email.label')}
          value={form.email}
          onChangeText={fill('email')}
          keyboardType="email-address"
          autoComplete="email"
        />
        {isNew && (
          <View style={styles.row}>
            <SignInField
              placeholder={localize('email.inputPlaceholder2')}
              value={form.code}
              onChangeText={fill('code')}
              keyboardType="number-pad"
              autoComplete="one-time-code"
              style={styles.code}
            />
            <SendButton
              isReady={!!form.email.trim() && !sending && !secondsLeft}
              title={secondsLeft ? `${secondsLeft}s` : localize('email.sendButton')}
              sending={sending}
              onPress={send}
            />
          </View>
        )}
        <SignInField
          {...secret}
          placeholder={localize(isNew ? 'email.passwordPlaceholder' : 'email.password.label')}
          value={form.password}
          onChangeText={fill('password')}
          autoComplete={isNew ? 'new-password' : 'current-password'}
        />
        {isNew ? (
          <SignInField
            {...secret}
            placeholder={localize('email.confirmPasswordPlaceholder')}
            value={form.confirmation}
            onChangeText={fill('confirmation')}
            autoComplete="new-password"
          />
        ) : (
          <Press
            accessibilityRole="link"
            hitSlop={12}
            style={styles.forgot}
            onPress={() => openUrl(`${settings.webHost}/en/reset/email`)}
          >
            <Font style={[theme.font.font14, theme.fontColor.color6]}>
              {localize('email.forgotPassword')}
            </Font>
          </Press>
        )}
        <View style={styles.space} />
        <Button
          testID="email-submit"
          title={localize(isNew ? 'email.signUp' : 'email.login')}
          onPress={submit}
          style={[styles.submit, !isComplete && { backgroundColor: theme.colors.brandSoft }]}
          textStyle={!isComplete && theme.fontColor.color1}
        />
        <View style={styles.switch}>
          <Font style={[theme.font.font14, theme.fontColor.color6]}>
            {localize(isNew ? 'email.loginPrefix' : 'email.registerPrefix').trim()}
          </Font>
          <Press testID="email-switch" accessibilityRole="link" hitSlop={12} onPress={switchMode}>
            <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color1]}>
              {localize(isNew ? 'email.loginButton' : 'email.registerButton')}
            </Font>
          </Press>
        </View>
      </KeyboardAwareScrollView>
      <SignInCover />
    </>
  );
}

/**
 * isReady decides the colours alone and sending the spinner; neither blocks a press. The title is
 * the countdown while one runs, such as 42s, and the send label otherwise.
 */
interface SendButtonProps {
  title: string;
  isReady: boolean;
  sending: boolean;
  onPress: () => void;
}

/** Takes presses in both looks, since a press on the pale one says what is missing. */
function SendButton({ title, isReady, sending, onPress }: SendButtonProps) {
  const { theme } = useTheme();
  const { brand, brandSoft, muted } = theme.colors;
  // Text and spinner share this colour; isReady is false during sending, so the spinner is muted.
  const color = isReady ? brand : muted;
  return (
    <Press
      testID="email-send"
      accessibilityLabel={title}
      onPress={onPress}
      style={[styles.send, { borderColor: isReady ? brand : brandSoft }]}
    >
      {sending && <ActivityIndicator size="small" color={color} />}
      <Font style={[theme.font.font16, theme.fontWeight.semibold, { color }]}>{title}</Font>
    </Press>
  );
}

/**
 * space takes the height left over, which flexGrow on content makes available, and so pushes the
 * submit button to the bottom of a tall screen. On a short one it shrinks to 24 and the page
 * scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 24, gap: 16 },
  mark: { alignItems: 'center', paddingTop: 32, paddingBottom: 32 },
  row: { flexDirection: 'row', gap: 12 },
  code: { flex: 1 },
  send: {
    minWidth: 72,
    height: 56,
    borderWidth: 1.5,
    borderRadius: 28,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  forgot: { alignSelf: 'flex-end', paddingRight: 8 },
  space: { flex: 1, minHeight: 24 },
  submit: { minHeight: 56, borderRadius: 28 },
  switch: { flexDirection: 'row', justifyContent: 'center', gap: 6, paddingVertical: 8 },
});
