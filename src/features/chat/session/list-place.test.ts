/*
 * Plays a list whose rows get their height only after onDrawn, and checks with fake timers when
 * ListPlace scrolls it and when it must not.
 */
import type { ScrollView } from 'react-native';

import { ListPlace } from './list-place';

jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');

/** As on Android: a command finds the rows that are mounted, and they are mounted after it. */
function deviceList() {
  const device = { end: 0, offset: 0 };
  const place = new ListPlace({ reachedTop() {}, hasRoom() {} });
  place.attach({ scrollToEnd: () => void (device.offset = device.end) } as unknown as ScrollView);
  const addRows = () => {
    place.onDrawn();
    device.end += 100;
  };
  return { device, place, addRows };
}

beforeEach(() => jest.useFakeTimers());

test('rows that are mounted late are in view one frame later', () => {
  const { device, addRows } = deviceList();
  addRows();
  // The scroll made inside onDrawn still finds the end at 0; the deferred one runs after it grew
  // to 100.
  jest.advanceTimersByTime(20);
  expect(device.offset).toBe(100);
});

test('nothing moves the list under a thumb', () => {
  const { device, place, addRows } = deviceList();
  addRows();
  // The first deferred scroll still waits here. Moves check the drag when they run, not when they
  // are planned.
  place.onScrollBeginDrag();
  place.scrollToEnd(167);
  addRows();
  jest.runAllTimers();
  expect(device.offset).toBe(0);
});
