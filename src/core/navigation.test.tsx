/*
 * Drives the navigation helpers through the router's test renderer and compares the names of the
 * pages left open. `open` mounts a small route tree and stores it in `app`, which `pages` reads,
 * so each test starts with `open` or `stacked`. Navigation runs inside `act`, so that the new
 * state is there before it is read.
 */
import { Stack, Tabs } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';

import { enterApp, goBack, leaveToLogin, openRole, openRoute, returnToTabs } from './navigation';

const nothing = () => null;

let app: ReturnType<typeof renderRouter>;

function open(initialUrl: string) {
  app = renderRouter(
    {
      _layout: () => <Stack />,
      '(tabs)/_layout': () => <Tabs />,
      '(tabs)/index': nothing,
      '(tabs)/profile': nothing,
      login: nothing,
      settings: nothing,
      'role/[roleId]': nothing,
    },
    { initialUrl },
  );
}

/** Names of the pages that are open, the one in front last. */
const pages = () => {
  const state = app.getRouterState() as {
    routes: { name: string; state?: { routes: { name: string }[] } }[];
  };
  // The router may wrap the stack in one `__root` route; the pages then lie a level deeper.
  const stack = state.routes[0]?.name === '__root' ? state.routes[0].state : state;
  return stack?.routes.map(({ name }) => name);
};

const stacked = () => {
  open('/');
  act(() => openRole('7'));
  act(() => void openRoute('/settings'));
};

test('the end of a session closes every page, the start of one too', () => {
  stacked();
  expect(pages()).toEqual(['(tabs)', 'role/[roleId]', 'settings']);
  act(leaveToLogin);
  expect(pages()).toEqual(['login']);
  // Puts a page above the login, so `enterApp` has to dismiss it first: a replace alone would
  // leave "login" below the tabs.
  act(() => void openRoute('/settings'));
  act(enterApp);
  expect(pages()).toEqual(['(tabs)']);
});

test('the way back to the tabs leaves one copy of them', () => {
  stacked();
  act(() => returnToTabs('/profile'));
  expect(pages()).toEqual(['(tabs)']);
  expect(app.getPathname()).toBe('/profile');
});

test('back from a page that was opened by its address leads to the tabs', () => {
  open('/settings');
  // With a single page open `canGoBack()` is false, so the replace branch runs.
  act(goBack);
  expect(pages()).toEqual(['(tabs)']);
});

// The first and third fail on the second character, the next ones on a missing leading "/", the
// last two for not being strings.
test.each(['//evil.example.com', 'https://evil.example.com', '/\\evil.example.com', 'settings', null, 7])(
  'a route from outside that reads %p is refused',
  (route) => {
    open('/');
    act(() => expect(openRoute(route)).toBe(false));
    expect(pages()).toEqual(['(tabs)']);
  },
);
