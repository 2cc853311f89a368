/*
 * Lays two round buttons over the lower right of a screen, one to refresh and one to create, with
 * the refresh price between them. Taps go straight to the two callbacks; the component itself
 * keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';

import { useLocalize } from '@/i18n/use-localize';
import { Icon372 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';

import { HeartPrice } from '../heart-price';
import { useForumPrices } from '../prices';

/** Below the last post, so that it can be scrolled clear of the buttons. */
export const FLOATING_ROOM = 130;

/**
 * Drawn in a 24 by 24 box: an open arc of radius 8 round the centre, a short line on to (20, 8.5),
 * and the arrow head with its corner at that same point.
 */
const ROUND_ARROW = 'M20 12a8 8 0 1 1-2.6-5.9L20 8.5M20 3.5v5h-5';

export function FloatingButtons({ onRefresh, onCreate }: { onRefresh: () => void; onCreate: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const prices = useForumPrices();
  // `box-none` lets touches beside the buttons reach what lies below the column. The offset adds
  // to the safe area: an inset of 34 puts the column 54 above the edge.
  return (
    <View pointerEvents="box-none" style={[styles.column, { bottom: bottom + 20 }]}>
      <IconButton
        label={localize('common.spoken.refresh')}
        onPress={onRefresh}
        style={[styles.disc, styles.outlined, theme.background.background1, theme.borderColor.borderColor8]}
      >
        <Svg width={26} height={26} viewBox="0 0 24 24" fill="none">
          <Path
            d={ROUND_ARROW}
            stroke={theme.colors.brand}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      </IconButton>
      <View pointerEvents="none" style={styles.price}>
        <HeartPrice cost={prices.refresh} />
      </View>
      <IconButton
        label={localize('forum.createForumPostPopup.title')}
        onPress={onCreate}
        style={[styles.disc, theme.background.background4]}
      >
        <Icon372 width={26} height={26} color={theme.colors.onBrand} />
      </IconButton>
    </View>
  );
}

/**
 * The negative margin pulls the price up over the disc's lower edge; as the price takes no
 * touches, a tap there still refreshes.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', right: 16, alignItems: 'center' },
  disc: { width: 58, height: 58, borderRadius: 29, boxShadow: '0 4px 14px rgba(20,12,18,0.22)' },
  outlined: { borderWidth: StyleSheet.hairlineWidth },
  price: { marginTop: -12, marginBottom: 12 },
});
