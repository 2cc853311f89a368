/*
 * Checks `insertAt` on an empty text, at a bare caret and over a selection.
 */
import { insertAt } from './insert-at';

test.each([
  ['', 0, 0, 'Ann', 3],
  ['Hi !', 3, 3, 'Hi Ann!', 6],
  ['Hi you all!', 3, 10, 'Hi Ann!', 6],
])('a name goes into "%s" from %i to %i', (before, start, end, text, caret) =>
  expect(insertAt(before, { start, end }, 'Ann')).toEqual({ text, caret }),
);
