/*
 * Signs in with a Google account: the picker gives an ID token, and supabase takes it in exchange
 * for a session. The email is kept only to name the account in failure reports.
 */
import { triggerEvent } from '@/core/analytics';
import { LOGIN_BTN_CLICK } from '@/core/event-names';
import { supabase } from '@/core/session';
import { APP_AUTH_METHOD } from '@/core/storage-keys';
import { chooseGoogleAccount } from '@/platform/google';
import { storage } from '@/platform/storage';

import { withSignInLoading, loginCallback, reportLoginError } from './sign-in';

/** Backing out of the account picker and a picker that fails both leave the screen as it was. */
export async function handleGoogleLogin(): Promise<void> {
  void triggerEvent(LOGIN_BTN_CLICK, { type: 'google' });
  let email = '';
  try {
    const account = await chooseGoogleAccount();
    storage.set(APP_AUTH_METHOD, 'google');
    const token = account?.idToken;
    // Without a token there is nothing to exchange; a picker that returns no account ends here
    // too.
    if (!token) return;
    email = account.email;
    await withSignInLoading(async () => {
      const reply = await supabase.signInWithIdToken({ provider: 'google', token });
      if (reply.error) reportLoginError(`Google:  ${email}`, reply);
      await loginCallback(reply);
    });
  } catch (error) {
    reportLoginError(`Google: ${email}`, error);
  }
}
