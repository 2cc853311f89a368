import type lucideElements from 'lucide/dist/esm/icons/*.mjs';

/** left, top, right, bottom */
export type Box = readonly [number, number, number, number];

/** Path data, and the box that its lines run in, measured from the middle of the lines. */
export interface Picture {
  d: string;
  box: Box;
}

/**
 * One path for the whole picture: callers pass see-through colours, and separate paths would show darker where
 * they cross.
 */
export function fromLucide(elements: typeof lucideElements, box: Box): Picture {
  return { d: elements.map(([tag, attributes]) => toPath(tag, attributes)).join(''), box };
}

function toPath(tag: string, attributes: Readonly<Record<string, string>>): string {
  const read = (name: string) => Number(attributes[name] ?? 0);
  switch (tag) {
    case 'path':
      return startAbsolute(attributes.d ?? '');
    case 'polyline':
      return `M${attributes.points}`;
    case 'line':
      return `M${read('x1')} ${read('y1')}L${read('x2')} ${read('y2')}`;
    case 'circle':
      return circle(read('cx'), read('cy'), read('r'));
    case 'rect':
      return roundedBox(read('x'), read('y'), read('width'), read('height'), read('rx'));
    default:
      throw new Error(`No path for <${tag}>`);
  }
}

/** Behind another path a leading "m" would count from where that one ended. */
const startAbsolute = (d: string) => (d.startsWith('m') ? `M0 0${d}` : d);

export const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;

/** Among lines: larger than their width by twice `more`. A circle that small would keep a hole. */
export function dot(x: number, y: number, more: number): string {
  const slant = Number((more * Math.SQRT1_2).toFixed(2));
  return (
    `M${x - more} ${y}h${2 * more}M${x} ${y - more}v${2 * more}` +
    `M${x - slant} ${y - slant}l${2 * slant} ${2 * slant}M${x - slant} ${y + slant}l${2 * slant} ${-2 * slant}`
  );
}

export function roundedBox(x: number, y: number, width: number, height: number, r: number): string {
  const corner = (toX: number, toY: number) => `a${r} ${r} 0 0 1 ${toX} ${toY}`;
  const [across, down] = [width - 2 * r, height - 2 * r];
  return (
    `M${x + r} ${y}h${across}${corner(r, r)}v${down}${corner(-r, r)}` +
    `h${-across}${corner(-r, -r)}v${-down}${corner(r, -r)}z`
  );
}

/**
 * Holes of a filled picture: the outline of a line with round ends. They run against the clock and all else with it,
 * which is what cuts them out.
 */
export function tickHole(x: number, y: number, short: number, long: number, width: number): string {
  const k = width * Math.SQRT1_2 * 0.5;
  const [cornerX, cornerY, endX, endY] = [x + short, y + short, x + short + long, y + short - long];
  return outline(width / 2, [
    [x - k, y + k],
    [cornerX - k, cornerY + k, 'round'],
    [cornerX + k, cornerY + k],
    [endX + k, endY + k, 'round'],
    [endX - k, endY - k],
    [cornerX, cornerY - 2 * k],
    [x + k, y - k, 'round'],
  ]);
}

/** From the given point towards the upper right. */
export function slit(x: number, y: number, long: number, width: number): string {
  const k = width * Math.SQRT1_2 * 0.5;
  return outline(width / 2, [
    [x + k, y + k],
    [x + long + k, y - long + k, 'round'],
    [x + long - k, y - long - k],
    [x - k, y - k, 'round'],
  ]);
}

/** A cross with its middle at the given point. */
export function crossHole(x: number, y: number, reach: number, width: number): string {
  const k = width * Math.SQRT1_2 * 0.5;
  const [far, near] = [reach + k, reach - k];
  return outline(width / 2, [
    [x + 2 * k, y],
    [x + far, y - near, 'round'],
    [x + near, y - far],
    [x, y - 2 * k],
    [x - near, y - far, 'round'],
    [x - far, y - near],
    [x - 2 * k, y],
    [x - far, y + near, 'round'],
    [x - near, y + far],
    [x, y + 2 * k],
    [x + near, y + far, 'round'],
    [x + far, y + near],
  ]);
}

/** A corner marked "round" is joined to the next one by an arc. */
function outline(r: number, corners: readonly (readonly [number, number, 'round'?])[]): string {
  const at = (value: number) => value.toFixed(2);
  const [first] = corners;
  const steps = corners.map(([x, y, round], index) => {
    const [nextX, nextY] = corners[index + 1] ?? first!;
    return round
      ? `L${at(x)} ${at(y)}A${at(r)} ${at(r)} 0 0 0 ${at(nextX)} ${at(nextY)}`
      : `L${at(x)} ${at(y)}`;
  });
  return `M${steps.join('').slice(1)}z`;
}
