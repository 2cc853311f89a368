/*
 * Rows pair a list of dates with the expected groups as text: no memories, neighbouring dates, and
 * a date that comes back later.
 */
import { groupByDate } from './group-by-date';

test.each([
  [[], []],
  [
    ['May 2', 'May 2', 'May 1'],
    ['May 2: 0,1', 'May 1: 2'],
  ],
  [
    ['May 2', 'May 1', 'May 2'],
    ['May 2: 0,2', 'May 1: 1'],
  ],
])('memories of %j stand as %j', (dates, expected) => {
  // Ids are input positions, so `May 2: 0,2` also checks the order within a group.
  const memories = dates.map((date, index) => ({ id: String(index), date, content: '', tag: null }));
  const shown = groupByDate(memories).map(({ date, groups }) => `${date}: ${groups.map(({ id }) => id)}`);
  expect(shown).toEqual(expected);
});
