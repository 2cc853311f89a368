/*
 * Draws options as radio buttons or tick boxes, in a column or a wrapping row. It keeps no state:
 * the caller passes in the chosen values and hears which one was pressed.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Radio } from '@/ui/form/radio';

export interface ChoicesProps {
  /**
   * The value is the React key as well as what `chosen` is compared with, so it must be unique
   * within one question.
   */
  options: readonly { label: string; value: string }[];
  chosen: readonly string[];
  onPress: (value: string) => void;
  /** Tick boxes, for a question that takes several answers. */
  isSquare?: boolean;
  /**
   * In a row the labels keep their own width; in a column they fill the line.
   */
  inRow?: boolean;
}

export function Choices({ options, chosen, onPress, isSquare, inRow }: ChoicesProps) {
  const { theme } = useTheme();
  return (
    <View style={inRow ? styles.row : styles.column}>
      {options.map(({ label, value }) => (
        <Radio
          key={value}
          label={label}
          isSquare={isSquare}
          checked={chosen.includes(value)}
          onChecked={() => onPress(value)}
          activeColor={theme.colors.brand}
          inActiveColor={theme.colors.muted}
          labelStyle={[styles.label, !inRow && styles.wide]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 32 },
  column: { gap: 18 },
  label: { paddingLeft: 10 },
  wide: { flex: 1 },
});
