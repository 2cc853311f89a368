/*
 * Draws the offer card of a monthly pass and keeps no state of its own. A StoreItem comes in, its
 * texts fill two halves side by side, then the terms and the buy bar, and taps go back through
 * onBuy and onClaim. The claim button sits in the second half and exists only while button_status
 * is not empty, so the same card serves an offer that can only be bought.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import type { StoreItem } from '@/core/api/hearts-records';
import type { StickerName } from '@/icons/stickers';
import { useTheme } from '@/theme/theme-provider';
import { Sticker } from '@/ui/pictures/sticker';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { HeartAmount } from '@/ui/heart-amount';
import { StatusButton } from '../status-button';

interface MonthlyPassCardProps {
  item: StoreItem;
  onBuy: () => void;
  /**
   * The result type is unknown so that a caller may pass an async function, as CompMessages does
   * with checkServer.
   */
  onClaim: () => unknown;
}

/** All its texts are the service's. */
export function MonthlyPassCard({ item, onBuy, onClaim }: MonthlyPassCardProps) {
  const { theme } = useTheme();
  const { colors } = theme;
  // The !! before a string turns an empty or absent one into false, which renders nothing; a bare
  // empty string outside a text component can fail in React Native. The dashed line is 2 wide and
  // centred on x = 1, so it covers 0 to 2 and fills its Svg exactly.
  return (
    <>
      {!!item.ramaim_string && <Font style={theme.fontColor.color6}>{item.ramaim_string}</Font>}
      <View style={[styles.card, theme.background.background1]}>
        <LinearGradient colors={[colors.brandSoft, colors.card]} style={styles.halves}>
          <Half art="gift" title={item.$1} amount={item.$2} />
          <View style={styles.divider}>
            <Svg width={2} height="100%" style={StyleSheet.absoluteFill}>
              <Line
                x1={1}
                x2={1}
                y1={1}
                y2="100%"
                stroke={colors.faint}
                strokeWidth={2}
                strokeDasharray="2 4"
              />
            </Svg>
          </View>
          <Half art="calendar" title={item.$3} amount={item.$4}>
            {!!item.button_status && (
              <StatusButton
                status={item.button_status}
                title={item.btn_text}
                subject={item.category}
                mark="dot"
                onPress={onClaim}
              />
            )}
          </Half>
        </LinearGradient>
        <Font style={[theme.fontColor.color6, styles.terms]}>{item.$5}</Font>
        <Press
          accessibilityLabel={`${item.category}: ${item.purchase_btn_text}`}
          onPress={onBuy}
          style={[styles.buy, theme.background.background4]}
        >
          <Font style={[theme.font.font16, theme.fontWeight.semibold, theme.fontColor.color8]}>
            {item.purchase_btn_text}
          </Font>
          {!!item.$6 && (
            <View style={[styles.tag, { backgroundColor: colors.onBrand }]}>
              <Font style={[theme.font.font10, theme.fontWeight.semibold, theme.fontColor.color35]}>
                {item.$6}
              </Font>
            </View>
          )}
        </Press>
      </View>
    </>
  );
}

/**
 * Only the calendar half passes children, the claim button; the gift half leaves them out.
 */
interface HalfProps {
  art: StickerName;
  title?: string;
  amount?: string;
  children?: ReactNode;
}

/**
 * Puts the picture beside its title and amount and any children below that row, so a claim button
 * never narrows the texts.
 */
function Half({ art, title, amount, children }: HalfProps) {
  return (
    <View style={styles.half}>
      <View style={styles.share}>
        <Sticker name={art} size={44} />
        <View style={styles.figures}>
          <Font>{title}</Font>
          <HeartAmount amount={amount} size={20} />
        </View>
      </View>
      {children}
    </View>
  );
}

/**
 * The halves take equal shares: in a card 362 wide the divider uses 2 and leaves 180 for either
 * side. The card's hidden overflow lets the square buy bar follow the rounded corners, and the tag
 * is positioned absolutely so that the buy text stays centred with or without it.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 16, overflow: 'hidden', boxShadow: '0 4px 14px rgba(120,30,60,0.14)' },
  halves: { flexDirection: 'row', paddingTop: 18, paddingBottom: 12 },
  half: { flex: 1, paddingHorizontal: 8, alignItems: 'center', gap: 10 },
  share: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  figures: { flexShrink: 1 },
  divider: { width: 2 },
  terms: { textAlign: 'center', paddingHorizontal: 14, paddingBottom: 14 },
  buy: { height: 50, alignItems: 'center', justifyContent: 'center' },
  tag: { position: 'absolute', top: 6, right: 8, paddingVertical: 2, paddingHorizontal: 8, borderRadius: 9 },
});
