/*
 * Runs three onboarding screens in a router stack and checks on which of them the system's back
 * button is held. The mocked onSystemBack collects the handlers in a set, which the screens fill
 * and empty as they gain and lose focus.
 */
import 'react-native-gesture-handler/jestSetup';

import { Stack } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';
import { Provider } from 'react-redux';

import { goBack, openPage } from '@/core/navigation';
import { store } from '@/state/store';
import { ThemeProvider } from '@/theme/theme-provider';

import { EnableNotify } from './enable-notify';
import { OnboardingOptionsScreen } from './onboarding-options-screen';
import { Tochat } from './tochat';

/**
 * Jest lifts its mock factories above the imports and lets them use outside variables only if the
 * name starts with "mock".
 */
const mockHandlers = new Set<() => boolean>();

jest.mock('@/platform/system-back', () => ({
  onSystemBack: (handler: () => boolean) => {
    mockHandlers.add(handler);
    // The focus effect calls this when a screen loses focus. Without it, the handler of the
    // questions would still count on the start screen.
    return () => mockHandlers.delete(handler);
  },
}));
jest.mock('@/core/analytics', () => ({ triggerEvent: jest.fn() }));
// Empty will do: the token is only asked for on a press, and the test presses nothing.
jest.mock('@/core/push-token', () => ({}));
jest.mock('@/platform/storage');
jest.mock('@/ui/form/square-picker', () => ({ SquarePicker: () => null }));
jest.mock('./portrait-fan', () => ({ PortraitFan: () => null }));

/**
 * One handler that returns true is enough; an empty set gives false.
 */
const isBackHeld = () => [...mockHandlers].some((handler) => handler());

// A browser has no such button, so no journey can press it.
test("the system's back button leads from the start screen to the questions, and nowhere else", () => {
  renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <ThemeProvider>
            <Stack />
          </ThemeProvider>
        </Provider>
      ),
      'boarding-options': OnboardingOptionsScreen,
      'boarding-tochat': Tochat,
      'boarding-notify': EnableNotify,
    },
    { initialUrl: '/boarding-options' },
  );
  expect(isBackHeld()).toBe(true);
  act(() => openPage('/boarding-tochat'));
  // The questions stay mounted below the start screen, so this shows that the hold follows focus
  // and not mounting.
  expect(isBackHeld()).toBe(false);
  act(goBack);
  expect(isBackHeld()).toBe(true);
  act(() => openPage('/boarding-tochat'));
  act(() => openPage('/boarding-notify'));
  expect(isBackHeld()).toBe(true);
});
