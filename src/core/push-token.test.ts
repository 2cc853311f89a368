/*
 * Follows a push token from the permission answer to the call that registers it, with device,
 * settings page and push service mocked. The sender collects the data of each call in `sent`. The
 * plain function and its V2 share one path and differ only in what a denied permission sets off.
 */
import { openAppSettings } from '@/platform/app-settings';
import * as device from '@/platform/device';
import { notificationPermission } from '@/platform/push';
import { settings } from '@/platform/settings';

import { setSender } from './endpoint';
import { addTokenForPushNotification, addTokenForPushNotificationV2 } from './push-token';

// `__esModule` makes the `* as device` import this very object, so a property replaced on it is
// also what the tested code reads.
jest.mock('@/platform/device', () => ({ __esModule: true, isPhysicalDevice: true }));
jest.mock('@/platform/app-settings', () => ({ openAppSettings: jest.fn() }));
jest.mock('@/platform/push', () => ({ notificationPermission: jest.fn(), pushToken: async () => 'token' }));

const permission = jest.mocked(notificationPermission);
let sent: unknown[];

beforeEach(() => {
  jest.clearAllMocks();
  // Without a project id the registration returns before it asks for permission.
  jest.replaceProperty(settings, 'pushProjectId', 'project');
  sent = [];
  // `push` returns the new length, which merely serves as the answer's `data`.
  const sender = async ({ data }: { data?: unknown }) => ({ code: 0, msg: '', data: sent.push(data) });
  setSender(sender, { poster: '' });
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['granted', 1, 0],
  ['denied', 0, 1],
  ['undetermined', 0, 0],
] as const)(
  '%s: %i token, and %i times the settings, where the user had pressed',
  async (answer, tokens, opened) => {
    permission.mockResolvedValue(answer);
    await addTokenForPushNotification('7');
    // Checked between the two calls: a refusal opens the settings only through V2.
    expect(openAppSettings).not.toHaveBeenCalled();
    await addTokenForPushNotificationV2('7');
    // Both functions register, so "granted" gives 2 × 1 equal entries and the other answers none.
    expect(sent).toEqual(Array(2 * tokens).fill({ userId: '7', token: 'token' }));
    expect(openAppSettings).toHaveBeenCalledTimes(opened);
  },
);

test('an emulator is asked nothing; a failure stays quiet', async () => {
  const emulator = jest.replaceProperty(device, 'isPhysicalDevice', false);
  await addTokenForPushNotificationV2('7');
  expect(permission).not.toHaveBeenCalled();

  // Back to a physical device, or the next call would return early and never meet the rejected
  // permission.
  emulator.restore();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  permission.mockRejectedValue(new Error('no push service'));
  await addTokenForPushNotification('7');
  expect(sent).toEqual([]);
});
