import { StyleSheet, View, type TextStyle } from 'react-native';

import { getChangeTypeCent, getChangeTypeNum } from '@/core/text/change-type';
import { Icon417, Icon418 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

interface CompChangeProps {
  /** "cent": a percentage, which rises without a sign. "num": a count with its sign. */
  type: 'cent' | 'num';
  numString?: string;
  textStyle?: TextStyle;
}

/** Which way a figure went: an arrow in place of its sign, or a dash. */
export function CompChange({ type, numString = '', textStyle }: CompChangeProps) {
  const { color59, color60, color63, color65 } = useTheme().theme.fontColor;
  const change = type === 'cent' ? getChangeTypeCent(numString) : getChangeTypeNum(numString);
  if (change === 'equal')
    return (
      <Font testID="change-equal" style={[color63, styles.dash]}>
        -
      </Font>
    );
  const isUp = change === 'add';
  const Arrow = isUp ? Icon417 : Icon418;
  return (
    <View testID={`change-${change}`} accessible accessibilityLabel={numString} style={styles.row}>
      <Arrow width={16} height={16} color={(isUp ? color59 : color60).color} />
      <Font style={[isUp ? color59 : color65, textStyle]}>
        {isUp && type === 'cent' ? numString : numString.slice(1)}
      </Font>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 17, flexDirection: 'row', alignItems: 'center' },
  dash: { lineHeight: 17 },
});
