import { StyleSheet, type TextInputProps } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

import { Font } from '../text/font';
import { Field } from './field';

/** "12/200" below a field, coloured once the text is too long. */
export function Counter({ count, longest }: { count: number; longest: number }) {
  const { theme } = useTheme();
  return (
    <Font style={[styles.count, count > longest ? theme.fontColor.color1 : theme.fontColor.color6]}>
      {count}/{longest}
    </Font>
  );
}

interface CountedFieldProps extends TextInputProps {
  value: string;
  longest: number;
  /** Has to measure as the form's own check does: `countCodePoints`, or UTF-16 units when left out. */
  lengthOf?: (text: string) => number;
}

/** Takes more than fits, so that a pasted text can be shortened by hand, and says by how much. */
export const CountedField = ({ longest, lengthOf, ...input }: CountedFieldProps) => (
  <>
    <Field accessibilityLabel={input.placeholder} {...input} />
    <Counter count={lengthOf ? lengthOf(input.value) : input.value.length} longest={longest} />
  </>
);

const styles = StyleSheet.create({ count: { alignSelf: 'flex-end', paddingTop: 6 } });
