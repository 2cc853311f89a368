import { View } from 'react-native';

import { Icon36 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';

/** At the end of a row. It points down while the section below the row is open. */
export function Chevron({ isOpen = false }: { isOpen?: boolean }) {
  const { theme } = useTheme();
  return (
    <View style={isOpen && { transform: [{ rotate: '90deg' }] }}>
      <Icon36 width={9} height={15} color={theme.colors.muted} />
    </View>
  );
}
