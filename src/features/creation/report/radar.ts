/** The geometry of the radar, in the coordinates of its own square. Axis 0 points up, the others follow clockwise. */
export const SIDE = 140;
export const CENTRE = SIDE / 2;
export const RADIUS = 0.53 * SIDE - 10;
/** The outer ring: the full scale of a value. */
export const OUTER = 0.99 * RADIUS;

interface Point {
  x: number;
  y: number;
}

/** "12.5%" gives 0.125; a text without a leading number gives NaN. */
export const toFiniteNumber = (text: string) => parseFloat(text) / (text.trim().endsWith('%') ? 100 : 1);

export const clamp01 = (value: number) => (Number.isFinite(value) ? Math.min(1, Math.max(0, value)) : 0);

export function polarToXY(distance: number, axis: number, axes: number): Point {
  const angle = -Math.PI / 2 + (axis * 2 * Math.PI) / axes;
  return { x: CENTRE + distance * Math.cos(angle), y: CENTRE + distance * Math.sin(angle) };
}

export const valuePoints = (values: readonly string[]) =>
  values.map((value, axis) => polarToXY(OUTER * clamp01(toFiniteNumber(value)), axis, values.length));

export const pointsToString = (points: readonly Point[]) =>
  points.map(({ x, y }) => `${x.toFixed(2)},${y.toFixed(2)}`).join(' ');
