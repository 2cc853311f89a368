import { StyleSheet, View } from 'react-native';

import { ROLE_STATUS } from '@/core/codes';
import { fillAvatar } from '@/core/default-avatar';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/avatar';

export const useIsBanned = () =>
  useAppSelector(({ role }) => role.roleInfo?.role_status === ROLE_STATUS.banned);

/** Lies over whatever a banned character no longer offers. */
export function BannedVeil({ radius }: { radius: number }) {
  const { isDarkTheme } = useTheme();
  const backgroundColor = isDarkTheme ? 'rgba(0,0,0,0.5)' : 'rgba(255,255,255,0.7)';
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, { borderRadius: radius, backgroundColor }]} />
  );
}

/** The open character, in a circle. */
export function CharacterFace({ size }: { size: number }) {
  const address = useAppSelector(({ role }) => role.roleInfo?.role_avatar_full);
  const isBanned = useIsBanned();
  return (
    <View>
      <Avatar
        source={{ uri: fillAvatar(address) }}
        style={{ width: size, height: size, borderRadius: size / 2 }}
      />
      {isBanned && <BannedVeil radius={size / 2} />}
    </View>
  );
}
