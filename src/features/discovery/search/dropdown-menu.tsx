/*
 * Shows a button labelled with the current choice and opens a menu near the spot that was pressed.
 * The press position is kept in state and serves as the open flag too: a press sets a point, and
 * closing sets it back to undefined. The choice itself belongs to the caller, so a picked row
 * shows on the button only after the caller passes the new value back in.
 */
import { useState } from 'react';
import { StyleSheet, type GestureResponderEvent } from 'react-native';

import { Icon39 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { AnchoredMenu, pointOf, type Point } from '@/ui/popups/anchored';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

interface DropdownMenuProps {
  items: readonly { label: string; value: string }[];
  value: string;
  /** Also hears of the row that holds already. */
  onChoose: (value: string) => void;
}

/** A button that names the chosen row, and offers all of them. */
export function DropdownMenu({ items, value, onChoose }: DropdownMenuProps) {
  const { theme } = useTheme();
  const [at, setAt] = useState<Point>();
  // A value that matches no item falls back to the first row, which is then also the one marked in
  // the menu.
  const chosen = items.find((item) => item.value === value) ?? items[0];
  const showFilter = (press: GestureResponderEvent) => {
    const { x, y } = pointOf(press);
    setAt({ x: x + 50, y: y + 20 });
  };
  return (
    <>
      <Press onPress={showFilter} hitSlop={6} style={[styles.button, { backgroundColor: theme.colors.soft }]}>
        <Font style={theme.fontWeight.semibold}>{chosen?.label}</Font>
        <Icon39 width={12} height={12} color={theme.colors.muted} />
      </Press>
      <AnchoredMenu
        at={at}
        onClose={() => setAt(undefined)}
        items={items.map((item) => ({
          label: item.label,
          chosen: item === chosen,
          onPress: () => onChoose(item.value),
        }))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
});
