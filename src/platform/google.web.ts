/*
 * Lets a tester pick an account from a list that the local service supplies, in the shape the
 * device's sign-in gives. A missing setting or a failed request throws, while leaving the dialog
 * gives null.
 */
import type { GoogleAccount } from './google';
import { settings } from './settings';
import { showStandIn } from './stand-in-dialog';

interface TestAccount {
  email: string;
  name: string;
  id_token: string;
}

/** For development and tests: the people whom the local service offers stand in for the device's accounts. */
export async function chooseGoogleAccount(): Promise<GoogleAccount | null> {
  if (!settings.testAccounts) throw new Error('This browser build has no test accounts');
  const reply = await fetch(`${settings.apiHost}/test-accounts`);
  if (!reply.ok) throw new Error(`No test accounts: HTTP status ${reply.status}`);
  const accounts = (await reply.json()) as TestAccount[];
  const chosen = await showStandIn({
    title: 'Choose an account',
    message: 'These people live in the local service.',
    choices: accounts.map(({ name, email }) => ({ title: name, detail: email })),
    button: 'Cancel',
  });
  // Compared with undefined because the choice is an index: 0, the first person, is falsy yet
  // valid.
  const account = chosen === undefined ? undefined : accounts[chosen];
  return account ? { email: account.email, idToken: account.id_token } : null;
}
