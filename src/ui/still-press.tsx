import { useRef } from 'react';

import { pointOf, type Point } from './popups/anchored';
import { Press, type PressProps } from './press';

/** A finger that moved further was swiping. */
const STILL = 8;

/** For a page of a carousel: it moves with the finger, so the end of every swipe would count as a tap. */
export function StillPress({ onPress, ...rest }: Omit<PressProps, 'onPressIn'>) {
  const from = useRef<Point>({ x: 0, y: 0 });
  // A key or a screen reader presses at no point at all, and so has not moved.
  const hasMoved = ({ x, y }: Point) =>
    Math.abs(x - from.current.x) > STILL || Math.abs(y - from.current.y) > STILL;
  return (
    <Press
      {...rest}
      onPressIn={(event) => (from.current = pointOf(event))}
      onPress={(event) => !hasMoved(pointOf(event)) && onPress?.(event)}
    />
  );
}
