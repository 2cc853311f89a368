/*
 * Drives prepareAd through the life of an advertisement without the real library. The mocked
 * factory records each MockAd it makes, and the tests emit events on it as the library would, then
 * look at what show answers and how often load ran. Fake timers stand in for the wait for an
 * opening.
 */
import { StatusBar } from 'react-native';

import { prepareAd } from './ads';
import { settings } from './settings';

/** Behaves as the library's own: a load counts once until the advertisement has closed or failed. */
class MockAd {
  static made: MockAd[] = [];
  loaded = false;
  load = jest.fn();
  show = async () => {};
  private listener?: (event: object) => void;
  addAdEventsListener = (listener: (event: object) => void) => (this.listener = listener);
  removeAllListeners = () => (this.listener = undefined);
  emit(...types: string[]) {
    for (const type of types) {
      // Set before the listener hears of it, so a handler already sees the new state. "opened" and
      // "earned" leave it as it was.
      if (['loaded', 'closed', 'error'].includes(type)) this.loaded = type === 'loaded';
      this.listener?.({ type });
    }
  }
}

// Jest lifts this call above the imports, so MockAd may be named only inside functions that run
// later, once the class exists.
jest.mock('react-native-google-mobile-ads', () => ({
  __esModule: true,
  default: () => ({ initialize: async () => {} }),
  AdEventType: { OPENED: 'opened', CLOSED: 'closed', ERROR: 'error' },
  RewardedAdEventType: { EARNED_REWARD: 'earned' },
  RewardedAd: { createForAdRequest: () => MockAd.made[MockAd.made.push(new MockAd()) - 1] },
}));
jest.useFakeTimers();

function prepare(admobAppId = 'app') {
  settings.admobAppId = admobAppId;
  // Emptied so that the first entry belongs to this call; without an app id it stays empty and
  // `video` is undefined.
  MockAd.made = [];
  const onEarned = jest.fn();
  return { ad: prepareAd('rewarded', { adUnitId: 'unit' }, { onEarned }), video: MockAd.made[0]!, onEarned };
}

test('without an app id none is asked for', async () => {
  const { ad, video } = prepare('');
  expect([await ad.show(), video]).toEqual([false, undefined]);
});

test('with none loaded, a wish to watch asks for a new one', async () => {
  const { ad, video } = prepare();
  video.emit('error');
  expect(await ad.show()).toBe(false);
  // Once by prepareAd and once by show; the error itself starts no load.
  expect(video.load).toHaveBeenCalledTimes(2);
});

test('one that plays hides the status bar and keeps its reward, also when its screen goes', async () => {
  const setHidden = jest.spyOn(StatusBar, 'setHidden').mockImplementation();
  const { ad, video, onEarned } = prepare();
  video.emit('loaded');
  const shown = ad.show();
  video.emit('opened');
  // Far beyond the 5 seconds allowed for opening: had "opened" not cleared that timer, show would
  // answer false here.
  jest.advanceTimersByTime(60_000);
  ad.dispose();
  video.emit('earned', 'closed');
  expect([await shown, onEarned.mock.calls.length]).toEqual([true, 1]);
  expect(setHidden.mock.calls).toEqual([[true], [false]]);
});

test('one that never opens is given up and replaced', async () => {
  const { ad, video } = prepare();
  video.emit('loaded');
  const shown = ad.show();
  jest.advanceTimersByTime(5000);
  expect(await shown).toBe(false);
  expect(MockAd.made[1]?.load).toHaveBeenCalled();
});
