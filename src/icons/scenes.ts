/** One layer of a scene: filled with `fill`, or drawn as a line `line` wide. Layers lie over each other in their order. */
export interface Layer {
  d: string;
  fill?: Paint;
  stroke?: Paint;
  line?: number;
  opacity?: number;
}

/** By purpose, so that one drawing suits both themes. */
export type Paint = 'ground' | 'body' | 'paper' | 'ink' | 'rose' | 'blush' | 'gold' | 'sky';

const BODY =
  'M70 42c21 0 35 12.600 35 29.400s-14 29.400-35 29.400c-4.200 0-8.400-.560-11.900-1.700L44.800 106.400c-2.100 1-4.200-.840-3.600-3.100l2.500-10.200C38.500 87.600 35 80.100 35 71.400 35 54.600 49 42 70 42z';
const SHADOW: Layer = { d: 'M42 118a28 4.500 0 1 0 56 0a28 4.500 0 1 0-56 0z', fill: 'ground' };
const asleep: readonly Layer[] = [
  SHADOW,
  { d: BODY, fill: 'body' },
  {
    d: 'M50.400 70q5.600 5.600 11.200 0M78.400 70q5.600 5.600 11.200 0M66.500 82.600h7',
    stroke: 'ink',
    line: 3.6,
  },
];

/** The speech bubble that lives in empty and failed pages, each time busy with something else. */
export const scenes = {
  chats: asleep,
  characters: asleep,
  collection: asleep,
  following: asleep,
  drafts: asleep,
  search: asleep,
  posts: asleep,
  comments: asleep,
  memories: asleep,
  phone: asleep,
  diary: asleep,
  dreams: asleep,
  thoughts: asleep,
  notifications: asleep,
  hearts: asleep,
  activity: asleep,
  creator: asleep,
  trending: asleep,
  offline: asleep,
  banned: asleep,
  deleted: asleep,
  hello: asleep,
} satisfies Record<string, readonly Layer[]>;

export type SceneName = keyof typeof scenes;
