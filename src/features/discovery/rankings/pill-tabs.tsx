import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';

import { Icon416 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';

import { TabButtons, type TabsProps } from './tab-buttons';

const HEIGHT = 36;
const GAP = 2;
const EDGE = 8;
/** What a tab needs for each letter of its label, with a share of the room around it. */
const LETTER = 8.5;
const SPRING = { stiffness: 220, damping: 22, mass: 0.9 };

interface Tab1Props extends TabsProps<string> {
  /** Tabs get wider for a long label, and narrower where the line has no room. */
  tabWidth: number;
  /** What a screen reader says of the mark beside the tabs. */
  tipLabel: string;
  onTipClick: () => void;
}

/** A strip of tabs with a highlight that springs to the chosen one. */
export function Tab1({ tabWidth: usual, tipLabel, onTipClick, ...tabs }: Tab1Props) {
  const { theme } = useTheme();
  const [lineWidth, setLineWidth] = useState(Infinity);
  const widest = Math.max(usual, ...tabs.items.map(({ label }) => label.length * LETTER));
  const tabWidth = Math.min(widest, (lineWidth - EDGE - HEIGHT) / tabs.items.length - GAP);
  const index = tabs.items.findIndex(({ value }) => value === tabs.activeValue);
  const offset = Math.max(0, index) * (tabWidth + GAP);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: withSpring(offset, SPRING) }] }));
  return (
    <View
      style={styles.line}
      onLayout={({ nativeEvent }) => setLineWidth(nativeEvent.layout.width || Infinity)}
    >
      <View style={styles.balance} />
      <View accessibilityRole="tablist" style={[styles.strip, theme.background.background41]}>
        <Animated.View
          testID="tab-highlight"
          style={[
            styles.highlight,
            theme.background.background42,
            { width: tabWidth, borderColor: theme.colors.brand },
            slide,
          ]}
        />
        <TabButtons {...tabs} size={{ width: tabWidth, height: HEIGHT }} fontSize={12} />
      </View>
      <Press accessibilityLabel={tipLabel} onPress={onTipClick} hitSlop={4} style={styles.side}>
        <Icon416 width={16} height={16} color={theme.colors.muted} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 12, marginBottom: 15, flexDirection: 'row', justifyContent: 'center' },
  strip: { flexDirection: 'row', gap: GAP, borderRadius: HEIGHT / 2 },
  highlight: {
    position: 'absolute',
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    borderWidth: 1,
    pointerEvents: 'none',
  },
  // Keeps the strip in the middle, and gives way where the mark would not fit otherwise.
  balance: { width: HEIGHT, flexShrink: 1 },
  side: { width: HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
