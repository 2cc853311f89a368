import type { State } from '../state';
import { signingKey } from './sessions';
import { readSigned, sign } from './signed-text';

const AUDIENCE = 'kivotalk-test-accounts';

interface TestPerson {
  email: string;
  name: string;
}

/** Stand-ins for the accounts on somebody's phone, with some history in the app. */
export const people = [
  {
    email: 'mara.lind@example.com',
    name: 'Mara Lind',
    gender: 1,
    age: 29,
    intro: 'Night owl, baker, bad at goodbyes.',
  },
  {
    email: 'theo.brandt@example.com',
    name: 'Theo Brandt',
    gender: 2,
    age: 34,
    intro: 'Builds ships in bottles.',
  },
  {
    email: 'june.okafor@example.com',
    name: 'June Okafor',
    gender: 3,
    age: 24,
    intro: 'Always one chapter ahead.',
  },
];

/**
 * What the browser build's account picker offers: the people above and somebody new, each with an identity token as
 * the outside provider would give it, good for ten minutes.
 */
export function testAccounts(state: State, now: number) {
  const exp = Math.floor(now / 1000) + 600;
  // An account is named after its address, and the characters will use that name.
  const somebodyNew = { email: `robin.${now.toString(36)}@example.com`, name: 'Somebody new' };
  return [...people, somebodyNew].map(({ email, name }) => ({
    email,
    name,
    id_token: sign({ email, email_verified: true, name, aud: AUDIENCE, exp }, signingKey(state)),
  }));
}

export function readTestAccount(state: State, token: string, now: number): TestPerson | undefined {
  const claims = readSigned<TestPerson & { aud: string; exp: number; email_verified: boolean }>(
    token,
    signingKey(state),
  );
  return claims?.aud === AUDIENCE && claims.exp * 1000 > now && claims.email_verified ? claims : undefined;
}
