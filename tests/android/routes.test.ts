/**
 * @jest-environment ./service/testing/test-environment.js
 * @jest-environment-options {"customExportConditions": ["require", "react-native"]}
 */
import { getUserChatListApi } from '@/core/api/chat';

import { filled } from '../support/routes';
import { ANN, PATHS, plainWords, prepareScreen } from '../support/screens';
import { doorOf, launchService, SEEN, signIn, type Door } from '../support/service';
import * as phone from './phone';

let service: Awaited<ReturnType<typeof launchService>>;
let door: Door;
let people = 0;

// Longer than the 30 seconds that a single wait in `phone` may take, so that its message about
// what was on the screen comes first.
jest.setTimeout(120_000);

// With an empty transform cache this compiles the whole app.
beforeAll(async () => {
  // The service starts first, because the app reads its address while it loads.
  service = await launchService();
  door = doorOf(service.address);
  phone.install(service.address);
}, 30 * 60_000);

afterAll(() => {
  phone.uninstall();
  // `service` is undefined if the launch failed.
  return service?.stop();
});

// Whatever the test looked for: no warning, no error, and no string outside a text element.
afterEach(async () => {
  // Closing also empties the list of faults, so that none is counted against the next test.
  expect(await phone.close()).toEqual([]);
});

/** Leaves the device as a start of the app would find it, with these texts stored. */
function restartWith(texts: Record<string, string>) {
  // Required here and not at the top, so that these modules load after `phone.install`.
  const { storage } = require('@/platform/storage') as typeof import('@/platform/storage');
  const { secrets } = require('@/platform/secrets') as typeof import('@/platform/secrets');
  const { resetStore, store } = require('@/state/store') as typeof import('@/state/store');
  const { updateUser } = require('@/state/user') as typeof import('@/state/user');
  store.dispatch(resetStore());
  storage.clear();
  secrets.clear();
  // The session belongs with the secrets, every other text in the plain storage.
  for (const [key, text] of Object.entries(texts)) (key === 'SUPABASE_STORAGE_KEY' ? secrets : storage).set(key, text);
  // The modules stay loaded between tests, so the store has to be given the user as well.
  if (texts.kivotalk_user_infos) store.dispatch(updateUser(JSON.parse(texts.kivotalk_user_infos)));
}

async function signedIn(fields = {}) {
  const person = await signIn(service.address, `ann${++people}@example.com`, fields);
  restartWith(person.onDevice);
  return person;
}

test.each(PATHS)('%s shows its content', async (path) => {
  const { address, presses, shows } = await prepareScreen(path, door, await signedIn(ANN));
  await phone.open(address);
  for (const name of presses) await phone.press(name);
  await phone.see(shows);
});

// `list.length && <Rows />` does harm only while the list is empty.
test.each(PATHS)('%s opens without parameters, for somebody who has nothing yet', async (path) => {
  await signedIn();
  await phone.open(filled(path, await door('sample')));
});

test('signs in, opens a character, sends a message and sees the reply', async () => {
  const { id: userId, email, password, ask } = await signedIn(ANN);
  await door('seed', { kind: 'personas', userId });
  // The account and its characters stay in the service, but the device loses the session, so the
  // app begins with the sign-in.
  restartWith(SEEN);
  await phone.open('/');

  await phone.press('Continue With Email');
  await phone.type('Enter your email', email);
  await phone.type('Enter your password', password);
  await phone.press('Log in');
  await phone.press('Juno Park');
  await phone.press('Start to Chat');
  await phone.type('Enter your message', 'One coffee, please.');
  await phone.press('Send');
  await phone.see('One coffee, please.');
  await phone.see('99 hearts');
  // The reply's wording is asked of the service, so the test need not know it beforehand.
  const [chat] = await ask(getUserChatListApi, { userId, userTimeZone: 'UTC' });
  await phone.see(plainWords(chat!.last_message));
});
