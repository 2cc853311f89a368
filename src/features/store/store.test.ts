/*
 * Checks the pure helpers behind the store's screens: text highlighting, top-up progress, grouping
 * into sections and links built from service data. Nothing is rendered; modules that reach the
 * platform or a popup are mocked so that the imports load under Jest.
 */
import type { RebateLevel } from '@/core/api/hearts-records';

import { linkTo } from './rewards/giftcode-popup';
import { highlightText } from './rewards/highlight-text';
import { fillWidth, findPosition, heartsToNext } from './rewards/top-up-levels';
import { sectionsOf } from './sections';

jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');
jest.mock('@/platform/billing', () => ({}));
jest.mock('@/ui/popups/code-popup', () => ({}));

// Highlighted runs appear in brackets. An empty pair still makes a run, while an unpaired star or
// a pair split by a line break stays plain text.
test.each([
  ['Get *50* hearts', ['Get ', '[50]', ' hearts']],
  ['a**b', ['a', '[]', 'b']],
  ['*a* and *b', ['[a]', ' and *b']],
  ['*one\ntwo*', ['*one\ntwo*']],
  ['', []],
])('the runs of %j', (subtitle, runs) => {
  expect(highlightText(subtitle).map((run) => (run.isHighlighted ? `[${run.text}]` : run.text))).toEqual(
    runs,
  );
});

// Reaching a threshold counts as passing it: 799 is still on level 0 with 1 missing, 800 is on
// level 1 with 1800 - 800 = 1000 missing. Beyond the last threshold the position stays at 5 and
// the missing amount at 0 instead of going negative.
test.each([
  [0, 0, 800, 18],
  [799, 0, 1, 18],
  [800, 1, 1000, 44.5],
  [16000, 5, 252000, 488.5],
  [300000, 5, 0, 599.5],
])('%i hearts bought: level %i is next, %i are missing, the fill is %d wide', (total, ...expected) => {
  const levels = [800, 1800, 3400, 8400, 16000, 268000].map((message) => ({ message }) as RebateLevel);
  const data = { rebate_list: levels, total_purchase: total };
  expect([findPosition(total, levels), heartsToNext(data), fillWidth(data)]).toEqual(expected);
});

test('a category that comes again joins its first section', () => {
  const [a, b, c] = ['daily', 'weekly', 'daily'].map((category, id) => ({ category, id }));
  expect(sectionsOf([a!, b!, c!])).toEqual([
    { title: 'daily', lists: [a, c] },
    { title: 'weekly', lists: [b] },
  ]);
});

// A refused address gives back the second argument unchanged. In an accepted one quotes and angle
// brackets are percent-encoded, so they cannot end the href attribute.
test('a link from the service leads to a web page or nowhere', () => {
  expect(linkTo('javascript:alert(1)', '@X')).toBe('@X');
  expect(linkTo('https://x.test/"><b>', '@X')).toContain('href="https://x.test/%22%3E%3Cb%3E"');
});
