/*
 * Draws the button that starts a dream draw, with what the next draw costs beneath its title. It
 * keeps no state: the caller passes in the count of free draws and the busy flag, and gets the
 * press back. The user's price group, read from the store, affects the price shown and not whether
 * the button can be pressed.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { DREAM_FREE_PLAY_NUM, DREAM_PLAY_COST } from '@/core/api/dream';
import { dealDiscount20 } from '@/core/discount';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { HeartAmount } from '@/ui/heart-amount';
import { Press } from '@/ui/press';
import { PriceTag } from '@/ui/price-tag';
import { Font } from '@/ui/text/font';

import { WHITE } from './dream-look';
import { Jewel } from './gilded';

interface DrawButtonProps {
  title: string;
  /** No price is shown while this is unknown. */
  freeLeft: number | undefined;
  /**
   * Disables the button and puts a spinner before the title; the price line stays as it is.
   */
  busy: boolean;
  onPress: () => void;
}

export function DrawButton({ title, freeLeft, busy, onPress }: DrawButtonProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const group = useAppSelector(({ user }) => user.user?.newyear_group);
  // Unknown is neither paid nor free. With undefined the title stands alone, with 0 the heart
  // price appears, and with 2 the localized tip is followed by 2 and the free allowance. The price
  // tag needs both a paid draw and group B.
  const isPaid = freeLeft !== undefined && freeLeft <= 0;
  return (
    <View>
      <Press testID="draw-dream" disabled={busy} aria-busy={busy} onPress={onPress}>
        <Jewel style={styles.face}>
          <View style={styles.label}>
            {busy && <ActivityIndicator size="small" color={WHITE.color} />}
            <Font style={[theme.font.font18, theme.fontWeight.semibold, WHITE, styles.title]}>{title}</Font>
          </View>
          {isPaid && <HeartAmount amount={dealDiscount20(DREAM_PLAY_COST, group)} size={13} {...WHITE} />}
          {!isPaid && freeLeft !== undefined && (
            <Font
              style={WHITE}
            >{`${localize('dream.home_draw_btn_tips')} (${freeLeft}/${DREAM_FREE_PLAY_NUM})`}</Font>
          )}
        </Jewel>
      </Press>
      {isPaid && group === 'B' && <PriceTag isDiscounted />}
    </View>
  );
}

const styles = StyleSheet.create({
  face: { paddingHorizontal: 20, paddingVertical: 6 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  title: { flexShrink: 1, textAlign: 'center' },
});
