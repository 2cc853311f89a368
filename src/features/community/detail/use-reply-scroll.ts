import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, type RefObject } from 'react';
import { Keyboard } from 'react-native';

/** The comment bar, and a line of air above it. */
const ABOVE_KEYBOARD = 84;

/** Gives the function that notes where Reply was tapped; once the keyboard is up, that row stands just above it. */
export function useReplyScroll<Row>(view: RefObject<FlashListRef<Row> | null>) {
  const tapY = useRef<number>(undefined);
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      const covered = (tapY.current ?? 0) - (endCoordinates.screenY - ABOVE_KEYBOARD);
      const list = view.current;
      if (list && covered > 0)
        list.scrollToOffset({ offset: list.getAbsoluteLastScrollOffset() + covered, animated: true });
      tapY.current = undefined;
    });
    return () => listener.remove();
  }, [view]);
  return (y: number) => {
    tapY.current = Keyboard.isVisible() ? undefined : y;
  };
}
