import { useWindowDimensions } from 'react-native';

/** The room that the app has. */
export const useWindowSize = (): { width: number; height: number } => useWindowDimensions();

/** A position that the system reports, counted from the app's own left edge. */
export const fromLeftEdge = (x: number) => x;
