/*
 * Draws a mark and its label as one pressable row. It keeps no state: a press only reports the
 * wish, and the mark changes once the caller passes a new `checked`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Icon71, Icon72, Icon82, Icon83 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';

import { Press } from '../press';
import { Font } from '../text/font';

interface RadioProps {
  checked?: boolean;
  /**
   * Gets the opposite of `checked`, so pressing a checked mark reports false; a group that must
   * keep one choice has to ignore that.
   */
  onChecked: (checked: boolean) => void;
  /**
   * Also what a screen reader says, even when `labelComponent` is drawn instead.
   */
  label?: string;
  /** Replaces the label's text. */
  labelComponent?: ReactNode;
  /**
   * Has no effect on a `labelComponent`.
   */
  labelStyle?: StyleProp<TextStyle>;
  /** A tick box in place of the round mark. */
  isSquare?: boolean;
  activeColor?: string;
  inActiveColor?: string;
}

/** A mark with a label: for one choice, for several, and for agreeing. */
export function Radio({
  checked = false,
  onChecked,
  label,
  inActiveColor = '#F0849D',
  ...props
}: RadioProps) {
  const { theme } = useTheme();
  // Capitalised because JSX takes a lower-case name for a built-in element.
  const [On, Off] = props.isSquare ? [Icon83, Icon82] : [Icon71, Icon72];
  return (
    <Press
      accessibilityRole="checkbox"
      aria-checked={checked}
      accessibilityLabel={label}
      hitSlop={12}
      onPress={() => onChecked(!checked)}
      style={styles.row}
    >
      {checked ? <On color={props.activeColor} /> : <Off color={inActiveColor} />}
      {props.labelComponent ?? (
        <Font style={[styles.label, theme.fontColor.color5, theme.font.font14, props.labelStyle]}>
          {label}
        </Font>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, paddingLeft: 5 },
});
