/** The same by day and by night, but for the three that lie on the page itself: `ground`, `shade` and `cord`. */
export const PAINTS = {
  body: '#F9C6D2',
  ink: '#A3254A',
  paper: '#FFFAF8',
  edge: '#E6D2D6',
  rose: '#D64A70',
  gold: '#F2B84B',
  sky: '#7FA6E8',
  leaf: '#4FA77E',
  violet: '#9A86D8',
  wood: '#C98A5E',
};

export type Paint = keyof typeof PAINTS | 'ground' | 'shade' | 'cord';

/** Filled with `fill`, or drawn as a line `line` wide. */
export interface Layer {
  d: string;
  fill?: Paint;
  stroke?: Paint;
  line?: number;
  dashed?: boolean;
  opacity?: number;
  transform?: string;
}

export type Drawing = readonly Layer[];

export const place = (layers: Drawing, x: number, y: number, scale = 1, turn = 0): Drawing =>
  layers.map((layer) => ({ ...layer, transform: `translate(${x} ${y}) rotate(${turn}) scale(${scale})` }));

/** The speech bubble that lives in the app, drawn around its middle, 72 wide and 68 high with its tail. */
export const BUBBLE =
  'M0-30c21 0 36 13 36 30S21 30 0 30c-4.5 0-8.8-.6-12.7-1.7L-26 37c-2.2 1.2-4.6-.8-4-3.2l2.6-10.6C-32.8 17.7-36 9.3-36 0c0-17 15-30 36-30z';

const CHEEKS = 'M-26 6a4.5 3.2 0 1 0 9 0a4.5 3.2 0 1 0-9 0zM17 6a4.5 3.2 0 1 0 9 0a4.5 3.2 0 1 0-9 0z';

const FACES = {
  happy: 'M-16-2q4.5-6 9 0M7-2q4.5-6 9 0M-6 7q6 6.5 12 0',
  asleep: 'M-17-3q4.5 5 9 0M8-3q4.5 5 9 0M-2.5 8h5',
  sad: 'M-12-3v1M12-3v1M-5 11q5-5 10 0M-17-10l5-2M17-10l-5-2',
  watching: 'M-9-5v2M13-5v2M-1 8q3 2.5 6 0',
  amazed: 'M-12-4v2M12-4v2M0 8v1.5',
} as const;

export type Mood = keyof typeof FACES;

/** `arms` are lines from the edge of the body outwards. */
export const mascot = (mood: Mood, arms?: string): Drawing => [
  ...(arms ? [{ d: arms, stroke: 'body', line: 8 } as const] : []),
  { d: BUBBLE, fill: 'body' },
  { d: 'M-27-6C-25-15-17-21.5-7-23.5', stroke: 'paper', line: 3.5, opacity: 0.7 },
  { d: CHEEKS, fill: 'rose', opacity: 0.35 },
  { d: FACES[mood], stroke: 'ink', line: 3.4 },
];

export const HEART = 'M0 14C-9 7-15 2-15-5a7.8 7.8 0 0 1 15-3.3A7.8 7.8 0 0 1 15-5C15 2 9 7 0 14z';

export const sparkle = (x: number, y: number, size: number, fill: Paint = 'gold') =>
  place([{ d: 'M0-6c.8 4 2 5.2 6 6-4 .8-5.2 2-6 6-.8-4-2-5.2-6-6 4-.8 5.2-2 6-6z', fill }], x, y, size);
