/*
 * Draws a mask in one colour, scaled from a 24 by 24 box to the given size.
 */
import Svg, { Path } from 'react-native-svg';

/**
 * The second line adds the eyes, which the even-odd fill leaves open as holes.
 */
const MASK =
  'M2 9c0-2 2-3 4-2.5C8 7 10 8 12 8s4-1 6-1.5S22 7 22 9c0 5-2 8.5-5.5 8.5-2 0-3-2-4.5-2s-2.5 2-4.5 2C4 17.5 2 14 2 9z' +
  'M5.5 11c.5 2.5 3 3 4.5 1.5-.5-2-3-2.5-4.5-1.5zM18.5 11c-.5 2.5-3 3-4.5 1.5.5-2 3-2.5 4.5-1.5z';

/** A carnival mask: the sign for "anonymous". */
export const MaskMark = ({ size, color }: { size: number; color: string }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d={MASK} fill={color} fillRule="evenodd" />
  </Svg>
);
