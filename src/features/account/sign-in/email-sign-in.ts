/*
 * Signs in with an email address and a password. The password goes to handleEmailLogin only if
 * checkUserStatus agrees to the address first; both run inside withSignInLoading, and an error
 * from either gives a message and a report.
 */
import { Keyboard } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { LOGIN_BTN_CLICK } from '@/core/event-names';
import { APP_AUTH_METHOD } from '@/core/storage-keys';
import { sayError } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { storage } from '@/platform/storage';

import { checkUserStatus, withSignInLoading, handleEmailLogin, reportLoginError } from './sign-in';

/** For somebody who has a password. */
export async function signInWithPassword(email: string, password: string): Promise<void> {
  // Missing input ends quietly, before the click is counted.
  if (!email || !password) return;
  Keyboard.dismiss();
  void triggerEvent(LOGIN_BTN_CLICK, { type: 'email' });
  storage.set(APP_AUTH_METHOD, 'email');
  try {
    await withSignInLoading(async () => {
      if (await checkUserStatus(email)) await handleEmailLogin({ email, password });
    });
  } catch (failure) {
    sayError(localize('email.loginFailed'));
    reportLoginError(`Email: ${email}`, failure);
  }
}
