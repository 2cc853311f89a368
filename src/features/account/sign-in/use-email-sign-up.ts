import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { getUserByEmailApi } from '@/core/api/user';
import { CODES } from '@/core/codes';
import { supabase } from '@/core/session';
import { showToast } from '@/core/toast';
import type { Namespace } from '@/i18n/texts';
import { localize } from '@/i18n/translator';
import { useBusy } from '@/ui/use-busy';

import { withSignInLoading, loginCallback, showRegisterBlock, type SignInReply } from './sign-in';

const NEXT_CODE_AFTER = 60;

interface SignUpForm {
  email: string;
  code: string;
  password: string;
  confirmation: string;
}

type Message = Exclude<keyof Namespace<'email'>, 'email' | 'password'>;

const say = (message: Message, type: 'error' | 'success' = 'error') =>
  showToast({ type, text1: localize(`email.${message}`) });

/** Mails a code that proves the address. Tells whether it went out; when not, the user has been told why. */
async function mailCode(email: string): Promise<boolean> {
  const { code, data } = await getUserByEmailApi({ email });
  if (code === CODES.block_register) showRegisterBlock();
  else if (code === 403) say('registerFailed');
  else if (data) say('toast1');
  else {
    const { error } = await supabase.signInWithOtp({ email, options: { shouldCreateUser: true } });
    if (error) say('sendOtpError');
    else say('sendOtpSuccess', 'success');
    return !error;
  }
  return false;
}

const firstFault = ({ email, code, password, confirmation }: SignUpForm): Message | undefined => {
  if (!email.trim()) return 'toast3';
  if (!code.trim()) return 'toast2';
  if (!password.trim() || !confirmation.trim()) return 'toast6';
  if (password !== confirmation) return 'toast5';
};

/** Signing up: a code by mail, then a password. */
export function useEmailSignUp() {
  const [sending, run] = useBusy();
  const [secondsLeft, setSecondsLeft] = useState(0);
  /** The code was right and is used up: when a later step fails, the next press goes on from here. */
  const accepted = useRef<SignInReply>(undefined);

  useEffect(() => {
    if (!secondsLeft) return;
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  const sendCode = (typed: string) => {
    const email = typed.trim();
    if (secondsLeft) return;
    if (!email) return say('toast3');
    Keyboard.dismiss();
    run(async () => {
      if (await mailCode(email)) setSecondsLeft(NEXT_CODE_AFTER);
    });
  };

  /** With another address or another sign-in an accepted code means nothing any more. */
  const forgetCode = () => {
    accepted.current = undefined;
  };

  const register = async ({ email, code, password }: SignUpForm) => {
    const reply =
      accepted.current ??
      (await supabase.verifyOtp({ email: email.trim(), token: code.trim(), type: 'email' }));
    // Without a session of its own the password would go to whoever was signed in here before.
    if (reply.data.session) {
      accepted.current = reply;
      const { error } = await supabase.updateUser({ password });
      // The service refuses to set the password that an earlier try has set.
      if (error && error.code !== 'same_password') return say('registerFailed');
    }
    await loginCallback(reply);
  };

  const signUp = async (form: SignUpForm) => {
    const fault = firstFault(form);
    if (fault) return say(fault);
    Keyboard.dismiss();
    await withSignInLoading(() => register(form)).catch(() => say('registerFailed'));
  };

  return { sending, secondsLeft, sendCode, signUp, forgetCode };
}
