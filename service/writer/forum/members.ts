import { sampleCreators } from '../../sample/creators';

/** Who wrote something. An anonymous author has a colour in place of a picture. */
export interface Author {
  name: string;
  /** Stored path. */
  picture?: string;
  color?: string;
  /** Of a character. */
  roleId?: string;
}

const NAMES = [
  'mothlight',
  'Penny Farthing',
  'soup_enthusiast',
  'Juniper',
  'two left socks',
  'Kasimir',
  'lofi lighthouse',
  'Aunt Vera',
  'static_owl',
  'Rosalind K.',
  'nightbus 42',
  'Bartholomew',
  'tiny trumpet',
  'Odile',
  'crumb_collector',
  'Wendell',
  'almost awake',
  'Ingrid B.',
  'third_biscuit',
  'Tobias',
  'paper boat',
  'Marisol',
  'quiet kazoo',
  'Uncle Fitz',
  'late_bloomer',
  'Noor',
  'Sunday driver',
];

const ALIASES = [
  'Masked Otter',
  'Shy Heron',
  'Hidden Fox',
  'Quiet Badger',
  'Nameless Newt',
  'Veiled Lynx',
  'Passing Crow',
  'Faceless Frog',
  'Unknown Hare',
  'Distant Whale',
  'Cloaked Moth',
  'Wary Wren',
  'Lurking Lemur',
];

/** Never those of other members, so that nobody is taken for the user. */
const OWN_ALIASES = ['Secret Swan', 'Mystery Mole', 'Incognito Ibis', 'Phantom Panda', 'Elusive Elk'];

/** Dark enough for a white letter. */
const COLORS = ['#7B61C9', '#2F7F9E', '#C2571F', '#3D8455', '#B0457E', '#5468C4', '#8A6A2B'];

const alias = (names: string[], seed: number): Author => ({
  name: names[seed % names.length]!,
  color: COLORS[seed % COLORS.length]!,
});

export const ownAlias = (seed: number) => alias(OWN_ALIASES, seed);

/** A made-up member; every third one is anonymous. Neighbouring seeds give different ones. */
export function member(seed: number): Author {
  if (seed % 3 === 2) return alias(ALIASES, seed);
  const place = (seed - Math.floor(seed / 3)) % NAMES.length;
  return { name: NAMES[place]!, picture: `sample/${sampleCreators[place % sampleCreators.length]!.picture}` };
}

/** Whom posts are about in a forum without characters. */
export const LOCAL_HEROES = ['Captain Wick', 'Miss Amberly', 'Old Jonas', 'Doctor Plum', 'Cousin Flora'];
