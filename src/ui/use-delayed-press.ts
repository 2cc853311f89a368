import { NavigationContext } from 'expo-router/react-navigation';
import { use, useEffect, useRef } from 'react';

/**
 * For buttons that act some hundred milliseconds after the press: quick presses in a row run the action once.
 * Leaving, another screen in front, or `open` turned false (a closed dialog) drops a press that still waits.
 */
export function useDelayedPress(run: () => unknown, ms: number, open = true): () => void {
  const navigation = use(NavigationContext);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  useEffect(() => {
    const drop = () => clearTimeout(timer.current);
    const stop = open ? navigation?.addListener('blur', drop) : undefined;
    return () => {
      stop?.();
      drop();
    };
  }, [navigation, open]);

  return () => {
    // A closed dialog can still be pressed while it fades out.
    if (!open) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void latest.current(), ms);
  };
}
