import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { fillAvatar } from '@/core/default-avatar';
import { Icon85 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';

import { Press } from '../press';
import { Avatar } from './avatar';

interface AvatarButtonProps {
  /** What a screen reader says. */
  label: string;
  address?: string;
  /** A picked picture on its way to the server: it shows at once, under a spinner. */
  uploading?: string;
  onPress: () => unknown;
}

/** A round picture in a form; a tap changes it. */
export function AvatarButton({ label, address, uploading, onPress }: AvatarButtonProps) {
  const { colors } = useTheme().theme;
  return (
    <Press accessibilityLabel={label} onPress={onPress} style={styles.frame}>
      <Avatar source={{ uri: uploading || fillAvatar(address) }} style={styles.picture} />
      {!!uploading && (
        <View style={[styles.picture, styles.busy]}>
          <ActivityIndicator color="#fff" />
        </View>
      )}
      <View style={[styles.badge, { backgroundColor: colors.card }]}>
        <Icon85 />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center' },
  picture: { width: 100, height: 100, borderRadius: 50 },
  badge: { position: 'absolute', right: -4, bottom: -4, padding: 3, borderRadius: 18 },
  busy: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});
