/*
 * Draws a label in a row, with an asterisk behind it when the field is required.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

import { Font } from '../text/font';

interface LabelProps {
  label: string;
  required?: boolean;
  /**
   * Comes after the row's own style, so it can change the 20 of padding below.
   */
  wrapStyle?: StyleProp<ViewStyle>;
}

/** Stands over a form field. */
export function Label({ label, required = false, wrapStyle }: LabelProps) {
  const { theme } = useTheme();
  // Shared by both texts: they differ in colour alone.
  const bold = [theme.font.font14, theme.fontWeight.semibold];
  return (
    <View style={[styles.row, wrapStyle]}>
      <Font style={[bold, theme.fontColor.color5]}>{label}</Font>
      {required && <Font style={[bold, theme.fontColor.color1]}>*</Font>}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', paddingBottom: 20 } });
