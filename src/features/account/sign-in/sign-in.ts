import type { AuthError, Session, User } from '@supabase/auth-js';

import { triggerEvent } from '@/core/analytics';
import {
  checkUserStatusApi,
  createKivoUserApi,
  getUserInfoApi,
  getUserMealApi,
  updateUserInfoApi,
} from '@/core/api/user';
import type { UserInfo } from '@/core/cached-user';
import { CODES } from '@/core/codes';
import { enterApp, openPage } from '@/core/navigation';
import { sendLoginErrorToFeishu } from '@/core/reports';
import { sessionNumber, supabase } from '@/core/session';
import { APP_CLIENT_UNIQUE_KEY, NEW_ACCOUNT, ON_BOARDING_TEST } from '@/core/storage-keys';
import { sayError } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { showAlert } from '@/platform/alert';
import { deviceModel, preferredLocales } from '@/platform/device';
import { storage } from '@/platform/storage';
import { timeZone } from '@/platform/time-zone';
import { showLoading } from '@/state/auth';
import { store } from '@/state/store';
import { updateUser } from '@/state/user';

import { deliverAnswers } from '../onboarding/onboarding-answers';

/** What the hosted sign-in answers, whichever way was taken. */
export interface SignInReply {
  data: { session: Session | null; user: User | null };
  error: AuthError | null;
}

/** One sign-in at a time: covers its screens while `action` runs and uncovers them whatever comes of it. */
export async function withSignInLoading(action: () => Promise<unknown>): Promise<void> {
  if (store.getState().auth.loading) return;
  store.dispatch(showLoading(true));
  try {
    await action();
  } finally {
    // One turn later the next screen has taken over, and the sign-in does not flash up.
    setTimeout(() => store.dispatch(showLoading(false)));
  }
}

/** This address belongs to an account that was deleted within the last seven days. */
export const showRegisterBlock = () =>
  showAlert({
    title: localize('dialog.regsiterLimit.title'),
    message: localize('dialog.regsiterLimit.label1'),
    button: localize('dialog.regsiterLimit.button1'),
  });

/**
 * Tells the operators why somebody could not sign in. Of a refusal or an exception the message alone is sent: a
 * whole reply can hold tokens.
 */
export function reportLoginError(who: string, failure: unknown) {
  const { error, message } = (failure ?? {}) as { error?: { message?: string }; message?: string };
  sendLoginErrorToFeishu(`${who} => ${JSON.stringify(error?.message ?? message ?? '')}`);
}

/** May this address sign in or register? When not, the user has been told why. */
export async function checkUserStatus(email: string): Promise<boolean> {
  if (!email) return true;
  const { code } = await checkUserStatusApi({ user_email: email });
  if (code === CODES.block_register) showRegisterBlock();
  return code !== CODES.block_register;
}

/** Rejects with the reply of the hosted sign-in when it refuses. */
export async function handleEmailLogin({ email, password }: { email: string; password: string }) {
  const reply = await supabase.signInWithPassword({ email, password });
  if (reply.error) throw reply;
  await loginCallback(reply);
}

/** Every way of signing in ends here: finds or makes the app's user and opens the app. */
export async function loginCallback({ data: { session, user } }: SignInReply): Promise<void> {
  try {
    if (!session || !user) throw new Error('No session');
    await enterAs(user);
  } catch {
    sayError(localize('login.loginFailed'));
  }
}

async function enterAs(hosted: User) {
  const began = sessionNumber();
  const { id, email = '' } = hosted;
  const provider = hosted.app_metadata.provider ?? '';
  const facts = {
    device: deviceModel,
    timezone: timeZone(),
    language: preferredLocales()[0]?.languageCode ?? 'en',
  };
  storage.set(APP_CLIENT_UNIQUE_KEY, email || id);
  // A start without a network ends at the login screen, and the answers of the onboarding may still be waiting.
  await deliverAnswers(id);

  const known = await getUserInfoApi({ email, userId: provider === 'apple' ? id : '' });
  if (known.code !== 0) throw new Error('The look-up failed');
  let record = known.data;
  if (record) {
    await updateUserInfoApi({ userId: id, ...editableFields(record), ...facts });
  } else {
    // Should a later step fail, the next try finds the account and could not tell that it is new.
    storage.set(NEW_ACCOUNT, id);
    const { code } = await createKivoUserApi({ ...hosted, ...facts });
    if (code === CODES.block_register) return showRegisterBlock();
    record = (await getUserInfoApi({ email, userId: id })).data;
  }
  if (!record?.id) throw new Error('There is no user to enter with');

  const plan = await getUserMealApi({ userId: id });
  // One of the calls may have found the session ended: then the login screen is open again, and stays.
  if (began !== sessionNumber()) return;
  store.dispatch(updateUser({ ...record, ...(plan.code === 0 && plan.data), language: facts.language }));
  void triggerEvent('login', { provider });

  if (storage.get(NEW_ACCOUNT) !== id) return enterApp();
  storage.remove(NEW_ACCOUNT);
  storage.set(ON_BOARDING_TEST, '1111');
  openPage('/boarding-options');
}

const editableFields = (record: UserInfo) => ({
  userName: record.user_name,
  userGender: record.user_gender,
  userAvatar: record.user_avatar,
  userIntro: record.user_intro,
  userPrompt: record.user_prompt,
});
