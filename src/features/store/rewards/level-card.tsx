/*
 * Draws one level of the top-up event as a card with its name, a sticker, the hearts it gives and
 * a claim button. The card keeps no state: its look follows from level.status and busy, and the
 * claim itself is left to onClaim. An unclaimed level has a red dot and a button that works, a
 * claimed one lies under a veil with a check mark, and with another status the button is merely
 * dimmed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { RebateLevel } from '@/core/api/hearts-records';
import { useLocalize } from '@/i18n/use-localize';
import type { StickerName } from '@/icons/stickers';
import { IconChecked, IconHeart, IconStar } from '@/icons/store-icons';
import { useTheme } from '@/theme/theme-provider';
import { Sticker } from '@/ui/pictures/sticker';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';

import { REWARD_MOCK_REWARD_CARD_WIDTH } from '../constants';

/**
 * Looked up by the level's name. The type is Partial, so a name that is not listed gives
 * undefined, for which the card falls back to 'hearts1'.
 */
const ART: Partial<Record<string, StickerName>> = {
  L1: 'hearts2',
  L2: 'hearts3',
  L3: 'hearts4',
  L4: 'hearts5',
  L5: 'hearts6',
  L6: 'hearts7',
};

interface LevelCardProps {
  level: RebateLevel;
  /** Its own claim is on its way. */
  busy: boolean;
  /**
   * Runs only for an unclaimed level that is not busy, because the button is disabled otherwise.
   */
  onClaim: () => void;
}

export function LevelCard({ level, busy, onClaim }: LevelCardProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { colors, fontWeight } = theme;
  // Enables the button, shows the dot and keeps the button from being dimmed. While busy the
  // button is disabled too, but it stays at full opacity, since the dimming looks at this value
  // alone.
  const waits = level.status === 'unclaimed';
  // Used for the button's text and, after the level's name, for its accessibility label, so that a
  // screen reader can tell the cards' buttons apart.
  const claim = localize('pay.claimBtn');
  return (
    <LinearGradient colors={[colors.card, colors.soft]} style={styles.card}>
      <View style={[styles.row, styles.name, { borderColor: colors.brandSoft }]}>
        <IconStar width={8} height={8} />
        <Font style={fontWeight.semibold}>{level.level}</Font>
        <IconStar width={8} height={8} />
      </View>
      <Sticker name={ART[level.level] ?? 'hearts1'} size={42} />
      <View style={styles.row}>
        <IconHeart width={18} height={18} color={colors.brand} />
        <Font style={fontWeight.semibold}>{level.rebate}</Font>
      </View>
      <Press
        accessibilityLabel={`${level.level}: ${claim}`}
        disabled={!waits || busy}
        onPress={onClaim}
        hitSlop={10}
        style={[styles.row, styles.button, theme.background.background4, !waits && styles.idle]}
      >
        {busy && <ActivityIndicator color={colors.onBrand} style={styles.spinner} />}
        <Font numberOfLines={1} style={[fontWeight.semibold, theme.fontColor.color8]}>
          {claim}
        </Font>
      </Press>
      {waits && <RedDot dotStyle={styles.dot} />}
      {level.status === 'claimed' && (
        <View style={styles.veil}>
          <IconChecked width={30} height={30} color={colors.onBrand} />
        </View>
      )}
    </LinearGradient>
  );
}

/**
 * The card's width must stay the shared constant: top-up-levels computes the track and its fill
 * from the same number, and another width here would move the marks away from them. The veil is
 * absolute and comes last, so it covers the content without taking part in the layout.
 */
const styles = StyleSheet.create({
  card: {
    width: REWARD_MOCK_REWARD_CARD_WIDTH,
    height: 125,
    paddingHorizontal: 9,
    paddingVertical: 8,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3 },
  name: { paddingBottom: 2, borderBottomWidth: 1, gap: 6 },
  button: { height: 24, borderRadius: 12, gap: 0 },
  idle: { opacity: 0.5 },
  spinner: { transform: [{ scale: 0.6 }] },
  dot: { top: 3, right: 3 },
  veil: {
    position: 'absolute',
    inset: 1,
    borderRadius: 8,
    backgroundColor: 'rgba(24,11,45,0.45)',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
