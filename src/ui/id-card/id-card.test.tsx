/*
 * Drives the ID card from request to saved picture through `openIdCardModal`, with the real host,
 * dialog and card mounted and only the device side mocked. `beforeEach` mounts the host anew, so
 * each test starts with no card on the screen. Then `open` shows a card and `loadPictures` reports
 * its pictures as loaded, without which a press on Save does nothing. Notices and analytics events
 * are gathered in order, so the tests can compare whole lists and catch an extra entry as well as
 * a missing one.
 */
import 'react-native-gesture-handler/jestSetup';

import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image, View } from 'react-native';
import { Provider } from 'react-redux';

import { triggerEvent } from '@/core/analytics';
import { DEFAULT_AVATAR } from '@/core/default-avatar';
import { registerToastHost } from '@/core/toast';
import { captureView } from '@/platform/capture';
import { addToGallery, mayAddToGallery } from '@/platform/gallery';
import { store } from '@/state/store';
import { updateUser } from '@/state/user';
import { ThemeProvider } from '@/theme/theme-provider';

import { IDCardPage } from './id-card-host';
import { openIdCardModal, type IdCardRequest } from './open-id-card';
import { buildIdCardPayload } from './payload';
import { registerRootBackdropRef } from './root-backdrop';

jest.mock('@/core/analytics', () => ({ triggerEvent: jest.fn() }));
jest.mock('@/platform/storage');
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/gallery', () => ({ addToGallery: jest.fn(), mayAddToGallery: jest.fn() }));
// `captureBackdrop` fails in each test, so `captureRootBackdrop` logs the failure and gives null.
// The card must open without a picture behind it.
jest.mock('@/platform/capture', () => ({
  captureView: jest.fn(),
  captureBackdrop: () => Promise.reject(new Error('no picture of the screen')),
}));
// Animations need the device.
jest.mock('./stars', () => ({ Stars: () => null }));
// The dialog's own host would show the notices; the test wants to read them.
jest.mock('../toast/toast-host', () => ({ ToastHost: () => null }));

/**
 * The blank second tag passes through the payload unchanged and is dropped only when the card
 * draws its tags. No creator and no avatar are given, which brings out both fallbacks.
 */
const role = { role_name: 'Isolde', tag: ['Knight', ' '], introduction: 'Found a garden.' };
const data = buildIdCardPayload(role)!;
/**
 * The toast host is registered once and keeps hold of this very array, so it has to be emptied in
 * place between tests, not replaced.
 */
const notices: (string | undefined)[] = [];
registerToastHost({ show: ({ text1 }) => notices.push(text1), hide: () => {} });

const events = () => jest.mocked(triggerEvent).mock.calls.map(([name]) => name);
const saveButton = () => screen.getByRole('button', { name: 'Save' });

/**
 * The host waits for the backdrop before it shows anything. The async `act` lets that wait end, so
 * the card is drawn when `open` returns.
 */
async function open(request: Partial<IdCardRequest> = {}) {
  await act(async () => openIdCardModal({ data, ...request }));
}
/**
 * The card counts its four pictures by index and calls `onReady` once the last of them has ended.
 * The test renderer loads no images, so the event is sent by hand.
 */
const loadPictures = () =>
  screen.UNSAFE_getAllByType(Image).forEach((picture) => fireEvent(picture, 'loadEnd'));

beforeEach(() => {
  // This clears recorded calls but keeps implementations. The two mocks below are therefore set
  // again each time, or a refusal arranged in one test would carry over to the next.
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  notices.length = 0;
  jest.mocked(mayAddToGallery).mockResolvedValue(true);
  jest.mocked(captureView).mockResolvedValue('file:///card.png');
  render(
    <Provider store={store}>
      <View ref={registerRootBackdropRef}>
        <IDCardPage />
      </View>
    </Provider>,
    { wrapper: ThemeProvider },
  );
});

test('the card can be saved once its pictures are there, and closes itself', async () => {
  const onClose = jest.fn();
  const onSave = jest.fn();
  await open({ meta: { roleId: '7', source: 'create' }, onClose, onSave });
  expect(screen.getByText('Congratulations!')).toBeVisible();
  fireEvent.press(saveButton());
  // The pictures have not ended yet, so the press leaves no event. The same press after
  // `loadPictures` does.
  expect(events()).toEqual([]);

  loadPictures();
  fireEvent.press(saveButton());
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect(addToGallery).toHaveBeenCalledWith('file:///card.png');
  expect(notices).toEqual(['Saved to gallery']);
  expect(onSave).toHaveBeenCalledTimes(1);
  expect(jest.mocked(triggerEvent).mock.calls).toEqual([
    ['idcard_save', { characterid: '7', charactername: 'Isolde', source: 'create' }],
  ]);
  expect(screen.queryByText('Congratulations!')).toBeNull();
});

// Each row holds the words for the title, a step that breaks one stage of the save, and the one
// notice expected. The step runs after `beforeEach`, so it overrides the successful defaults.
test.each([
  ['the user refuses', () => jest.mocked(mayAddToGallery).mockResolvedValue(false), 'Permission required'],
  [
    'no picture can be taken',
    () => jest.mocked(captureView).mockRejectedValue(new Error('x')),
    'Failed to save',
  ],
])('when %s nothing is saved, and the notice says so', async (_, arrange, notice) => {
  arrange();
  const onSave = jest.fn();
  await open({ onSave });
  loadPictures();
  fireEvent.press(saveButton());
  await waitFor(() => expect(notices).toEqual([notice]));
  expect(addToGallery).not.toHaveBeenCalled();
  expect(onSave).not.toHaveBeenCalled();
});

test('closing tells once; a save that ends later leaves the next card open', async () => {
  // The promise runs its callback at once, so `finish` is already the real resolver when the mock
  // is in place. The save then hangs until the test calls it.
  let finish = (_: string) => {};
  jest.mocked(captureView).mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const onClose = jest.fn();
  await open({ onClose });
  loadPictures();
  fireEvent.press(saveButton());
  const cross = screen.getByLabelText('Close');
  fireEvent.press(cross);
  // The first press moved the host's counter on from this card's turn, so a second `close` returns
  // false before it reaches `onClose`.
  fireEvent.press(cross);
  await open({ data: { ...data, name: 'Rex' } });
  loadPictures();
  // The first card had turn 1, closing it made the counter 2, and the second card took 3. The late
  // save still compares with 1, so its `close` changes nothing and Rex stays.
  await act(async () => finish('file:///card.png'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(events()).toEqual(['idcard_save', 'idcard_close']);
  expect(screen.getByText('Rex')).toBeVisible();
});

test('a record with gaps still makes a card, none makes none', async () => {
  expect(buildIdCardPayload(null)).toBeNull();
  expect(buildIdCardPayload({ role_desc: 'About', role_avatar: 'a.png' })).toEqual({
    name: '',
    gender: '-',
    creator: '',
    date: '-',
    tags: [],
    desc: 'About',
    avatarUrl: 'a.png',
  });
  expect(data.avatarUrl).toBe(DEFAULT_AVATAR);
  await open();
  loadPictures();
  expect(screen.getByText('Anonymous')).toBeVisible();
  expect(screen.getByText('Knight')).toBeVisible();
  expect(screen.queryByText(' ')).toBeNull();
  // A browser draws a string that stands outside any text; a device refuses it.
  expect(screen.UNSAFE_getAllByType(View).flatMap((view) => view.props.children)).not.toContainEqual(
    expect.any(String),
  );
});

test('the card goes with the person who opened it', async () => {
  await open();
  expect(screen.getByText('Isolde')).toBeOnTheScreen();
  // The user id is the key of the host. A new id mounts a fresh one whose state holds no card.
  act(() => void store.dispatch(updateUser({ id: 'ben' })));
  expect(screen.queryByText('Isolde')).toBeNull();
});
