import { randomBytes, randomUUID, scryptSync, timingSafeEqual } from 'node:crypto';

import { table, type State } from '../state';

export type Provider = 'email' | 'google' | 'apple';

/** What the hosted sign-in knows of somebody. The app's own record of the user has the same id. */
export interface Account {
  id: string;
  email: string;
  provider: Provider;
  /** Empty until the address proved to be theirs. */
  confirmed_at: string;
  created_at: string;
  last_sign_in_at: string;
  /** Salt and hash. */
  password?: string;
  /** The mailed code: one use, few tries, a few minutes. */
  code?: { text: string; until: number; tries: number };
}

export const accounts = table<Account>('accounts');

/** Addresses are compared without regard to case. */
export const sameAddress = (email: string) => email.trim().toLowerCase();

export const accountOf = (state: State, email: string) =>
  [...accounts(state).values()].find((account) => account.email === sameAddress(email));

export function addAccount(state: State, email: string, provider: Provider, now: number): Account {
  const account: Account = {
    id: randomUUID(),
    email: sameAddress(email),
    provider,
    confirmed_at: '',
    created_at: new Date(now).toISOString(),
    last_sign_in_at: '',
  };
  accounts(state).set(account.id, account);
  return account;
}

const hash = (password: string, salt: string) => scryptSync(password, salt, 32, { N: 2 ** 13 });

export function setPassword(account: Account, password: string) {
  const salt = randomBytes(16).toString('base64url');
  account.password = `${salt}.${hash(password, salt).toString('base64url')}`;
}

export function isPassword(account: Account, password: string): boolean {
  const [salt, kept] = (account.password ?? '').split('.');
  return !!salt && !!kept && timingSafeEqual(hash(password, salt), Buffer.from(kept, 'base64url'));
}

/** The account in the form of the hosted sign-in. */
export const accountReply = (account: Account) => ({
  id: account.id,
  aud: 'authenticated',
  role: 'authenticated',
  email: account.email,
  email_confirmed_at: account.confirmed_at || undefined,
  last_sign_in_at: account.last_sign_in_at,
  app_metadata: { provider: account.provider, providers: [account.provider] },
  user_metadata: {},
  created_at: account.created_at,
});
