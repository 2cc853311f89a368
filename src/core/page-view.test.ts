/*
 * Checks what `reportPageView` sends off, stores and reports, with analytics mocked and a sender
 * that records calls in `sent` and answers with `code`. Storage, `sent` and `code` start afresh
 * for each test, but the set of users already tried lives in the module and does not. Each test
 * therefore needs a user id that no other test has reported.
 */
import { APP_VERSION } from '@/platform/settings';
import { storage } from '@/platform/storage';

import { triggerEvent } from './analytics';
import { cacheKivoUser } from './cached-user';
import { setSender, type ApiRequest } from './endpoint';
import { getCurrentPageUrl, getRefererPageUrl } from './page-path';
import { reportPageView } from './page-view';

jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');
jest.mock('./analytics', () => ({ triggerEvent: jest.fn() }));

let sent: ApiRequest[];
let code: number;
/**
 * The version report is started without being awaited. `setImmediate` lets the pending promise
 * steps finish before a test looks.
 */
const settle = () => new Promise((done) => setImmediate(done));

beforeEach(() => {
  storage.clear();
  sent = [];
  code = 0;
  setSender(
    async (call) => {
      sent.push(call);
      return { code, msg: null, data: null };
    },
    { poster: '' },
  );
});

test('a page tells its name, then where it stands and who sees it', () => {
  // No user is cached yet: the event carries an empty `userId` and no version is reported.
  reportPageView('AppIndex', '/');
  cacheKivoUser({ id: 'eve' });
  reportPageView('AppRole', '/role/7');
  expect(jest.mocked(triggerEvent).mock.calls).toEqual([
    ['AppIndex'],
    ['app_page_view', { page: 'AppIndex', pathname: '/', userId: '' }],
    ['AppRole'],
    ['app_page_view', { page: 'AppRole', pathname: '/role/7', userId: 'eve' }],
  ]);
  expect([getRefererPageUrl(), getCurrentPageUrl()]).toEqual(['/', '/role/7']);
});

test('each user reports the app version once; marks of others stay', async () => {
  cacheKivoUser({ id: '1' });
  storage.set('1_CURRENT_APP_VERSION_KEY_1.0.0', 'Y');
  // Begins with "11_", not "1_", so clearing the old marks of user 1 must pass it by.
  storage.set('11_CURRENT_APP_VERSION_KEY_1.0.0', 'Y');
  reportPageView('A', '/a');
  // The first view has already put user 1 in the tried set, before its call was answered, so this
  // one sends nothing.
  reportPageView('B', '/b');
  await settle();
  expect(sent.map(({ data }) => data)).toEqual([{ userId: '1', currentAppVersion: APP_VERSION }]);
  const marks = storage.keys().filter((key) => key.includes('APP_VERSION'));
  // "1" sorts before "_", which puts user 11 first.
  expect(marks.sort()).toEqual([
    '11_CURRENT_APP_VERSION_KEY_1.0.0',
    `1_CURRENT_APP_VERSION_KEY_${APP_VERSION}`,
  ]);
});

test('a failed report is no report', async () => {
  cacheKivoUser({ id: '2' });
  // Any code but 0 leaves the mark unset.
  code = -1;
  reportPageView('A', '/a');
  await settle();
  expect(storage.get(`2_CURRENT_APP_VERSION_KEY_${APP_VERSION}`)).toBeNull();
});
