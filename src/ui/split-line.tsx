/*
 * Draws a line half a point high in a grey chosen by the theme; customStyle comes last and can
 * override both.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

/** A hairline between rows. */
export function SpiltLine({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) {
  const { isDarkTheme } = useTheme();
  return (
    <View style={[{ height: 0.5, backgroundColor: isDarkTheme ? '#5e5e5e' : '#D9D9D9' }, customStyle]} />
  );
}
