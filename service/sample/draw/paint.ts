/** Small tools for building pictures out of SVG text. */

export type Point = readonly [number, number];

/** Repeatable chance: the same name always draws the same picture. */
export function chance(name: string) {
  // An FNV-1a hash turns the name into a 32-bit seed; Math.imul keeps the product within 32 bits,
  // where plain multiplication would lose the low digits.
  let state = 2166136261;
  for (const letter of name) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  const next = () => {
    // The sum may leave the 32-bit range, but the bit operators of the next step cut it back.
    state = Math.imul(state ^ (state >>> 15), 2246822519) + 0x9e3779b9;
    const mixed = Math.imul(state ^ (state >>> 13), 3266489917);
    // `>>> 0` makes the number unsigned, so the result is at least 0 and always below 1. Callers
    // that use it to pick from a list count on that.
    return ((mixed ^ (mixed >>> 16)) >>> 0) / 4294967296;
  };
  // Both functions advance the same state, one step a call, so an extra call shifts whatever is
  // drawn afterwards.
  return { next, between: (from: number, to: number) => from + (to - from) * next() };
}
export type Chance = ReturnType<typeof chance>;

/**
 * Needs the long form #rrggbb. A short '#fff' would be read as 255, 15 and NaN, so short colours
 * may only go straight into a shape.
 */
const channels = (colour: string) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));

/** `share` 0 is `from`, 1 is `to`. */
export function mix(from: string, to: string, share: number) {
  // Keep `share` within 0 and 1, or a channel may no longer fit two digits. Half way from #000000
  // to #ffffff is 127.5, rounded to 128: #808080.
  const target = channels(to);
  return `#${channels(from)
    .map((value, index) => Math.round(value + ((target[index] ?? 0) - value) * share))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}
/**
 * Goes towards a deep violet, not black: #000000 with the default share becomes #07040c.
 */
export const darker = (colour: string, share = 0.25) => mix(colour, '#1a1030', share);
export const lighter = (colour: string, share = 0.25) => mix(colour, '#fff6ea', share);

export const repeat = (times: number, draw: (index: number) => string) =>
  Array.from({ length: times }, (_, index) => draw(index)).join('');

export const path = (d: string, fill: string, rest = '') => `<path d="${d}" fill="${fill}" ${rest}/>`;
export const line = (d: string, colour: string, width: number, rest = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${rest}/>`;
export const dot = (x: number, y: number, r: number, fill: string, rest = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${rest}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, rest = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${rest}/>`;
export const group = (inside: string, rest = '') => `<g ${rest}>${inside}</g>`;
/**
 * Flips about x = 0, so `inside` should hold one side of something centred there.
 */
export const mirrored = (inside: string) => inside + group(inside, 'transform="scale(-1 1)"');

type Stop = readonly [offset: number, colour: string, opacity?: number];
const stops = (list: readonly Stop[]) =>
  list
    .map(
      ([at, colour, opacity = 1]) =>
        `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');

/**
 * Coordinates are those of the drawing, not of the shape, so one gradient runs on across many
 * shapes.
 */
export const downward = (id: string, top: number, bottom: number, list: readonly Stop[]) =>
  `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="${top}" y2="${bottom}">${stops(list)}</linearGradient>`;
export const around = (id: string, x: number, y: number, r: number, list: readonly Stop[]) =>
  `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${r}">${stops(list)}</radialGradient>`;
/**
 * The filter area is widened by half on every side, since a blur spreads past the shape and would
 * be cut off.
 */
export const blurred = (id: string, size: number) =>
  `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${size}"/></filter>`;
