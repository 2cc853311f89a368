/*
 * Checks affinity labels at the edges of their score ranges, such as 19 against 20.
 */
import { localize } from '@/i18n/translator';

import { getAffinityLabelByScore } from './affinity';

test.each([
  [0, 'known'],
  [19, 'known'],
  [20, 'friend'],
  [2000, 'partner'],
  [-1, 'distant'],
  [-20, 'annoyed'],
  [-100, 'onFire'],
] as const)('a score of %d is the level %s', (score, name) => {
  expect(getAffinityLabelByScore(score, localize)).toContain(localize(`chat.affinity.${name}`));
});

// 19.5 is above the first range's 19 but below the next one's 20.
test('a score between two levels has none', () => {
  expect(getAffinityLabelByScore(19.5, localize)).toBeUndefined();
});
