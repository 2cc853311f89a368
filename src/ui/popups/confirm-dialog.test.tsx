/*
 * Tests `ConfirmDialog` through its rendered button, with fake timers and a payment that takes two
 * seconds. The cases cover repeated presses, the stored tick, closing during the press delay, and
 * the text of the price tag. Each one renders `question`, then moves time on with `pass`.
 */
import 'react-native-gesture-handler/jestSetup';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { storage } from '@/platform/storage';
import { ThemeProvider } from '@/theme/theme-provider';

import { freeQuota, type Price } from '../price-tag';
import { ConfirmDialog } from './confirm-dialog';

jest.mock('@/platform/storage');
// Jest hoists these calls above the imports, so the factories load their replacements with
// `require`.
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'));

const pay = jest.fn(() => new Promise((paid) => setTimeout(paid, 2000)));
const question = (visible: boolean, price?: Price) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <ThemeProvider>
      <ConfirmDialog
        visible={visible}
        title="A locked post"
        button="Unlock"
        price={price}
        dontShowAgain={{ label: 'Never ask', storageKey: 'skip' }}
        onConfirm={pay}
        onClose={() => {}}
      >
        Are you sure?
      </ConfirmDialog>
    </ThemeProvider>
  </SafeAreaInsetsContext>
);
const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * The async variant also lets promise callbacks run between timers, and `act` applies the
 * resulting state updates.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  // Clears the recorded calls but keeps the implementation of `pay`.
  jest.clearAllMocks();
  jest.useFakeTimers();
  // A "Y" left by an earlier test would break the checks for null.
  storage.clear();
});

// The presses fall at 0, 100 and 2300 ms. A payment begun after the 500 ms delay ends near 2500,
// while a delay begun at 2300 would end at 2800, when the button is no longer busy.
test('presses before and during the payment pay once, and the tick is stored', async () => {
  render(question(true));
  // The last press comes just before the reply: its delay would end after it.
  for (const pause of [100, 2200, 5000]) {
    press('Unlock');
    await pass(pause);
  }
  expect(pay).toHaveBeenCalledTimes(1);
  expect(storage.get('skip')).toBe('Y');
});

test('without the tick nothing is stored', async () => {
  render(question(true));
  // The tick is on at first, so this press removes it.
  press('Never ask');
  press('Unlock');
  await pass(5000);
  expect(pay).toHaveBeenCalledTimes(1);
  expect(storage.get('skip')).toBeNull();
});

test('closing right after the press neither pays nor stores the tick', async () => {
  render(question(true));
  press('Unlock');
  // 300 ms is still inside the 500 ms delay, so hiding the dialog comes before the confirmation.
  await pass(300);
  screen.rerender(question(false));
  await pass(5000);
  expect(pay).not.toHaveBeenCalled();
  expect(storage.get('skip')).toBeNull();
});

// Remaining free uses take precedence over cost and discount; with none left the cost shows,
// followed by the discount if there is one.
test.each([
  [2, true, 'Free(2/3)'],
  [0, false, '16'],
  [0, true, '16-20%'],
])('%i free uses left, discount %s: the tag reads %s', (left, isDiscounted, shown) => {
  render(question(true, { cost: 16, free: freeQuota('Free', left, 3), isDiscounted }));
  expect(screen.getByTestId('price')).toHaveTextContent(shown);
});
