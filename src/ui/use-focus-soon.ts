import { useEffect, useRef } from 'react';
import { Platform, type TextInput } from 'react-native';

/** Android opens the keyboard only for a window that has come to the front. */
const WINDOW_OPENS = Platform.OS === 'android' ? 250 : 0;

/** For the field of a popup. With `autoFocus` its window is not there yet, and no keyboard comes. */
export function useFocusSoon(delay = 16.7) {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), Math.max(delay, WINDOW_OPENS));
    return () => clearTimeout(timer);
  }, [delay]);
  return field;
}
