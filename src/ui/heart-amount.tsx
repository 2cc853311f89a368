import { StyleSheet, View } from 'react-native';

import { Icon58 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Font } from './text/font';

interface HeartAmountProps {
  amount?: number | string;
  /** Of the text; the heart follows it. */
  size?: number;
  /** For both. Left out, the heart has the brand's colour and the text the usual one. */
  color?: string;
}

/** The heart sign and a number. */
export function HeartAmount({ amount, size = 14, color }: HeartAmountProps) {
  const { theme } = useTheme();
  return (
    <View style={styles.row}>
      <Icon58 width={size * 1.125} height={size * 0.9} color={color ?? theme.colors.brand} />
      <Font style={[theme.fontWeight.semibold, { fontSize: size, color: color ?? theme.colors.text }]}>
        {amount}
      </Font>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 5 } });
