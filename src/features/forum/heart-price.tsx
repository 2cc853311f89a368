import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { HeartAmount } from '@/ui/heart-amount';

/** What a tap costs, as a badge inside or on a control. */
export function HeartPrice({ cost }: { cost: number }) {
  const { theme } = useTheme();
  return (
    <View pointerEvents="none" testID="price" style={[styles.badge, theme.background.background18]}>
      <HeartAmount amount={cost} size={12} color={theme.colors.brand} />
    </View>
  );
}

const styles = StyleSheet.create({ badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 12 } });
