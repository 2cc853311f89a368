/*
 * Runs the address check, the page messages and the user agent as plain functions, with no web
 * view drawn. The settings are replaced so that `ours.example` is the one trusted host, and the
 * address and message cases are built around that name. Device, app and analytics are replaced
 * too, which fixes the expected strings and makes the sent events countable.
 */
import Constants from 'expo-constants';

import { triggerEvent } from '@/core/analytics';
import { generateWebViewUA } from '@/platform/user-agent';

import { isTrusted, loadableAddress } from './addresses';
import { takePageMessage } from './page-messages';

jest.mock('@/core/analytics', () => ({ triggerEvent: jest.fn() }));
jest.mock('@/platform/settings', () => ({
  APP_VERSION: '1.2.26',
  settings: { trustedHosts: ['ours.example'] },
}));
jest.mock('expo-device', () => ({ osVersion: '15', modelName: 'Phone 9' }));
jest.mock('expo-constants', () => ({
  getWebViewUserAgentAsync: jest.fn(),
  expoConfig: { name: 'Kivotalk' },
}));

// As in a release.
beforeAll(() => Object.assign(globalThis, { __DEV__: false }));

test.each([
  ['https://ours.example/a?off=50%25', 'trusted'],
  ['HTTPS://Ours.Example', 'trusted'],
  ['https://ours.example.other.example/', 'foreign'],
  ['https://ours.example@other.example/', 'foreign'],
  ['https://other.example\\@ours.example/', 'foreign'],
  ['https://ours.example:8443/', 'foreign'],
  ['http://ours.example/', 'refused'],
  ['http://localhost:4100/', 'refused'],
  ['file:///data/secrets', 'refused'],
  ['javascript://ours.example/%0Aalert(1)', 'refused'],
  ['https://ours.example/%zz', 'refused'],
  ['ours.example', 'refused'],
])('%s is %s', (given, standing) => {
  const address = loadableAddress(given);
  expect(!address ? 'refused' : isTrusted(address) ? 'trusted' : 'foreign').toBe(standing);
});

// An array has keys too: `[{}]` would send an event named `0` if its kind went unchecked.
test('only the records in a report of a trusted page become events', () => {
  const report = (data: unknown) => JSON.stringify({ type: 'annual_report', data });
  for (const text of ['{', 'null', '{"data":{"a":{}}}', report(null), report('ab'), report([{}])])
    takePageMessage(text, 'https://ours.example');
  takePageMessage(report({ a: {} }), 'https://other.example');
  takePageMessage(report({ b: { page: 2 }, c: 'text', d: {} }), 'https://ours.example');
  expect(jest.mocked(triggerEvent).mock.calls).toEqual([
    ['b', { page: 2 }],
    ['d', {}],
  ]);
});

const built = (version: string) =>
  `Mozilla/5.0 (Linux; Android 15; Phone 9) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/${version} Mobile Safari/537.36`;

// The Dalvik text lends its Chrome version, 120.1, to a built agent; `null` leaves 142.0.0.0.
test.each([
  ['Mozilla/5.0 (Linux; wv) AppleWebKit/1 x', 'Mozilla/5.0 (Linux; wv) AppleWebKit/1 x'],
  ['Dalvik/2.1 Chrome/120.1', built('120.1')],
  [null, built('142.0.0.0')],
])('the user agent of a device that says %s', async (system, device) => {
  jest.mocked(Constants.getWebViewUserAgentAsync).mockResolvedValue(system);
  expect((await generateWebViewUA()).replace(/WebView\/[\d.]+/, 'WebView')).toBe(
    `${device} Kivotalk/1.2.26 Expo/unknown WebView business=chat`,
  );
});
