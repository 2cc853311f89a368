import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

/** The warm ground behind the top of the creator's pages. Their top bars let it through with `CLEAR_BAR`. */
export function Glow() {
  const { brandSoft, page } = useTheme().theme.colors;
  return <LinearGradient pointerEvents="none" colors={[brandSoft, page]} style={styles.glow} />;
}

export const CLEAR_BAR = { bottomLine: false, navigationStyle: { backgroundColor: 'transparent' } };

const styles = StyleSheet.create({ glow: { position: 'absolute', top: 0, left: 0, right: 0, height: 340 } });
