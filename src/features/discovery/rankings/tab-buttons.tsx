/*
 * Draws the labels for both tab controls of the rankings and reports presses on them. It returns a
 * bare list of buttons, so the parent has to supply the row, the `tablist` role and the highlight.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/**
 * Each `value` must be unique among the items, since it serves as the React key and decides which
 * tab is chosen.
 */
export interface TabsProps<Value extends string> {
  items: readonly { label: string; value: Value }[];
  activeValue: Value;
  /** Never hears of the tab that is chosen already. */
  onChange: (value: Value) => unknown;
}

/** The labels of a tab control; what marks the chosen one lies behind them. */
export function TabButtons<Value extends string>(
  props: TabsProps<Value> & { size: ViewStyle; fontSize: number },
) {
  const { items, activeValue, onChange, size, fontSize } = props;
  const { theme } = useTheme();
  return items.map(({ label, value }) => {
    // The chosen tab is disabled, which is what keeps `onChange` from firing for it.
    const isChosen = value === activeValue;
    const color = isChosen ? theme.colors.brand : theme.colors.muted;
    return (
      <Press
        key={value}
        accessibilityRole="tab"
        aria-selected={isChosen}
        disabled={isChosen}
        onPress={() => onChange(value)}
        style={[styles.tab, size]}
      >
        <Font numberOfLines={1} style={[theme.fontWeight.semibold, { fontSize, color }]}>
          {label}
        </Font>
      </Press>
    );
  });
}

const styles = StyleSheet.create({ tab: { alignItems: 'center', justifyContent: 'center' } });
