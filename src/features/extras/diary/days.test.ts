/*
 * Pins the calendar arithmetic and the choice of a day's look with tables of inputs and expected
 * results. The date rows sit at the edges of months and years, where JavaScript dates roll over.
 * The look rows take their colours from the same light theme that they hand to dayLook, so they
 * check which colour is chosen and not its value.
 */
import { lightTheme } from '@/theme/tokens';
import { IconDaySpecial2, IconLockedDay, IconNormalDay } from '@/ui/diary-icons';

import { dayLook } from './day-look';
import { dayInRoute, stepMonth, weeksOf } from './days';

// stepMonth counts from day 1, so a month after 31 January is 1 February; keeping the 31 would
// roll on into March.
test.each([
  ['2025-01-31', -1, { year: 2024, month: 12, day: 1, dateString: '2024-12-01' }],
  ['2025-12-15', 1, { year: 2026, month: 1, day: 1, dateString: '2026-01-01' }],
  ['2025-01-31', 1, { month: 2, timestamp: new Date(2025, 1, 1).getTime() }],
])('from %s by %i months', (date, by, month) => expect(stepMonth(date, by)).toMatchObject(month));

// August 2026 begins on a Saturday, so 6 blanks and 31 days make 37 places, or 6 rows.
test.each([
  ['2026-02-10', 4, 0, 28],
  ['2024-02-10', 5, 4, 29],
  ['2026-08-01', 6, 6, 31],
])('the month of %s has %i rows, begins in column %i and has %i days', (date, rows, column, length) => {
  const weeks = weeksOf(date);
  expect([weeks.length, weeks[0]!.findIndex(Boolean), weeks.flat().filter(Boolean).length]).toEqual([
    rows,
    column,
    length,
  ]);
});

// 31 February rolls over to 3 March, whose parts no longer match the route's; a missing part
// becomes NaN, which equals nothing.
test.each([
  [{ year: '2026', month: '1', day: '31' }, '2026-01-31'],
  [{ year: '2026', month: '2', day: '31' }, undefined],
  [{ year: '2026' }, undefined],
  [{ year: 'x', month: '1', day: '1' }, undefined],
])('the route %j names the day %s', (params, date) => expect(dayInRoute(params)).toBe(date));

const { color1, color5, color8, color34, color35, color36 } = lightTheme.fontColor;

test.each([
  ['today', undefined, { ink: color34 }],
  ['today', 'not_unlockable', { ink: color1 }],
  ['today', 'locked', { Icon: IconLockedDay, tint: color35.color, ink: color8 }],
  ['past', 'not_unlockable', { ink: color34 }],
  ['past', 'locked', { Icon: IconLockedDay, tint: color36.color, ink: color5 }],
  ['past', 'normal', { Icon: IconNormalDay, tint: lightTheme.colors.brandSoft, ink: color1, isBold: true }],
  ['past', 'special', { Icon: IconDaySpecial2, ink: color8, isBold: true }],
  ['future', 'special', { ink: color34 }],
] as const)('a day that is %s and %s', (range, type, look) =>
  expect(dayLook(range, type, lightTheme)).toEqual(look),
);
