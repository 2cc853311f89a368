import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

import { HeartAmount } from './heart-amount';
import { Font } from './text/font';

export interface Price {
  /** In hearts, with any discount taken off. */
  cost?: number;
  /** Shown in place of the cost: "Free", or the result of `freeQuota`. */
  free?: string;
  /** Adds the "-20%" badge, unless the action is free. */
  isDiscounted?: boolean;
}

/** "Free(2/3)" while free uses are left. */
export const freeQuota = (word: string, left: number, limit: number) =>
  left > 0 ? `${word}(${left}/${limit})` : undefined;

/** Badges on the upper corners of a paid button. Put it after the button, in a `View` around both. */
export function PriceTag({ cost, free, isDiscounted, testID = 'price' }: Price & { testID?: string }) {
  const { theme } = useTheme();
  const tag = [styles.badge, theme.background.background1, theme.borderColor.borderColor2];
  return (
    <View pointerEvents="none" testID={testID} style={styles.corners}>
      {free ? (
        <View style={tag}>
          <Font style={theme.fontWeight.semibold}>{free}</Font>
        </View>
      ) : (
        <>
          {cost !== undefined && (
            <View style={tag}>
              <HeartAmount amount={cost} size={12} />
            </View>
          )}
          {isDiscounted && (
            <View style={[styles.badge, styles.discount]}>
              <Font style={[theme.fontWeight.semibold, styles.discountText]}>-20%</Font>
            </View>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // High enough to stay clear of a title in two lines.
  corners: { position: 'absolute', top: -16, left: -4, right: -4, flexDirection: 'row-reverse' },
  badge: { height: 24, paddingHorizontal: 8, borderWidth: 1, borderRadius: 12, justifyContent: 'center' },
  discount: { marginRight: 'auto', backgroundColor: '#FFD98A', borderColor: '#FFD98A' },
  discountText: { color: '#5A3600' },
});
