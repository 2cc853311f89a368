/*
 * Draws small widgets in a test renderer and checks what a tap, a passing moment or a failing
 * answer does to them. `draw` puts the toast host beside the widget, so a toast raised through
 * `showToast` has somewhere to appear. The clock is faked before each test, so time moves when
 * `pass` moves it, and the promises of an action settle there as well.
 */
import 'react-native-gesture-handler/jestSetup';

import { act, fireEvent, render, renderHook, screen, within } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import type { ReactElement, ReactNode } from 'react';
import { Modal } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { goBack } from '@/core/navigation';
import { showToast } from '@/core/toast';
import { ThemeProvider } from '@/theme/theme-provider';

import { Button } from './button';
import { Navigation } from './navigation-bar';
import { FocusedPopup } from './popups/focused-popup';
import { Overlay } from './popups/overlay';
import { tabOffset } from './tab-list';
import { Font } from './text/font';
import { FADE_OUT } from './toast/shown-toast';
import { ToastHost } from './toast/toast-host';
import { useCopy } from './use-copy';

jest.mock('@/platform/storage');
jest.mock('@/core/navigation', () => ({ goBack: jest.fn() }));
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'));

const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <ThemeProvider>
      <ToastHost />
      {children}
    </ThemeProvider>
  </SafeAreaInsetsContext>
);
const draw = (widget: ReactElement) => render(widget, { wrapper });
/**
 * The asynchronous form lets promises settle between timers, and `act` applies the renders that
 * follow. `pass(0)` therefore waits for answers without moving the clock.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});

test('a button is off from the press until its action has ended', async () => {
  const pay = jest.fn(() => new Promise((paid) => setTimeout(paid, 5000)));
  draw(<Button title="Pay" onPress={pay} />);
  fireEvent.press(screen.getByText('Pay'));
  await pass(4000);
  // The action takes 5000 ms, so this press at 4000 ms must be lost and the one at 5000 ms must
  // count.
  fireEvent.press(screen.getByText('Pay'));
  expect(pay).toHaveBeenCalledTimes(1);
  await pass(1000);
  fireEvent.press(screen.getByText('Pay'));
  expect(pay).toHaveBeenCalledTimes(2);
});

test('a double tap pays once, also when the reply comes between the taps', async () => {
  const pay = jest.fn(() => new Promise((paid) => setTimeout(paid, 50)));
  draw(<Button title="Pay" onPress={pay} />);
  // Presses fall at 0, 200 and 400 ms, while the reply comes at 50 ms. The one at 200 ms is lost
  // though the action has ended; the one at 400 ms counts, so a lost press must not start the wait
  // anew.
  for (const pause of [200, 200]) {
    fireEvent.press(screen.getByText('Pay'));
    await pass(pause);
  }
  expect(pay).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Pay'));
  expect(pay).toHaveBeenCalledTimes(2);
});

// Going back needs a missing `onBack` or an answer of `true`; an empty answer and a rejection both
// keep the person here. Where it does go back, the second tap adds nothing.
test.each([
  ['nobody to ask', undefined, 1],
  ['a yes', async () => true, 1],
  ['a no', async () => false, 0],
  ['no answer', async () => {}, 0],
  ['a failure', () => Promise.reject(new Error('x')), 0],
])('the back arrow, tapped twice, with %s', async (_, onBack, times) => {
  draw(<Navigation onBack={onBack} />);
  fireEvent.press(screen.getByLabelText('Back'));
  fireEvent.press(screen.getByLabelText('Back'));
  await pass(0);
  expect(goBack).toHaveBeenCalledTimes(times);
});

// Even `400`, the normal weight, picks the semibold family over the one in the style, and the
// `allowFontScaling` passed in is overruled.
test('any weight means the bold face, and the system has no say in the size', () => {
  draw(
    <Font allowFontScaling style={[{ fontFamily: 'OpenSans-Italic' }, { fontWeight: '400' }]}>
      Hi
    </Font>,
  );
  expect(screen.getByText('Hi')).toHaveStyle({ fontFamily: 'OpenSans-Semibold', fontSize: 12 });
  expect(screen.getByText('Hi')).toHaveProp('allowFontScaling', false);
});

// The first tab needs no scrolling, so its offset stays at 0 instead of turning negative. With no
// width measured the function must still return a number, here 310.
test.each([
  [[60, 80, 70, 50], 3, 390, 130],
  [[60, 80], 0, 390, 0],
  [[], 2, 0, 310],
])('of tabs %j wide, number %i in a bar of %i scrolls to %i', (widths, index, bar, offset) =>
  expect(tabOffset(widths, index, bar)).toBe(offset),
);

describe('a toast', () => {
  test('lies above an open popup, and goes by itself unless told to stay', async () => {
    draw(<Overlay visible />);
    act(() => showToast({ type: 'error', text1: 'Failed' }));
    // A modal is a layer of its own, so a toast drawn outside it would be covered.
    expect(within(screen.UNSAFE_getByType(Modal)).getByText('Failed')).toBeOnTheScreen();
    await pass(4000 + FADE_OUT);
    expect(screen.queryByText('Failed')).toBeNull();

    act(() => showToast({ type: 'payToast', text1: 'Purchase failed', autoHide: false }));
    await pass(60_000);
    expect(screen.getByText('Purchase failed')).toBeOnTheScreen();
  });

  test('goes when it is answered', async () => {
    draw(<Overlay visible />);
    const onPress = jest.fn();
    act(() => showToast({ type: 'customToast', text1: 'Ready', props: { onPress, onPressText: 'OK' } }));
    fireEvent.press(screen.getByText('OK'));
    expect(onPress).toHaveBeenCalledTimes(1);
    await pass(FADE_OUT);
    expect(screen.queryByText('Ready')).toBeNull();
  });

  // Gives one answer for each modal in the tree, outer before inner. The text of an inner modal is
  // found from the outer one too.
  const inPopups = (text: string) =>
    screen.UNSAFE_getAllByType(Modal).map((popup) => !!within(popup).queryByText(text));

  test.each([
    ['follows into a popup that opens after it', true, [true]],
    ['that stays for good waits behind such a popup', false, [false]],
  ])('%s', (_, autoHide, where) => {
    draw(<Overlay visible={false} />);
    act(() => showToast({ type: 'error', text1: 'Failed', autoHide }));
    screen.rerender(<Overlay visible />);
    expect(screen.getAllByText('Failed')).toHaveLength(1);
    expect(inPopups('Failed')).toEqual(where);

    act(() => showToast({ type: 'success', text1: 'Saved' }));
    expect(screen.queryByText('Failed')).toBeNull();
  });

  test('lies in the inner one of two popups that open at once', () => {
    draw(
      <Overlay visible>
        <Overlay visible />
      </Overlay>,
    );
    act(() => showToast({ type: 'error', text1: 'Failed' }));
    // Two times `true` means the inner popup: in the outer one alone it would be `[true, false]`.
    expect(inPopups('Failed')).toEqual([true, true]);
  });

  test('outlives the popup that closes in the same moment', async () => {
    draw(<Overlay visible />);
    // Both happen in one `act`, so the toast is raised while the popup is still open and must end
    // up in the host outside it. The 3000 ms below are within the 4000 ms it stays.
    act(() => {
      showToast({ type: 'success', text1: 'Saved' });
      screen.rerender(<Overlay visible={false} />);
    });
    await pass(3000);
    expect(screen.getByText('Saved')).toBeOnTheScreen();
  });
});

test('of two popups that are due, the second waits for the first', () => {
  const news = (isFirstDue: boolean) => (
    <>
      <FocusedPopup due={isFirstDue}>
        <Font>First</Font>
      </FocusedPopup>
      <FocusedPopup due>
        <Font>Second</Font>
      </FocusedPopup>
    </>
  );
  draw(news(true));
  // `getByText` throws on two matches, so this also proves that the second popup is not there yet.
  expect(screen.getByText(/First|Second/)).toHaveTextContent('First');
  screen.rerender(news(false));
  expect(screen.getByText(/First|Second/)).toHaveTextContent('Second');
});

test.each([
  ['takes it', async () => true, 'onSuccess'],
  ['refuses', async () => false, 'onFail'],
  ['throws', () => Promise.reject(new Error('x')), 'onFail'],
])('copying, when the clipboard %s', async (_, answer, outcome) => {
  jest.mocked(setStringAsync).mockImplementation(answer);
  const told: string[] = [];
  const { result } = renderHook(() =>
    useCopy({ text: 'old', onSuccess: () => told.push('onSuccess'), onFail: () => told.push('onFail') }),
  );
  // The hook is rendered without the wrapper, so this supplies the host for its toast.
  draw(<></>);
  // No render is awaited before copying, so the hook must not hold on to `old`.
  result.current.updateText('new');
  await act(() => result.current.toClipboard());
  expect(setStringAsync).toHaveBeenCalledWith('new');
  expect(told).toEqual([outcome]);
  expect(screen.getByText(outcome === 'onFail' ? 'Copy Failed' : 'Copy Success')).toBeOnTheScreen();
});
