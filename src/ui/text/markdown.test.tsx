/*
 * Draws Markdown texts under the theme provider and checks what can be read, which roles the parts
 * have and what a press on a link does.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { ThemeProvider } from '@/theme/theme-provider';

import { Markdown } from './markdown';

jest.mock('@/platform/storage');

const draw = (text: string) => render(<Markdown text={text} />, { wrapper: ThemeProvider });

test.each([
  ['single line breaks stay, indents go', 'one\n   two  \nthree', 'one\ntwo\nthree'],
  [
    'entities are read, HTML is text',
    'Tom &amp; AT&T <img src=x onerror=alert(1)> &lt;3',
    'Tom & AT&T <img src=x onerror=alert(1)> <3',
  ],
  ['marks within marks', 'a **b *c* d** `x&amp;y` \\*', 'a b c d x&amp;y *'],
])('%s', (_, text, shown) => {
  // A text within a text counts as part of the outer one, so one string covers a whole paragraph
  // with its marks.
  draw(text);
  expect(screen.getByText(shown)).toBeVisible();
});

test('headings and numbered items', () => {
  // The list starts at 3, so the 4 shows that counting goes on from there.
  draw('## Rules\n3. third\n4. fourth');
  expect(screen.getByRole('header')).toHaveTextContent('Rules');
  expect(screen.getByText('4.')).toBeVisible();
});

test('a link opens, unless it would run something', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Both links are drawn and pressed, but one address alone may arrive, with its ampersand
  // unchanged.
  draw('[trap](javascript:alert(1)) and https://a.example/x?y=1&z=2');
  screen.getAllByRole('link').forEach((link) => fireEvent.press(link));
  expect(open.mock.calls).toEqual([['https://a.example/x?y=1&z=2']]);
});
