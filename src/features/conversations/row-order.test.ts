/*
 * Checks the order of rows after one pin is flipped, with each list written as a short string.
 */
import { withPinFlipped } from './row-order';

/** "A*3" is row A, pinned, last active on day 3; "?" is no readable time. */
const rowsOf = (text: string) =>
  text.split(' ').map((word) => ({
    conv_id: word[0]!,
    is_pinned: word.includes('*'),
    last_time: word.endsWith('?') ? 'lately' : `2026-01-0${word.at(-1)}T00:00:00Z`,
  }));

// In the third case A loses its pin: B and E stay in front in their old order, though E is newer,
// and D4, A3, C2 follow by time.
test.each([
  ['a pin goes above older pins', 'A*1 B3 C2', 'C', 'C* A* B'],
  ['a pin sorts nothing', 'A1 B3 C2', 'C', 'C* A B'],
  ['an unpin sorts the unpinned rows only', 'A*3 B*1 E*5 C2 D4', 'A', 'B* E* D A C'],
  ['equal times keep their order, the unpinned row first', 'A*2 B2 C2', 'A', 'A B C'],
  ['an unreadable time is the oldest', 'A*? B1 C? D2', 'A', 'D B A C'],
])('%s', (_, before, flipped, after) => {
  const rows = rowsOf(before);
  const result = withPinFlipped(
    rows,
    rows.find(({ conv_id }) => conv_id === flipped)!,
  );
  // The days are left out here, so order and pins alone are compared.
  expect(result.map((row) => row.conv_id + (row.is_pinned ? '*' : '')).join(' ')).toBe(after);
});
