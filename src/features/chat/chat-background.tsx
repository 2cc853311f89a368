import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';

/** The character stands behind the conversation, veiled so far that every text can be read. */
export function ChatBackground() {
  const { theme, isDarkTheme } = useTheme();
  const picture = useAppSelector(({ role }) => role.roleInfo?.role_avatar_full);
  const { page } = theme.colors;
  const veil = isDarkTheme ? ['8c', '66', 'cc'] : ['99', '73', 'd9'];
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, { backgroundColor: page }]}>
      {!!picture && (
        <>
          <Image
            source={{ uri: picture }}
            contentFit="cover"
            transition={200}
            style={StyleSheet.absoluteFill}
          />
          <LinearGradient
            colors={[page + veil[0], page + veil[1], page + veil[2]]}
            locations={[0, 0.4, 1]}
            style={StyleSheet.absoluteFill}
          />
        </>
      )}
    </View>
  );
}
