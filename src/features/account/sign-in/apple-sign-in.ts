/*
 * Signs in with an Apple account: the system's dialog yields an identity token, checkUserStatus
 * has to agree to the address, and supabase then turns the token into a session for loginCallback
 * to act on. An error in any of these steps ends in one report.
 */
import { triggerEvent } from '@/core/analytics';
import { LOGIN_BTN_CLICK } from '@/core/event-names';
import { supabase } from '@/core/session';
import { APP_AUTH_METHOD, ON_BOARDING_APPLE_USERNAME } from '@/core/storage-keys';
import { chooseAppleAccount } from '@/platform/apple';
import { storage } from '@/platform/storage';
import { updateName } from '@/state/boarding';
import { store } from '@/state/store';

import { checkUserStatus, withSignInLoading, loginCallback, reportLoginError } from './sign-in';

export async function handleAppleLogin(): Promise<void> {
  void triggerEvent(LOGIN_BTN_CLICK, { type: 'apple' });
  let email = '';
  try {
    const { identityToken: token, name, ...account } = await chooseAppleAccount();
    if (!token) return;
    email = account.email;
    // Apple hands over the name only at the first authorisation, so it is kept at once, before a
    // later step can fail.
    if (name) {
      store.dispatch(updateName(name));
      storage.set(ON_BOARDING_APPLE_USERNAME, name);
    }
    storage.set(APP_AUTH_METHOD, 'apple');
    await withSignInLoading(async () => {
      if (!(await checkUserStatus(email))) return;
      const reply = await supabase.signInWithIdToken({ provider: 'apple', token });
      // The reply carries its error instead of throwing it; the throw keeps loginCallback from
      // running.
      if (reply.error) throw reply;
      await loginCallback(reply);
    });
  } catch (error) {
    reportLoginError(`Apple: ${email}`, error);
  }
}
