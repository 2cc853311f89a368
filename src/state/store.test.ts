/*
 * Checks the store as a whole: what a reset or a change of user clears, and what the device gives
 * back at the next start. Most tests build their own store; the one about the next start uses
 * `running`, the only store that `saveStore` writes.
 */
import { APP_LANGUAGE, APP_THEME } from '@/core/storage-keys';
import { setLocale } from '@/i18n/translator';
import { storage } from '@/platform/storage';

import { updateAppLanguage } from './language';
import { updateRoleInfo } from './role';
import { createStore, resetStore, saveStore, store as running } from './store';
import { updateAppTheme } from './theme';
import { updateUser } from './user';

jest.mock('@/platform/storage');

const DAY = 86_400_000;
const ann = { id: 'ann', messages: 10 };

test('a reset empties every slice, but neither language nor theme', () => {
  const store = createStore();
  store.dispatch(updateUser(ann));
  store.dispatch(updateRoleInfo({ id: 'luna' }));
  store.dispatch(updateAppTheme('dark'));
  // The language slice asks the translator for its first value, so without this call the reset
  // would bring back the earlier locale.
  setLocale('de');
  store.dispatch(updateAppLanguage('de'));
  store.dispatch(resetStore());
  expect(store.getState().user.user).toBeNull();
  expect(store.getState().role.roleInfo).toBeNull();
  expect(store.getState().theme.appTheme).toBe('dark');
  expect(store.getState().language.appLanguage).toBe('de');
  expect([storage.get(APP_THEME), storage.get(APP_LANGUAGE)]).toEqual(['dark', 'de']);
});

test("another person finds nothing of the first one's", () => {
  const store = createStore();
  store.dispatch(updateUser(ann));
  store.dispatch(updateRoleInfo({ id: 'luna' }));
  store.dispatch(updateUser({ ...ann, messages: 9 }));
  expect(store.getState().role.roleInfo).toEqual({ id: 'luna' });
  // The other id empties the slices, and the same action then fills in ben.
  store.dispatch(updateUser({ id: 'ben' }));
  expect(store.getState().role.roleInfo).toBeNull();
  expect(store.getState().user.user).toEqual({ id: 'ben' });
});

// The limit is three days. The minute of slack in the first row covers the time the test itself
// takes.
test.each([
  [3 * DAY - 60_000, true],
  [3 * DAY + 1000, false],
])('%i ms after registering a person is new: %s', (since, isNew) => {
  const store = createStore();
  store.dispatch(updateUser({ ...ann, register_at: new Date(Date.now() - since).toISOString() }));
  expect(store.getState().user.showPayDialog).toBe(isNew);
});

test('user and character are there at the next start; a record without an id changes nothing', () => {
  // The count comes in as text and must be the number 12 after the restart.
  running.dispatch(updateUser({ id: 'cleo', messages: '12' as never }));
  running.dispatch(updateUser({ id: '' }));
  running.dispatch(updateRoleInfo({ id: 'luna' }));
  // Writes at once what the timer would write up to a second later.
  saveStore();
  const { user, role } = createStore().getState();
  expect(user.user).toEqual({ id: 'cleo', messages: 12 });
  expect(role.roleInfo).toEqual({ id: 'luna' });
});

// From text that is no JSON, through JSON of the wrong kind, to the right outer shape with wrong
// values inside.
test.each([
  '{',
  'null',
  '[]',
  '7',
  '{"role":7,"chat":"old"}',
  '{"chat":{"chatLists":[null,7]}}',
  '{"role":{"roleInfo":"x"},"chat":{"roleId":5}}',
])('a broken entry on the device opens as an empty store: %s', (entry) => {
  storage.set('root', entry);
  const { role, chat } = createStore().getState();
  // Removed before the comparison, so that the second store opens without an entry.
  storage.remove('root');
  expect(role.roleInfo).toBeNull();
  expect(chat).toEqual(createStore().getState().chat);
});
