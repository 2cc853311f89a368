/*
 * Checks at which height a greeting and a back story start folded. The test renderer lays nothing
 * out, so `measure` sends the layout events by hand, and each case sits on one side of a limit.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/state/store';
import { ThemeProvider } from '@/theme/theme-provider';

import { Greeting } from './greeting';

// The role drawn here has no voice, so the audio component is never rendered and an empty module
// will do.
jest.mock('@/features/chat/voice/audio-component', () => ({}));
jest.mock('@/platform/storage');

const draw = () =>
  render(
    <Provider store={store}>
      <Greeting role={{ id: 'r1', first_message: 'Hello', back_story: 'Long ago' }} />
    </Provider>,
    { wrapper: ThemeProvider },
  );

/** The last one of a text is its unseen copy, where it has one. */
const measure = (text: string, height: number) =>
  fireEvent(screen.getAllByText(text, { includeHiddenElements: true }).at(-1)!, 'layout', {
    nativeEvent: { layout: { height } },
  });

// The layout of 0 comes first to show that it is not taken as the measured height.
test.each([
  [300, false],
  [301, true],
])('a greeting that is %d high starts folded: %s', (height, isFolded) => {
  draw();
  measure('Hello', 0);
  measure('Hello', height);
  expect(!!screen.queryByRole('button', { expanded: false })).toBe(isFolded);
});

// At a line height of 22, three lines make 66 and four make 88.
test.each([
  [3, false],
  [4, true],
])('a back story of %d lines starts folded: %s', (lines, isFolded) => {
  draw();
  measure('Long ago', lines * 22);
  expect(!!screen.queryByText('Show')).toBe(isFolded);
});
