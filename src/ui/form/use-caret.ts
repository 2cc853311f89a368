import { useEffect, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

export interface Caret {
  start: number;
  end: number;
}

export type CaretProps = Pick<TextInputProps, 'selection' | 'onSelectionChange'>;

/** A field has to take its new text before a place in that text means anything to it. */
const SETTLE_MS = 120;

const caretAt = (place: number): Caret => ({ start: place, end: place });

/** For buttons that write into a field where its caret stands, at first at `start`. The field takes `props`. */
export function useCaret(focus: () => void, start = 0) {
  const caret = useRef(caretAt(start));
  /** Where the caret is about to go. Until then the field reports the end of its new text, which is not meant. */
  const pending = useRef<Caret>(undefined);
  const [forced, setForced] = useState<Caret | undefined>(() => caretAt(start));
  // Held for one frame only, or the caret would stick there.
  useEffect(() => {
    if (!forced) return;
    const frame = requestAnimationFrame(() => setForced(undefined));
    return () => cancelAnimationFrame(frame);
  }, [forced]);

  const moveTo = (place: number) => {
    const there = caretAt(place);
    caret.current = pending.current = there;
    const settle = () => {
      if (pending.current !== there) return;
      pending.current = undefined;
      setForced(there);
      focus();
    };
    setTimeout(() => requestAnimationFrame(settle), SETTLE_MS);
  };
  const props: CaretProps = {
    selection: forced,
    onSelectionChange: ({ nativeEvent }) => {
      if (!pending.current) caret.current = nativeEvent.selection;
    },
  };
  return { props, moveTo, read: () => caret.current };
}
