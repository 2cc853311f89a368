import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

/** The app's own sign: the smiling speech bubble of its icon. */
export function AppMark({ size }: { size: number }) {
  // In the browser a covered screen is not drawn, and neither is a colour that only its copy defines.
  const ground = useId();
  return (
    <Svg width={size} height={size} viewBox="0 0 1024 1024">
      <Defs>
        <LinearGradient id={ground} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#F797AE" />
          <Stop offset="0.55" stopColor="#E0567C" />
          <Stop offset="1" stopColor="#B72A52" />
        </LinearGradient>
      </Defs>
      <Rect width={1024} height={1024} rx={250} fill={`url(#${ground})`} />
      <Path
        d="M512 226c-168 0-300 112-300 256 0 84 45 158 116 205-4 44-22 82-52 112 62-4 118-26 162-64 24 4 49 6 74 6 168 0 300-112 300-259S680 226 512 226z"
        fill="#fff"
      />
      <Path
        d="M392 470c0-26 34-26 34 0M598 470c0-26 34-26 34 0M432 556c44 42 116 42 160 0"
        fill="none"
        stroke="#CB3A62"
        strokeWidth={30}
        strokeLinecap="round"
      />
      <Path
        d="M760 172c8 52 28 72 80 80-52 8-72 28-80 80-8-52-28-72-80-80 52-8 72-28 80-80z"
        fill="#FFE3B8"
      />
    </Svg>
  );
}
