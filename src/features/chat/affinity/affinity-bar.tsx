import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon108 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';

interface AffinityBarProps {
  /** From 0 to 1. */
  progress: number;
  /** A score below 0 is drawn in grey. */
  isCold?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The way to the next level, with a heart where the two stand. */
export function AffinityBar({ progress, isCold, style }: AffinityBarProps) {
  const { brand, card, muted, strong } = useTheme().theme.colors;
  const fill = isCold ? muted : brand;
  const percent = Math.round(progress * 100);
  return (
    <View role="progressbar" aria-valuenow={percent} style={[styles.bar, { backgroundColor: strong }, style]}>
      <View style={[styles.bar, { backgroundColor: fill, width: `${progress * 100}%` }]}>
        <View style={styles.marker}>
          <Icon108 width={12} height={12} color={card} color2={fill} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 5, borderRadius: 3 },
  marker: { position: 'absolute', top: -3.5, right: -6 },
});
