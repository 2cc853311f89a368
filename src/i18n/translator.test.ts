import { act, renderHook } from '@testing-library/react-native';

import { catalogues, currentLocale, localize, localizeDynamic, setLocale } from './translator';
import { useLocalize } from './use-localize';

const german = {
  notification: { reward: { share_post: { before: 'Genehmigt!' } } },
  user: { tabs: [] },
  posts: { pageTitle: { label: 'Beitrag' }, copyButton: { label: '' } },
};
catalogues.de = () => german as never;

afterEach(() => act(() => setLocale('en')));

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

it('lets no misspelled path and no missing value past the compiler', () => {
  // @ts-expect-error No such path.
  expect(localize('user.showButton')).toBeUndefined();
  // @ts-expect-error The text needs `count`.
  expect(localize('createPost.viewReplies', { number: 5 })).toBe('View %{count} replies');
});

it('shows English for what a language lacks, but never completes its lists and empty texts', () => {
  setLocale('de');
  expect(localize('posts.pageTitle.label')).toBe('Beitrag');
  expect(localize('posts.copyButton.label')).toBe('');
  expect(localize('user.tabs')).toEqual([]);
  expect(localize('user.showBtn')).toBe('Show');
  expect(localize('pay.claimBtn')).toBe('Claim');
  expect(localizeDynamic('notification.reward.share_post.before')).toBe('Genehmigt!');
});

it('falls back to English for a code that is no language of the app', () => {
  setLocale('de');
  setLocale('xx');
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

it.each(['notification.reward.new_task.before', 'diaryDetail.diaryConfig.constructor', 'profile.tabs', ''])(
  'gives the empty text for "%s", which leads to none',
  (path) => expect(localizeDynamic(path)).toBe(''),
);

it('draws the screen again in the new language', () => {
  const { result } = renderHook(() => useLocalize()('posts.pageTitle.label'));
  act(() => setLocale('de'));
  expect(result.current).toBe('Beitrag');
});
