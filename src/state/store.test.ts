import { APP_LANGUAGE, APP_THEME } from '@/core/storage-keys';
import { storage } from '@/platform/storage';

import { updateAppLanguage } from './language';
import { updateRoleInfo } from './role';
import { createStore, resetStore } from './store';
import { updateAppTheme } from './theme';
import { updateUser } from './user';

jest.mock('@/platform/storage');

const ann = { id: 'ann', messages: 10 };

test('a reset empties every slice, but neither language nor theme', () => {
  const store = createStore();
  store.dispatch(updateUser(ann));
  store.dispatch(updateRoleInfo({ id: 'luna' }));
  store.dispatch(updateAppTheme('dark'));
  store.dispatch(updateAppLanguage('de'));
  store.dispatch(resetStore());
  expect(store.getState().user.user).toBeNull();
  expect(store.getState().role.roleInfo).toBeNull();
  expect(store.getState().theme.appTheme).toBe('dark');
  expect([storage.get(APP_THEME), storage.get(APP_LANGUAGE)]).toEqual(['dark', 'de']);
});

test("another person finds nothing of the first one's", () => {
  const store = createStore();
  store.dispatch(updateUser(ann));
  store.dispatch(updateRoleInfo({ id: 'luna' }));
  store.dispatch(updateUser({ ...ann, messages: 9 }));
  expect(store.getState().role.roleInfo).toEqual({ id: 'luna' });
  store.dispatch(updateUser({ id: 'ben' }));
  expect(store.getState().role.roleInfo).toBeNull();
  expect(store.getState().user.user).toEqual({ id: 'ben' });
});

test.each([
  '{',
  'null',
  '[]',
  '7',
  '{"role":7,"chat":"old"}',
  '{"role":{"roleInfo":"x"},"chat":{"roleId":5}}',
])('a broken entry on the device opens as an empty store: %s', (entry) => {
  storage.set('root', entry);
  const { role, chat } = createStore().getState();
  storage.remove('root');
  expect(role.roleInfo).toBeNull();
  expect(chat).toEqual(createStore().getState().chat);
});
