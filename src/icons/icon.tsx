import { View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { Box, Picture } from '@/icons/picture';

export interface IconProps {
  color?: string;
  width?: number;
  height?: number;
  /** Second paint of the few icons that have one. */
  color2?: string;
  /** Paint of the disc behind the picture, where there is one. */
  bgColor?: string;
  /** For the view around the canvas; most icons ignore it. */
  style?: StyleProp<ViewStyle>;
}

type PaintProp = 'color' | 'color2' | 'bgColor';

interface Shape {
  picture: Picture;
  /** Drawn as a line this wide, in units of the grid; filled when left out. */
  line?: number;
  /**
   * Units of the grid left free around the picture and its line: on all sides, or left, top, right, bottom. Left out,
   * the picture keeps the place that it has among its kind, so that icons of one grid look equally large.
   */
  margin?: number | Box;
  /** A prop or a fixed colour; `color` when left out. */
  paint?: PaintProp | 'white' | `#${string}`;
  opacity?: number;
}

/** One number for a square. */
type Size = number | readonly [width: number, height: number];

interface Drawing extends Shape {
  grid: Size;
  /** Of the canvas when the caller says nothing; 20 when left out. */
  size?: Size;
  /**
   * "square": both sides follow `width`. "fixed": the caller has no say. "crop": the picture never scales, one unit
   * of the grid is one of the layout, from the top left corner.
   */
  sizing?: 'square' | 'fixed' | 'crop';
  /** Default paints; a paint without one is not drawn unless the caller gives it. */
  color?: string;
  color2?: string;
  bgColor?: string;
  /** An empty `color` counts as none given. */
  emptyIsMissing?: boolean;
  takesStyle?: boolean;
  /** Of the view around the canvas. */
  style?: ViewStyle;
  /** Further shapes, drawn over the first. */
  over?: readonly Shape[];
}

export function icon(drawing: Drawing) {
  const grid = sides(drawing.grid);
  const paths = [drawing, ...(drawing.over ?? [])].map((shape) => toPath(shape, grid));

  return function Icon(props: IconProps) {
    const [width, height] = canvasSize(drawing, props);
    const viewBox = drawing.sizing === 'crop' ? [0, 0, width, height] : [0, 0, ...grid];
    return (
      <View style={drawing.takesStyle ? props.style : drawing.style}>
        <Svg
          width={width}
          height={height}
          viewBox={viewBox.join(' ')}
          fill="none"
          // The canvas cuts a size like 13.6 down to a whole number.
          style={{ minWidth: width, minHeight: height }}
        >
          {paths.map(({ paint, isLine, ...path }, index) => {
            const colour = paintColour(drawing, props, paint);
            return <Path key={index} {...path} {...(isLine ? { stroke: colour } : { fill: colour })} />;
          })}
        </Svg>
      </View>
    );
  };
}

const sides = (size: Size) => (typeof size === 'number' ? ([size, size] as const) : size);

/** The pictures are drawn on a square of this size, with lines two wide. */
const OWN_GRID = 24;

/** One scale for both directions, the picture in the middle of its place. */
function toPath(
  { picture, line = 0, margin, paint = 'color', opacity }: Shape,
  grid: readonly [number, number],
) {
  const [left, top, right, bottom] = picture.box;
  const [placeLeft, placeTop, placeRight, placeBottom] = placeOf(picture.box, margin, grid);
  const scale = Math.min(
    (placeRight - placeLeft - line) / (right - left),
    (placeBottom - placeTop - line) / (bottom - top),
  );
  const x = (placeLeft + placeRight - scale * (left + right)) / 2;
  const y = (placeTop + placeBottom - scale * (top + bottom)) / 2;
  const place = {
    d: picture.d,
    transform: [scale, 0, 0, scale, x, y] as Matrix,
    paint,
    opacity,
    isLine: line > 0,
  };
  return line
    ? {
        ...place,
        strokeWidth: line / scale,
        strokeLinecap: 'round' as const,
        strokeLinejoin: 'round' as const,
      }
    : place;
}

function placeOf(
  [left, top, right, bottom]: Box,
  margin: Shape['margin'],
  [width, height]: readonly [number, number],
): Box {
  if (margin === undefined) {
    const scale = Math.min(width, height) / OWN_GRID;
    const x = (width - OWN_GRID * scale) / 2;
    const y = (height - OWN_GRID * scale) / 2;
    return [x + (left - 1) * scale, y + (top - 1) * scale, x + (right + 1) * scale, y + (bottom + 1) * scale];
  }
  const [freeLeft, freeTop, freeRight, freeBottom] =
    typeof margin === 'number' ? [margin, margin, margin, margin] : margin;
  return [freeLeft, freeTop, width - freeRight, height - freeBottom];
}

type Matrix = [number, number, number, number, number, number];

function canvasSize({ size = 20, sizing }: Drawing, { width, height }: IconProps): readonly [number, number] {
  const [defaultWidth, defaultHeight] = sides(size);
  if (sizing === 'fixed') return [defaultWidth, defaultHeight];
  const across = width ?? defaultWidth;
  return [across, sizing === 'square' ? across : (height ?? defaultHeight)];
}

function paintColour(drawing: Drawing, props: IconProps, paint: NonNullable<Shape['paint']>): string {
  if (paint !== 'color' && paint !== 'color2' && paint !== 'bgColor') return paint;
  const given = drawing.emptyIsMissing ? props[paint] || undefined : props[paint];
  return given ?? drawing[paint] ?? 'none';
}
