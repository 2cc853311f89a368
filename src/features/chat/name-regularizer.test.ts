/*
 * Checks the cut at three characters, including emoji and missing names.
 */
import { nameRegularizer } from './name-regularizer';

test.each([
  ['Ann', 'Ann'],
  ['Anne', 'Ann...'],
  ['An🌙e', 'An🌙...'],
  [undefined, ''],
])('three characters of %s read "%s"', (name, shown) => expect(nameRegularizer(name, 3)).toBe(shown));
