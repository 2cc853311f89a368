/*
 * Checks where the cards of the spread come to lie, and that the draw screen holds the system's
 * back button only while it has focus. The second test runs the screen in a router with an empty
 * second route and collects the back handlers itself.
 */
import { router } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';

import { onSystemBack } from '@/platform/system-back';
import { ThemeProvider } from '@/theme/theme-provider';

import { CardDrawScreen } from './card-draw-screen';
import { cardPlace } from './card-spread';

// Jest lifts these calls above the imports, so the screen already loads with the mocks.
jest.mock('@/platform/storage');
jest.mock('@/platform/system-back');
// The router's test library replaces the animation library, so nothing that moves can be drawn.
jest.mock('./night-sky', () => ({ NightSky: () => null }));

// Card 3 is the first of two in the lower row: column 0 - 0.5 gives x -59 and tilt -4, and row 1 -
// 0.5 gives y 86.
test('five cards lie in a row of three above a row of two', () => {
  expect([0, 1, 2, 3, 4].map((index) => Object.values(cardPlace(index)))).toEqual([
    [-118, -86, -8],
    [0, -86, 0],
    [118, -86, 8],
    [-59, 86, -4],
    [59, 86, 4],
  ]);
});

test("the system's back button is consumed while the cards are in front, and only then", () => {
  const handlers = new Set<() => boolean>();
  jest.mocked(onSystemBack).mockImplementation((handler) => {
    handlers.add(handler);
    // Removing the handler here is what makes the cleanup visible to the test.
    return () => void handlers.delete(handler);
  });
  const isConsumed = () => [...handlers].some((handler) => handler());
  renderRouter({ index: CardDrawScreen, other: () => null }, { wrapper: ThemeProvider });
  expect(isConsumed()).toBe(true);
  act(() => router.push('/other' as never));
  expect(isConsumed()).toBe(false);
});
