import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';

/** The page, tinted with the colours of the character's picture: so lightly that every text on it can be read. */
export function ChatBackground() {
  const { theme, isDarkTheme } = useTheme();
  // In the dark the tint lightens the page, up to the colour of the bubbles: it lies on a deeper ground there.
  const page = isDarkTheme ? '#09070b' : theme.colors.page;
  const picture = useAppSelector(({ role }) => role.roleInfo?.role_avatar_full);
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.ground, { backgroundColor: page }]}>
      {!!picture && <Image source={{ uri: picture }} blurRadius={60} style={styles.picture} />}
      <LinearGradient colors={[`${page}e0`, `${page}e0`, `${page}eb`]} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { overflow: 'hidden' },
  // A blurred picture fades toward its edges: they lie outside.
  picture: { position: 'absolute', top: -100, right: -100, bottom: -100, left: -100 },
});
