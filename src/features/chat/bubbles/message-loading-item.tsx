import { StyleSheet, View } from 'react-native';

import { fillAvatar } from '@/core/default-avatar';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/avatar';

/** A reply that is being written. */
export function MessageLoadingItem() {
  const { theme } = useTheme();
  const avatar = useAppSelector(({ role }) => role.roleInfo?.role_avatar_full);
  return (
    <View style={styles.row} testID="typing">
      <Avatar source={{ uri: fillAvatar(avatar) }} style={styles.avatar} />
      <View style={[styles.box, { backgroundColor: theme.colors.card }]}>
        {[0, 1, 2, 3, 4].map((dot) => (
          <View key={dot} style={styles.dot} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 3, padding: 8, paddingLeft: 10 },
  avatar: { width: 34, height: 34, borderRadius: 17 },
  box: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 12,
    borderRadius: 10,
    borderBottomLeftRadius: 0,
  },
  dot: { width: 4, height: 4, borderRadius: 3, backgroundColor: '#f0849d' },
});
