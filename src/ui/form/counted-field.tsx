import { StyleSheet, type TextInputProps } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Font } from '../text/font';
import { Field } from './field';

/** Takes more than fits, so that a pasted text can be shortened by hand, and says by how much. */
export function CountedField({ longest, ...input }: TextInputProps & { longest: number; value: string }) {
  const { theme } = useTheme();
  const { length } = input.value;
  return (
    <>
      <Field accessibilityLabel={input.placeholder} {...input} />
      <Font style={[styles.count, length > longest ? theme.fontColor.color1 : theme.fontColor.color6]}>
        {length}/{longest}
      </Font>
    </>
  );
}

const styles = StyleSheet.create({ count: { alignSelf: 'flex-end', paddingTop: 6 } });
