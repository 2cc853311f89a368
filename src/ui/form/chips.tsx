import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

import { Press } from '../press';
import { Font } from '../text/font';

interface ChipsProps<Row> {
  rows: readonly Row[];
  isChosen: (row: Row) => boolean;
  onPress: (row: Row) => void;
  /** "filled": the chosen ones stand on the brand's colour. "outlined": they wear it. */
  look?: 'filled' | 'outlined';
}

/** The part of the row, in percent, that the chips share equally; the gaps take most of the rest. */
const SHARED_ROW = 90;

/** A few choices beside each other. One with a long label grows, and those that no longer fit go below. */
export function Chips<Row extends { value: number | string; label: string; display?: string }>({
  rows,
  isChosen,
  onPress,
  look = 'filled',
}: ChipsProps<Row>) {
  const { theme } = useTheme();
  const { colors } = theme;
  const plain = { backgroundColor: colors.soft, borderColor: colors.soft, color: colors.muted };
  const looks = {
    filled: [
      plain,
      { backgroundColor: colors.brandFill, borderColor: colors.brandFill, color: colors.onBrand },
    ],
    outlined: [
      { backgroundColor: colors.card, borderColor: colors.line, color: colors.text },
      { backgroundColor: colors.card, borderColor: colors.brand, color: colors.brand },
    ],
  } as const;
  return (
    <View style={styles.row}>
      {rows.map((row) => {
        const checked = isChosen(row);
        const { color, ...ground } = looks[look][checked ? 1 : 0];
        return (
          <Press
            key={row.value}
            accessibilityState={{ selected: checked }}
            aria-pressed={checked}
            onPress={() => onPress(row)}
            hitSlop={4}
            style={[styles.chip, { minWidth: `${SHARED_ROW / rows.length}%` }, ground]}
          >
            <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.label, { color }]}>
              {row.display ?? row.label}
            </Font>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 40,
    borderWidth: 1.5,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  label: { textAlign: 'center' },
});
