/*
 * Checks which popup findDuePopup picks and how the cache behind its quiet hour ages. The service
 * calls are mocked and fed by publish, while popup-checks and expiring-cache run as they are.
 * Storage and clock carry state from one call to the next, so both are set up anew before each
 * test.
 */
import { checkActivityStatus, checkAppVersion } from '@/core/api/prompts';
import { storage } from '@/platform/storage';

import { getCache, setCache } from './expiring-cache';
import { findDuePopup } from './popup-checks';

jest.mock('@/core/api/prompts');
jest.mock('@/platform/log');
// Only the version is pinned, and the other settings stay real. The table of versions below is
// written around 1.2.26.
jest.mock('@/platform/settings', () => ({
  ...jest.requireActual('@/platform/settings'),
  APP_VERSION: '1.2.26',
}));
jest.mock('@/platform/storage');

/**
 * Sets both replies at once, so a second call in the same test replaces the activity too. Without
 * an activity, show is false.
 */
function publish(version: object | null, activity: object | null = null) {
  const reply = (data: unknown) => ({ code: 0, msg: '', data: data as never });
  jest.mocked(checkAppVersion).mockResolvedValue(reply(version));
  jest.mocked(checkActivityStatus).mockResolvedValue(reply({ show: !!activity, data: activity }));
}
const due = async () => (await findDuePopup())?.id;

beforeEach(() => {
  storage.clear();
  // The fake clock also drives Date.now, which setCache and getCache use for the end of a value.
  jest.useFakeTimers();
});

// An activity is published in every case, so 'activity' means that the update was passed over, and
// 'update_version' that it goes first. The number 13 stands for a version that is not a string.
test.each([
  ['1.2.26', 'activity'],
  ['1.2.25', 'activity'],
  ['1.2', 'activity'],
  [13, 'activity'],
  ['1.2.27', 'update_version'],
  ['1.3', 'update_version'],
  ['1.2.26.1', 'update_version'],
])('with the published version %p the popup is "%s"', async (version, popup) => {
  publish({ version }, { id: 'fair' });
  expect(await due()).toBe(popup);
});

// The first call stores the quiet mark, so the second finds nothing, as no activity is published.
// A forced update skips the mark.
test('only a forced update breaks the quiet hour', async () => {
  publish({ version: '2.0' });
  expect([await due(), await due()]).toEqual(['update_version', undefined]);
  publish({ version: '2.0', is_update: true });
  expect(await due()).toBe('forced_update');
});

test.each([
  ['fair', undefined],
  ['another', 'activity'],
])('with the activity "%s" answered, the fair gives %s', async (answered, popup) => {
  storage.set('PER_ACTIVITY_DIALOG_SHOW', answered);
  publish(null, { id: 'fair' });
  expect(await due()).toBe(popup);
});

// With a lifetime of 100 the end is start + 100. At exactly that time the end is not yet less than
// now; one millisecond later it is, and both keys are removed.
test('a cached value lives to its last millisecond and leaves nothing behind', () => {
  setCache('key', { a: 1 }, 100);
  jest.advanceTimersByTime(100);
  expect(getCache('key')).toEqual({ a: 1 });
  jest.advanceTimersByTime(1);
  expect(getCache('key')).toBeNull();
  expect(storage.keys()).toEqual([]);
});

// The end 'never' parses to NaN, which is never less than now, so the value counts as alive.
// Broken JSON then throws, and getCache answers null.
test.each([
  ['"Y"', 'never', 'Y'],
  ['{broken', 'never', null],
])('the cached text %s with the end "%s" reads as %p', (value, end, read) => {
  storage.set('cache_key', value);
  storage.set('expire_time_key', end);
  expect(getCache('key')).toBe(read);
});
