/*
 * Draws one pack of hearts as a row with a picture, the amount and a price button that calls
 * onBuy. The promotion is steered by isPromoted, which needs both seesEvent and the pack's own
 * show_special, and by isSpecial, which depends on the id. An ordinary promoted pack gets the
 * bonus bubble and the fixed label, while the special one gets a label with a rate instead.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { StoreItem } from '@/core/api/hearts-records';
import { useLocalize } from '@/i18n/use-localize';
import { IconHeart } from '@/icons/store-icons';
import { useTheme } from '@/theme/theme-provider';
import { Sticker } from '@/ui/pictures/sticker';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';

import { PACK_ART } from '../constants';
import { IconBigSale, IconPayMessages } from './badges';

/** The promotion's name, the same in every language. */
const DOUBLE_HEARTS = '100% MORE';

interface HeartPackCardProps {
  item: StoreItem;
  onBuy: () => void;
  /** The regular price of the special pack's hearts. */
  originPrice: string;
  /** Nothing of the promotion shows without it. */
  seesEvent: boolean;
}

export function HeartPackCard({ item, onBuy, originPrice, seesEvent }: HeartPackCardProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { colors } = theme;
  // A pack without a picture still keeps the box of 62, so the amounts of all packs stay in line.
  const art = PACK_ART[item.id];
  // With || an empty price text falls back to btn_text as well, not just a missing one.
  const price = item.btn_text_price || item.btn_text;
  // Also decides on the struck-through price, which needs seesEvent and a given originPrice but
  // does not ask for show_special.
  const isSpecial = item.id === '400messagesspecial';
  // A missing show_special counts as no promotion. For an ordinary promoted pack the bubble
  // repeats item.num, as the bonus is 100%: a pack of 200 shows 200 and +200.
  const isPromoted = seesEvent && item.show_special === true;
  return (
    <View style={isPromoted && styles.promoted}>
      <LinearGradient
        colors={[colors.card, colors.brandSoft]}
        start={{ x: 0.35, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={[styles.card, { borderColor: colors.line }]}
      >
        <View style={styles.art}>{art && <Sticker name={art} size={56} />}</View>
        <View style={styles.amount}>
          <IconHeart color={colors.brand} />
          <Font style={[theme.font.font18, theme.fontWeight.semibold]}>{item.num}</Font>
          {isPromoted && !isSpecial && <IconPayMessages amount={item.num} />}
        </View>
        <Press
          accessibilityLabel={`${item.num} ♥: ${price}`}
          onPress={onBuy}
          hitSlop={10}
          style={[styles.price, theme.background.background4]}
        >
          <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color8]}>
            {price}
            {seesEvent && isSpecial && !!originPrice && (
              <>
                {' '}
                <Font style={styles.origin}>{originPrice}</Font>
              </>
            )}
          </Font>
          {isPromoted && <RedDot dotStyle={styles.dot} />}
        </Press>
      </LinearGradient>
      {isPromoted && (
        <IconBigSale label={isSpecial ? localize('pay.bigMore', { rate: '0/1' }) : DOUBLE_HEARTS} />
      )}
    </View>
  );
}

/**
 * The promoted margin makes room for the golden tab, which rises 12 above the outer view. The tab
 * is a child of that view and not of the gradient, so it is placed against the whole pack.
 */
const styles = StyleSheet.create({
  promoted: { marginTop: 10 },
  card: {
    height: 70,
    paddingLeft: 6,
    paddingRight: 12,
    borderRadius: 16,
    borderWidth: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  art: { width: 62, alignItems: 'center' },
  // On a narrow screen the bonus goes below the number.
  amount: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  price: {
    minWidth: 80,
    height: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
  },
  origin: { fontSize: 11, color: '#FCD7E0', textDecorationLine: 'line-through' },
  dot: { top: 0, right: 0 },
});
