/*
 * Draws the background for a character's creation time: a translucent rounded chip and a small
 * triangle to its right. The combined component only lays the two out in a row and passes its
 * prefixed props on to them.
 */
import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

/**
 * Shared by both shapes, but each sets its own defaults: 5 by 7 for the triangle, 120 by 18 for
 * the chip.
 */
interface ShapeProps {
  width?: number;
  height?: number;
  fillColor?: string;
  fillOpacity?: number;
}

/** Points from the chip with a character's day of creation to its clock. */
export const IconTriangle = ({
  width = 5,
  height = 7,
  fillColor = 'white',
  fillOpacity = 0.25,
}: ShapeProps) => (
  <Svg width={width} height={height} viewBox="0 0 5 7">
    <Path d="M0 0V6.06L5 3.06Z" fill={fillColor} fillOpacity={fillOpacity} />
  </Svg>
);

/**
 * Without a viewBox the rectangle is drawn in the units of width and height, so the corner radius
 * stays 8 at any size. At the default height of 18 that leaves 2 units of straight edge at each
 * end.
 */
export const IconTimeBackground = ({
  width = 120,
  height = 18,
  fillColor = 'white',
  fillOpacity = 0.25,
}: ShapeProps) => (
  <Svg width={width} height={height}>
    <Rect width={width} height={height} rx={8} fill={fillColor} fillOpacity={fillOpacity} />
  </Svg>
);

/**
 * The bg and triangle prefixes keep the two sets of measurements apart.
 */
interface TimeBackgroundProps {
  bgWidth?: number;
  bgHeight?: number;
  bgFillColor?: string;
  bgFillOpacity?: number;
  triangleWidth?: number;
  triangleHeight?: number;
  triangleFillColor?: string;
  triangleFillOpacity?: number;
}

/**
 * Props left out arrive as undefined, which makes the shapes use their own defaults; null would
 * not. By default the row is 120 + 5 = 125 wide, and the triangle is centered against the chip's
 * height of 18.
 */
export const IconTimeBackgroundWithTriangle = (props: TimeBackgroundProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center' }}>
    <IconTimeBackground
      width={props.bgWidth}
      height={props.bgHeight}
      fillColor={props.bgFillColor}
      fillOpacity={props.bgFillOpacity}
    />
    <IconTriangle
      width={props.triangleWidth}
      height={props.triangleHeight}
      fillColor={props.triangleFillColor}
      fillOpacity={props.triangleFillOpacity}
    />
  </View>
);
