/*
 * Checks when the form page holds on to the system's back button, and how a load that never
 * answers comes to an end. `openDraft` renders the page with a replaced sender, so each test
 * decides what the service replies. Back handlers are collected in a set instead of being
 * registered with the system, and fake timers let seconds pass at once.
 */
import 'react-native-gesture-handler/jestSetup';

import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { NO_REPLY, setSender, type Sender } from '@/core/endpoint';
import { goBack } from '@/core/navigation';
import { store } from '@/state/store';
import { ThemeProvider } from '@/theme/theme-provider';

import { CreateUgcPage } from './form-screen';

/**
 * Jest lifts the `jest.mock` calls above the imports and lets their factories use outside
 * variables only if the name begins with `mock`, so the prefix has to stay.
 */
const mockBackHandlers = new Set<() => boolean>();

jest.mock('@/core/analytics', () => ({ triggerEvent: jest.fn() }));
jest.mock('@/core/navigation', () => ({
  goBack: jest.fn(),
  // Leaves at once, so a call to `goBack` can be counted directly.
  useLeaveIfOpen: () => (leave: () => void) => leave(),
}));
jest.mock('@/platform/keyboard', () => jest.requireActual('@/platform/keyboard.web'));
jest.mock('@/platform/network');
jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');
jest.mock('@/platform/system-back', () => ({
  onSystemBack(handler: () => boolean) {
    mockBackHandlers.add(handler);
    return () => mockBackHandlers.delete(handler);
  },
}));
jest.mock('./preview', () => ({ PreviewPopup: () => null }));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => ({
  ...require('react-native-reanimated/mock'),
  css: { create: (styles: object) => styles },
}));

/**
 * Calls the handlers as a real press would. True means that one of them took the press; with none
 * registered the answer is false.
 */
const isBackHeld = () => [...mockBackHandlers].some((handler) => handler());
/**
 * The async variant also lets promises settle between timers, which the load needs.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function openDraft(sender: Sender) {
  setSender(sender, { poster: '' });
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <Provider store={store}>
        <ThemeProvider>
          <CreateUgcPage draftId="d1" />
        </ThemeProvider>
      </Provider>
    </SafeAreaInsetsContext>,
  );
  await wait(1000);
}

beforeEach(() => {
  jest.useFakeTimers();
  // Without this, calls to `goBack` from one test would count in the next.
  jest.clearAllMocks();
});

test("the system's back button does not leave a loaded form", async () => {
  await openDraft(async () => ({ ...NO_REPLY, code: 0, data: { role_name: 'Wren' } }));
  expect(screen.getByDisplayValue('Wren')).toBeTruthy();
  expect(isBackHeld()).toBe(true);
});

test('a load that hangs can be left, and ends by itself', async () => {
  // This promise never settles, so only a timer in the page can end the load.
  await openDraft(() => new Promise(() => {}));
  expect(isBackHeld()).toBe(false);
  expect(goBack).not.toHaveBeenCalled();
  await wait(30_000);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByLabelText('Name')).toBeNull();
});
