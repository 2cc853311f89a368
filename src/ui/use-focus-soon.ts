import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** For the field of a popup. With `autoFocus` its window is not there yet, and no keyboard comes. */
export function useFocusSoon(delay = 16.7) {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return field;
}
