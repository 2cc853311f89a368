/*
 * Drives the comment bar, the picker sheet and the picture upload hook through taps and typed
 * text, with storage, the upload and several native libraries mocked. Timers are fake, so nothing
 * that waits goes on until `wait` moves the clock; `press` does that after its tap. The wrapper
 * supplies the theme and the screen insets that components read from context.
 */
import 'react-native-gesture-handler/jestSetup';

import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createRef, type ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { sayFailed } from '@/core/toast';
import { uploadApi } from '@/core/upload';
import { ThemeProvider } from '@/theme/theme-provider';

import { usePictureUpload } from '../pictures/use-picture-upload';
import { PickerSheet } from '../popups/picker-sheet';
import { CommentBar, type CommentBarHandle } from './comment-bar';

jest.mock('@/platform/storage');
// Jest lifts these calls above the imports, so a factory has to `require` what it needs.
jest.mock('@/platform/keyboard', () => require('@/platform/keyboard.web'));
jest.mock('@/core/upload', () => ({ uploadApi: jest.fn() }));
jest.mock('@/core/pick-image', () => ({ pickImageAsync: async () => ({ uri: 'file://cat' }) }));
jest.mock('@/core/toast', () => ({ ...jest.requireActual('@/core/toast'), sayFailed: jest.fn() }));
jest.mock('@shopify/flash-list', () => ({ FlashList: require('react-native').FlatList }));
jest.mock('../loading-animation', () => ({ LoadingAnimation: () => null }));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'));

const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <ThemeProvider>{children}</ThemeProvider>
  </SafeAreaInsetsContext>
);
/**
 * Runs the timers due within `ms` and lets promises settle; with 0 it just flushes what a tap set
 * going.
 */
const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (role: string, name: string) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait();
};

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets earlier calls but keeps implementations; without it the silent upload would count the
  // toast of the one before.
  jest.clearAllMocks();
});

test('a failed reply comes back with its target, and a sent one leaves the bar empty', async () => {
  const bar = createRef<CommentBarHandle<string>>();
  // Refuses the first text and takes each later one.
  const onSend = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  render(<CommentBar ref={bar} placeholder={(to) => to ?? 'Comment'} onSend={onSend} />, { wrapper });
  // Nothing is typed yet, so this tap must not reach `onSend`: the two calls expected below belong
  // to the later taps.
  await press('button', 'Send');
  act(() => bar.current?.write('Mira'));
  fireEvent.changeText(screen.getByPlaceholderText('Mira'), 'Hello');
  await press('button', 'Send');
  // Text and target are not entered again: this sends what the refusal put back.
  await press('button', 'Send');
  expect(onSend.mock.calls).toEqual([
    ['Hello', 'Mira'],
    ['Hello', 'Mira'],
  ]);
  expect(screen.getByPlaceholderText('Comment')).toHaveDisplayValue('');
});

describe('a picker', () => {
  const onConfirm = jest.fn();
  const picker = (max: number, visible = true) => (
    <PickerSheet<string>
      visible={visible}
      title="Who?"
      searchPlaceholder="Search"
      load={async (_, search) => ({
        items: ['Ann', 'Bo', 'Cy'].filter((name) => name.includes(search)),
        ended: true,
      })}
      idOf={(name) => name}
      rowOf={(name) => ({ name })}
      chosen={['Ann']}
      max={max}
      onConfirm={onConfirm}
      onCancel={jest.fn()}
    />
  );

  test('keeps its marks through a search, and takes no more than it may', async () => {
    render(picker(2), { wrapper });
    const field = screen.getByPlaceholderText('Search');
    fireEvent.changeText(field, 'Cy');
    fireEvent(field, 'submitEditing');
    await wait();
    expect(screen.queryByText('Ann')).toBeNull();
    await press('checkbox', 'Cy');
    // Emptying the field has to bring back the whole list without a submit.
    fireEvent.changeText(field, '');
    await wait();
    // Ann and Cy already fill the two places, so Bo is not taken.
    await press('checkbox', 'Bo');
    await press('button', 'Confirm');
    expect(onConfirm).toHaveBeenCalledWith(['Ann', 'Cy']);
  });

  test('for one moves its mark, and forgets that when it is closed', async () => {
    render(picker(1), { wrapper });
    await wait();
    await press('radio', 'Bo');
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Bo');
    screen.rerender(picker(1, false));
    // Reopening starts from `chosen` again, so the mark is back on Ann.
    screen.rerender(picker(1));
    await press('button', 'Confirm');
    expect(onConfirm).toHaveBeenCalledWith(['Ann']);
  });
});

test.each([
  ['after a minute, with a toast', () => wait(60_000), 1],
  ['on leaving, silently', (leave: () => void) => leave(), 0],
])('an upload that hangs is cancelled %s', async (_, end, toasts) => {
  // Never settles by itself: only the abort signal ends it.
  jest
    .mocked(uploadApi)
    .mockImplementation(
      (_folder, _image, options) =>
        new Promise((_, reject) => options?.signal?.addEventListener('abort', reject)),
    );
  const { result, unmount } = renderHook(() => usePictureUpload('posts'));
  act(() => result.current.choose());
  await wait();
  expect(result.current.uploading).toBe('file://cat');
  // Asked for before the end, so that the promise is already waiting when the abort comes.
  const settled = result.current.settled();
  await end(unmount);
  expect(await settled).toEqual({ failed: true });
  expect(sayFailed).toHaveBeenCalledTimes(toasts);
});
