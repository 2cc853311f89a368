/*
 * Shows the user's balance of hearts on a gradient card. The number comes straight from the Redux
 * user, so a claim or purchase that updates the store changes it here without any call from the
 * page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { Icon58 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Sticker } from '@/ui/pictures/sticker';
import { Font } from '@/ui/text/font';

import { PAGE_MARGIN } from './constants';

const PLUM = '#7E3A9B';

export function HeartBalanceHeader() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Reads 0 as well while the store holds no user.
  const hearts = useAppSelector(({ user }) => user.user?.messages ?? 0);
  const ink = [theme.fontWeight.semibold, theme.fontColor.color8];
  return (
    <View style={styles.place}>
      <LinearGradient
        colors={[theme.colors.brandFill, PLUM]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.card}
      >
        <View style={[styles.glow, styles.glowLeft]} />
        <View style={[styles.glow, styles.glowRight]} />
        <Sticker name="heartHug" size={68} />
        <Font style={[theme.font.font16, ink, styles.label]}>{localize('profile.myMessages.label')}</Font>
        <Font testID="heart-balance" style={[ink, styles.amount]}>
          {hearts}
        </Font>
        <Icon58 width={20} height={20} color={theme.colors.onBrand} />
      </LinearGradient>
    </View>
  );
}

/**
 * The glows are circles of 150 points that hang over the card's edges, and `overflow: 'hidden'`
 * cuts them off. The left one starts at -66, so 84 points of its width remain; the right one
 * starts 84 above the card, so its lowest 66 points show.
 */
const styles = StyleSheet.create({
  place: {
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    paddingHorizontal: PAGE_MARGIN,
    marginBottom: 8,
  },
  card: {
    height: 92,
    paddingLeft: 12,
    paddingRight: 20,
    borderRadius: 20,
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  glow: { position: 'absolute', width: 150, height: 150, borderRadius: 75, backgroundColor: '#FFFFFF14' },
  glowLeft: { left: -66, top: -6 },
  glowRight: { right: -36, top: -84 },
  label: { flex: 1, textAlign: 'left' },
  amount: { fontSize: 28 },
});
