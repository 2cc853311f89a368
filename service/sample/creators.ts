import { stableId } from './stable-id';
import type { SampleCreator } from './types';

const names = [
  'lanternfox',
  'oldoak',
  'drfable',
  'moss',
  'velvet',
  'bee',
  'northernlou',
] as const;

/** Ids of the creators, for the characters' files. */
export const CREATOR = Object.fromEntries(names.map((name) => [name, stableId(`creator ${name}`)])) as Record<
  (typeof names)[number],
  string
>;

export const sampleCreators: SampleCreator[] = [];
