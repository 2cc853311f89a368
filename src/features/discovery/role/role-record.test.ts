/*
 * Checks on plain objects how withCollect moves the like count and how picturesOf orders the
 * pictures.
 */
import { picturesOf, withCollect } from './role-record';

test.each([
  [5, true, 6],
  ['5', false, 4],
  [0, false, 0],
  [undefined, true, 1],
  ['2.4K', true, '2.4K'],
  ['many', false, 'many'],
])('%p likes, collected %s, become %p', (like_num, isOn, after) => {
  // The role starts in the opposite state; if it already matched the wish, withCollect would
  // return it unchanged.
  const role = { id: 'r1', like_num, collect_status: isOn ? undefined : 'collect' };
  expect(withCollect(role, isOn).like_num).toBe(after);
});

test('the main picture stands first and once', () => {
  expect(picturesOf({ role_avatar_full: 'b', role_avatar_full_list: ['a', 'b', 'c'] })).toEqual([
    'b',
    'a',
    'c',
  ]);
});
