/*
 * Draws the picture of the open character and lays a veil over it when that character is banned.
 * The ban is read from the store by one hook, which the face here and other parts of the chat
 * share, so their looks change together with `roleInfo`.
 */
import { StyleSheet, View } from 'react-native';

import { ROLE_STATUS } from '@/core/codes';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Face } from '@/ui/pictures/face';

/**
 * A `roleInfo` that is not loaded yet counts as not banned.
 */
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
      <Face address={address} size={size} />
      {isBanned && <BannedVeil radius={size / 2} />}
    </View>
  );
}
