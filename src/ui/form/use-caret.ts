import { useEffect, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

export interface Caret {
  start: number;
  end: number;
}

export type CaretProps = Pick<TextInputProps, 'selection' | 'onSelectionChange'>;

/** A field has to take its new text before a place in that text means anything to it. */
const SETTLE_MS = 120;

/** For buttons that write into a field where its caret stands. The field takes `props`. */
export function useCaret(focus: () => void) {
  const caret = useRef<Caret>({ start: 0, end: 0 });
  const [forced, setForced] = useState<Caret>();
  // Held for one frame only, or the caret would stick there.
  useEffect(() => {
    if (!forced) return;
    const frame = requestAnimationFrame(() => setForced(undefined));
    return () => cancelAnimationFrame(frame);
  }, [forced]);

  const moveTo = (place: number) => {
    const there = { start: place, end: place };
    caret.current = there;
    const settle = () => {
      caret.current = there;
      setForced(there);
      focus();
    };
    setTimeout(() => requestAnimationFrame(settle), SETTLE_MS);
  };
  const props: CaretProps = {
    selection: forced,
    onSelectionChange: ({ nativeEvent }) => {
      caret.current = nativeEvent.selection;
    },
  };
  return { props, moveTo, read: () => caret.current };
}
