import { act, renderHook } from '@testing-library/react-native';

import { catalogues } from './catalogues';
import { currentLocale, localize, localizeDynamic, setLocale } from './translator';
import { useLocalize } from './use-localize';

// Keeps the load that fails on purpose away from the real log.
jest.mock('@/platform/log');

const withTitle = (label: string) => ({ default: { posts: { pageTitle: { label } } } as never });
const title = () => localize('posts.pageTitle.label');
/**
 * Read while the module loads, before a test changes the language.
 */
const ENGLISH_TITLE = title();

catalogues.de = async () => withTitle('Beitrag');

// Returns the promise, so Jest waits until English is back.
afterEach(() => act(() => setLocale('en')));

// These texts are computed while the tests are being collected, hence in English. `$& $1` would
// change if the value were used as a replacement string instead of being returned by a function.
it.each([
  ['a number', localize('createPost.viewReplies', { count: 5 }), 'View 5 replies'],
  [
    'a name in double braces',
    localize('role.shareMessage', { name: 'Mia' }),
    'Start a chat with Mia on Kivotalk!',
  ],
  ['a replacement pattern', localize('chat.phoneTitle', { MYCODE: '$& $1' }), "$& $1's Phone"],
  ['a placeholder', localize('ugc.errorToast', { field: '%{field}' }), '%{field} cannot be empty'],
  [
    'a value twice',
    localize('memory.inputPlaceHolder', { MYCODE: 'Leo' }),
    'You can add anything you want Leo to remember. Too detailed and complex content may make Leo difficult to understand.',
  ],
])('puts in %s as it stands', (_, text, expected) => expect(text).toBe(expected));

// The type check fails if a marked line stops being an error.
it('lets no misspelled path and no missing value past the compiler', () => {
  // @ts-expect-error No such path.
  expect(localize('user.showButton')).toBeUndefined();
  // @ts-expect-error The text needs `count`.
  expect(localize('createPost.viewReplies', { number: 5 })).toBe('View %{count} replies');
});

it('has the locale at once, and of two quick changes keeps the last although the first loads later', async () => {
  let arrive = () => {};
  // `setLocale` calls the loader before its first await, so `arrive` is already the real resolver
  // when it is called below.
  catalogues.fr = () => new Promise((resolve) => (arrive = () => resolve(withTitle('Publication'))));
  const first = setLocale('fr');
  expect(currentLocale()).toBe('fr');
  await setLocale('de');
  // French arrives after German is in place; the locale is no longer `fr`, so its texts are
  // dropped.
  arrive();
  await first;
  expect([currentLocale(), title()]).toEqual(['de', 'Beitrag']);
});

it('shows English for a language that fails to load', async () => {
  catalogues.fr = () => Promise.reject(new Error('offline'));
  // German comes first, so the English title can't simply be left over from the start.
  await setLocale('de');
  await setLocale('fr');
  expect([currentLocale(), title()]).toEqual(['fr', ENGLISH_TITLE]);
});

it('falls back to English for a code that is no language of the app', async () => {
  await setLocale('de');
  await setLocale('xx');
  expect(currentLocale()).toBe('en');
});

it.each([
  ...['crush', 'lover', 'partner'].map((type) => `diaryDetail.diaryConfig.${type}`),
  ...['recommend_character', 'share_post'].flatMap((task) =>
    ['before', 'popup.title', 'popup.label'].map((text) => `notification.reward.${task}.${text}`),
  ),
])('has a text at %s, a path that a screen builds from a word of the service', (path) => {
  expect(localizeDynamic(path, { char: 'Leo' })).toMatch(/\w/);
});

// `constructor` is inherited, not an own key, so the lookup must refuse it.
it.each(['notification.reward.new_task.before', 'diaryDetail.diaryConfig.constructor', 'profile.tabs', ''])(
  'gives the empty text for "%s", which leads to none',
  (path) => expect(localizeDynamic(path)).toBe(''),
);

it('draws the screen again in the new language', async () => {
  const { result } = renderHook(() => useLocalize()('posts.pageTitle.label'));
  // `act` lets the redraw finish before the result is read.
  await act(() => setLocale('de'));
  expect(result.current).toBe('Beitrag');
});
