import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

import { Font } from './font';
import { Press } from './press';

const ROW = 48;
/** Shows five rows, the outermost of them half. */
const HEIGHT = 200;

export interface WheelItem<Value> {
  label: string | number;
  value: Value;
}

interface WheelProps<Value> {
  items: readonly WheelItem<Value>[];
  /** The marked row. A value that no row has marks none, and the wheel stands at the first. */
  value: Value | '';
  onTurn: (value: Value) => void;
}

/** Rows that turn under a mark. What stands under it is the choice; a tap brings a row there. */
export function Wheel<Value extends string | number>({ items, value, onTurn }: WheelProps<Value>) {
  const { theme } = useTheme();
  const rows = useRef<ScrollView>(null);
  const placed = useRef(false);
  const start = Math.max(
    0,
    items.findIndex((item) => item.value === value),
  );
  const under = useRef(start);

  // Only a row that is new under the mark is a choice: placing the wheel at the start is none.
  const turn = (offset: number) => {
    const index = Math.max(0, Math.min(items.length - 1, Math.round(offset / ROW)));
    const item = items[index];
    if (!placed.current || !item || index === under.current) return;
    under.current = index;
    onTurn(item.value);
  };
  const pick = (index: number, item: WheelItem<Value>) => {
    rows.current?.scrollTo({ y: index * ROW, animated: true });
    if (index === under.current) onTurn(item.value);
  };
  const place = () => {
    if (placed.current) return;
    rows.current?.scrollTo({ y: start * ROW, animated: false });
    placed.current = true;
  };

  const fade = [theme.colors.card, `${theme.colors.card}00`] as const;
  return (
    <View style={styles.wheel}>
      <View style={[styles.mark, { backgroundColor: theme.colors.brandSoft }]} />
      <ScrollView
        ref={rows}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => turn(nativeEvent.contentOffset.y)}
        onContentSizeChange={place}
        contentContainerStyle={styles.rows}
        style={browserSnap.rows}
      >
        {items.map((item, index) => {
          const chosen = item.value === value;
          return (
            <Press
              key={item.value}
              accessibilityRole="radio"
              accessibilityState={{ selected: chosen }}
              aria-checked={chosen}
              onPress={() => pick(index, item)}
              style={[styles.row, browserSnap.row]}
            >
              <Font
                numberOfLines={1}
                style={[
                  theme.font.font18,
                  chosen ? [theme.fontWeight.semibold, theme.fontColor.color1] : theme.fontColor.color6,
                ]}
              >
                {item.label}
              </Font>
            </Press>
          );
        })}
      </ScrollView>
      <LinearGradient pointerEvents="none" colors={fade} style={[styles.fade, { top: 0 }]} />
      <LinearGradient pointerEvents="none" colors={[fade[1], fade[0]]} style={[styles.fade, { bottom: 0 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { height: HEIGHT },
  mark: {
    position: 'absolute',
    top: (HEIGHT - ROW) / 2,
    left: 20,
    right: 20,
    height: ROW,
    borderRadius: 12,
  },
  rows: { paddingVertical: (HEIGHT - ROW) / 2 },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 36 },
  fade: { position: 'absolute', left: 0, right: 0, height: 64 },
});

/** The browser knows no `snapToInterval`, a device does not know these. */
const browserSnap = {
  rows: { scrollSnapType: 'y mandatory' } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as ViewStyle,
};
