/*
 * Checks the text and the caret that insertKey gives for typical and extreme selections.
 */
import { insertKey } from './insert-key';

// In the selection row "tall" gives way to a line break and the key, so the caret ends at 2 + 6 =
// 8.
test.each([
  ['into an empty text', '', 0, 0, 'age: ', 5],
  ['before all when the caret was never placed', 'tall', 0, 0, 'age: tall', 5],
  ['on a new line from the middle of one', 'tall man', 4, 4, 'tall\nage:  man', 10],
  ['on the same line from the start of one', 'tall\nman', 5, 5, 'tall\nage: man', 10],
  ['in place of a selection', 'a tall man', 2, 6, 'a \nage:  man', 8],
  ['at the end when the caret is beyond it', 'ab', 9, 9, 'ab\nage: ', 8],
])('a key goes %s', (_, before, start, end, text, caret) => {
  expect(insertKey(before, { start, end }, 'age: ')).toEqual({ text, caret });
});
