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

/** A few choices of equal width beside each other. */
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
            style={[styles.chip, ground]}
          >
            <Font numberOfLines={1} style={[theme.font.font14, theme.fontWeight.semibold, { color }]}>
              {row.display ?? row.label}
            </Font>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  chip: {
    flex: 1,
    height: 40,
    borderWidth: 1.5,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
});
