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
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

export function roundedBox(x: number, y: number, width: number, height: number, r: number): string {
  const corner = (toX: number, toY: number) => `a${r} ${r} 0 0 1 ${toX} ${toY}`;
  const [across, down] = [width - 2 * r, height - 2 * r];
  return (
    `M${x + r} ${y}h${across}${corner(r, r)}v${down}${corner(-r, r)}` +
    `h${-across}${corner(-r, -r)}v${-down}${corner(r, -r)}z`
  );
}
