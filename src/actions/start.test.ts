/*
 * Runs the real store, signOut and startCore together, with navigation and the platform modules
 * mocked. The tests sign users in by dispatching updateUser, and the listener that startCore
 * subscribed does the rest. Both tests share one store, so the second begins with ben still signed
 * in.
 */
import { getAdConfigV2 } from '@/core/api/ads';
import { getAppConfig } from '@/core/api/config';
import { setSender } from '@/core/endpoint';
import { registerToastHost } from '@/core/toast';
import { store } from '@/state/store';
import { updateUser } from '@/state/user';

import { signOut } from './sign-out';
import { loadConfiguration, startCore } from './start';

jest.mock('@/core/navigation', () => ({ leaveToLogin: jest.fn() }));
jest.mock('@/platform/network');
jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');

const android = { rewarded: { adUnitId: 'unit', requestOptions: {} } };
const entries = [{ key: 'phone_config', value: { cost: 60 } }];
/**
 * Lets promise callbacks that are already due run first, so an unawaited loadConfiguration gets
 * through its replies.
 */
const settle = () => new Promise((done) => setImmediate(done));

beforeAll(startCore);

test.each(['data', 'config'])(
  'the next user gets the settings anew, advertisements from "%s"',
  async (field) => {
    const answers = { [getAdConfigV2.path]: { [field]: { android } }, [getAppConfig.path]: entries };
    // Must come after startCore, which installed the real request function as sender.
    setSender(async ({ url }) => ({ code: 0, msg: null, data: answers[url] }), { poster: '' });
    await loadConfiguration();
    store.dispatch(updateUser({ id: 'ann' }));
    await settle();
    signOut();
    expect(store.getState().advertise.isLoaded).toBe(false);

    store.dispatch(updateUser({ id: 'ben' }));
    await settle();
    expect(store.getState().advertise.config.android).toEqual(android);
    expect(store.getState().config.config).toEqual(entries);
  },
);

test('what was said to one person is gone for the next', () => {
  const hide = jest.fn();
  registerToastHost({ show: () => {}, hide });
  store.dispatch(updateUser({ id: 'ann' }));
  // Going from ben to ann has already hidden the toast once.
  hide.mockClear();
  store.dispatch(updateUser({ id: 'ann', messages: 3 }));
  expect(hide).not.toHaveBeenCalled();
  signOut();
  expect(hide).toHaveBeenCalledTimes(1);
});
