import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { handleHaptics } from '@/platform/haptics';

import { pointOf, type Point } from '../popups/anchored';

/** One menu for all rows of a list. The row stays chosen after the menu has closed, for the dialog that follows. */
export function useRowMenu<Row>() {
  const [chosen, setChosen] = useState<Row>();
  const [at, setAt] = useState<Point>();
  const openMenu = (event: GestureResponderEvent, row: Row) => {
    handleHaptics();
    setChosen(row);
    setAt(pointOf(event));
  };
  return { chosen, openMenu, menu: { at, onClose: () => setAt(undefined) } };
}
