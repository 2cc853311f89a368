import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';

import { useTheme } from '@/theme/theme-provider';

import { Press } from '../press';
import { Font } from '../text/font';

const ROW = 48;
const HEIGHT = 200;
/** Of the drum that the rows lie on: five of them show in front. */
const RADIUS = 117;
/** So long a tapped row takes to come under the mark. */
const GLIDE = 400;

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
  const drum = useAnimatedRef<Animated.ScrollView>();
  const chosenAt = items.findIndex((item) => item.value === value);
  const [start] = useState(Math.max(0, chosenAt));
  // Rows far from the offset are not drawn, and the first scroll may be over before anybody listens.
  const offset = useScrollOffset(drum, useSharedValue(start * ROW));
  const placed = useRef(false);
  const under = useRef(start);
  const gliding = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(gliding.current), []);

  // The browser knows no `contentOffset`.
  const place = () => {
    if (placed.current) return;
    drum.current?.scrollTo({ y: start * ROW, animated: false });
    placed.current = true;
  };
  // Only a row that is new under the mark is a choice: placing the wheel at the start is none.
  const turn = (y: number) => {
    const index = Math.max(0, Math.min(items.length - 1, Math.round(y / ROW)));
    const item = items[index];
    if (!placed.current || gliding.current || !item || index === under.current) return;
    under.current = index;
    onTurn(item.value);
  };
  // A tapped row is the choice at once; those that pass the mark on its way are none.
  const pick = (index: number, picked: Value) => {
    under.current = index;
    onTurn(picked);
    drum.current?.scrollTo({ y: index * ROW, animated: true });
    clearTimeout(gliding.current);
    gliding.current = setTimeout(() => {
      gliding.current = undefined;
      turn(offset.get());
    }, GLIDE);
  };

  return (
    <View style={styles.wheel}>
      <View style={[styles.mark, { backgroundColor: theme.colors.brandSoft }]} />
      <Animated.ScrollView
        ref={drum}
        testID="wheel"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => turn(nativeEvent.contentOffset.y)}
        contentOffset={{ x: 0, y: start * ROW }}
        onContentSizeChange={place}
        contentContainerStyle={styles.rows}
        style={browserSnap.rows}
      >
        {items.map((item, index) => {
          const chosen = index === chosenAt;
          return (
            <Press
              key={item.value}
              accessibilityRole="radio"
              aria-checked={chosen}
              onPress={() => pick(index, item.value)}
              style={[styles.row, browserSnap.row]}
            >
              <OnDrum top={index * ROW} offset={offset}>
                <Font
                  numberOfLines={1}
                  style={[
                    theme.font.font18,
                    chosen ? [theme.fontWeight.semibold, theme.fontColor.color1] : theme.fontColor.color6,
                  ]}
                >
                  {item.label}
                </Font>
              </OnDrum>
            </Press>
          );
        })}
      </Animated.ScrollView>
    </View>
  );
}

interface OnDrumProps {
  /** Where the row lies when the wheel is rolled out flat. */
  top: number;
  offset: SharedValue<number>;
  children: ReactNode;
}

/** Bends a label backwards the further it is from the middle. Its row stays flat: a browser snaps to what it draws. */
function OnDrum({ top, offset, children }: OnDrumProps) {
  const bent = useAnimatedStyle(() => {
    const away = top - offset.get();
    const angle = away / RADIUS;
    if (Math.abs(angle) >= Math.PI / 2) return { opacity: 0, transform: [{ translateY: 0 }, { scaleY: 1 }] };
    const height = Math.cos(angle);
    return {
      opacity: height * height,
      transform: [{ translateY: RADIUS * Math.sin(angle) - away }, { scaleY: height }],
    };
  });
  return <Animated.View style={bent}>{children}</Animated.View>;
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
});

/** The browser knows no `snapToInterval`, a device does not know these. */
const browserSnap = {
  rows: { scrollSnapType: 'y mandatory' } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as ViewStyle,
};
