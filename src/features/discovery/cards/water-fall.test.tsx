/*
 * Draws the real `WaterFall` over a list that is answered from memory and checks its menu, its
 * taps and its view reports. `draw` renders the grid inside the theme and zero insets and runs the
 * fake clock until the rows stand; `press` taps and lets the outcome settle; then the tests read
 * the calls that the mocked chat, navigation and analytics functions have gathered. Those mocks
 * and the two handlers are shared by the whole module, so they are cleared before each test.
 */
import '@shopify/flash-list/jestSetup';
import 'react-native-gesture-handler/jestSetup';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { openChat } from '@/actions/open-chat';
import { triggerEvent } from '@/core/analytics';
import type { RoleCard } from '@/core/api/role-records';
import { openPage } from '@/core/navigation';
import { ThemeProvider } from '@/theme/theme-provider';
import { usePagedList } from '@/ui/lists/use-paged-list';

import { cardId, WaterFall } from './water-fall';

jest.mock('@/actions/open-chat', () => ({ openChat: jest.fn() }));
jest.mock('@/core/analytics', () => ({ triggerEvent: jest.fn() }));
jest.mock('@/core/navigation', () => ({ openPage: jest.fn() }));
jest.mock('@/platform/network');
jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
// The later `css` key wins over the spread mock, and its `create` hands the styles back as they
// came.
jest.mock('react-native-reanimated', () => ({
  ...require('react-native-reanimated/mock'),
  css: { create: (styles: object) => styles },
}));

const JUNO = { id: 'r1', role_name: 'Juno', role_status: 'public' };
const DRAFTS = { id: 'd1', role_name: '', is_draft: true };
const onDelete = jest.fn();
const onShare = jest.fn();

/**
 * A component of its own, because `usePagedList` is a hook. Its single page says `ended: true`, so
 * the list is complete after one load.
 */
function OwnGrid({ items, source }: { items: RoleCard[]; source: string }) {
  const list = usePagedList({ idOf: cardId, load: async () => ({ items, ended: true }) });
  return (
    <WaterFall list={list} source={source} empty={<></>} isOwner onDelete={onDelete} onShare={onShare} />
  );
}

/**
 * `act` flushes the state changes that promises and timers cause while the fake clock moves on by
 * a second.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function draw(items: RoleCard[], source = 'my-create') {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ThemeProvider>
        <OwnGrid items={items} source={source} />
      </ThemeProvider>
    </SafeAreaInsetsContext>,
  );
  // The rows come, are laid out, and have been in view for long enough.
  for (let step = 0; step < 3; step++) await settle();
}

/**
 * The event carries a page position for code that asks where the finger came down. Without the
 * wait, the next line would look before the menu had opened or closed.
 */
async function press(target: ReturnType<typeof screen.getByText>) {
  fireEvent.press(target, { nativeEvent: { pageX: 180, pageY: 220 } });
  await settle();
}

const events = () => jest.mocked(triggerEvent).mock.calls.map(([name]) => name);

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});

// Delete is missing once a recommendation is asked for or granted, and Share needs a public or a
// recommended character: private with "asked" therefore leaves Edit alone.
test.each([
  ['private', '', ['Delete', 'Edit']],
  ['public', '', ['Delete', 'Edit', 'Share']],
  ['private', 'yes', ['Edit', 'Share']],
  ['private', 'asked', ['Edit']],
])(
  'the menu of a %s character, recommended "%s", offers %j',
  async (role_status, creator_recommend, rows) => {
    await draw([{ ...JUNO, role_status, creator_recommend }]);
    await press(screen.getByLabelText('More'));
    // The pattern is anchored, so only whole labels match, and `toEqual` holds the order of the
    // rows as well as their presence.
    expect(screen.getAllByText(/^(Delete|Edit|Share)$/).map((row) => row.props.children)).toEqual(rows);
  },
);

test('each row of the menu acts on its character, closes the menu and opens no chat', async () => {
  await draw([JUNO]);
  // The menu is opened again for each row, since the row before has closed it.
  for (const row of ['Delete', 'Edit', 'Share']) {
    await press(screen.getByLabelText('More'));
    await press(screen.getByText(row));
    expect(screen.queryByText(row)).toBeNull();
  }
  expect(onDelete.mock.calls).toEqual([[JUNO]]);
  expect(jest.mocked(openPage).mock.calls).toEqual([['/ugc', { id: 'r1' }]]);
  expect(onShare.mock.calls).toEqual([[JUNO]]);
  expect(events()).toEqual(['char_delete_click']);
  expect(openChat).not.toHaveBeenCalled();
});

test('the tile leads to the drafts, the card beside it into its chat', async () => {
  // `is_pending` is laid over the card here, which is why the chat call is compared with
  // `toMatchObject` further down.
  await draw([DRAFTS, { ...JUNO, is_pending: true }]);
  await press(screen.getByText('Drafts'));
  expect(openPage).toHaveBeenCalledWith('/role-drafts', { source: 'profile' });
  expect(events()).toEqual(['draft_click']);
  expect(screen.getByText('Pending')).toBeTruthy();
  await press(screen.getByText('Juno'));
  expect(jest.mocked(openChat).mock.calls).toMatchObject([[JUNO]]);
});

// One source for each branch of the grid's report: a card source, a plain one, and the user's own
// list, which reports nothing. The draft has an id, so it is `is_draft` that keeps it out.
test.each([
  ['profile-collected', ['character_view']],
  ['', ['char_view']],
  ['my-create', []],
])('the list "%s" reports a card that is seen as %j, and never the tile', async (source, names) => {
  await draw([DRAFTS, JUNO], source);
  expect(events()).toEqual(names);
});
