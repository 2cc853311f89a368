/*
 * Runs `picker` over rising seeds with one shared `read` list, since the order in which entries
 * return rests on what earlier calls noted there.
 */
import { picker, type Read } from './pick';

const LETTERS = [...'abcd'];

test('an entry returns after all others, also with gaps between the seeds; a pair after all other pairs', () => {
  const read: Read = [];
  const pairs = Array.from({ length: 16 }, (_, turn) => {
    const pick = picker('', turn * 3, read);
    return pick('first', LETTERS) + pick('second', [...'efgh']);
  });
  expect(new Set(pairs).size).toBe(16);
  for (let round = 0; round < 4; round++)
    expect(
      pairs
        .slice(round * 4, round * 4 + 4)
        .map(([first]) => first)
        .sort(),
    ).toEqual(LETTERS);
});

test('the same arguments give the same, and the later entries wait for the first ones', () => {
  const choices = () => {
    const read: Read = [];
    return Array.from({ length: 7 }, (_, seed) => picker('', seed, read)('', LETTERS, [...'xyz'])).join('');
  };
  expect(choices()).toBe(choices());
  // Unread entries have the age -1 and the sort is stable, so x, y and z come in list order once a
  // to d have been read.
  expect(choices()).toMatch(/^[abcd]{4}xyz$/);
});
