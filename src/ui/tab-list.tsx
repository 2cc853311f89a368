/*
 * Draws a horizontally scrolling row of tabs with a mark under the active one. Layout events write
 * the width of the bar and of the tabs into refs, and a press reads them back to work out the
 * scroll position that centres the pressed tab. Which tab is active comes in through tabType: a
 * press reports to onTabClick and scrolls, but the mark moves only once the parent passes a new
 * value. A parent can start the same two actions through ref.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useTitleCase } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';

import { Press } from './press';
import { RedDot } from './red-dot';
import { Font } from './text/font';

/**
 * Serves as the gap of the row and as a part of the sum in tabOffset, so the two have to agree.
 * Half of it on either side of a tab lets the hit areas of neighbours meet without overlapping.
 */
const GAP = 30;
/** Stands in for a tab that has not been laid out yet. */
const UNMEASURED = 100;

export interface TabItem {
  label: string;
  /**
   * Compared with tabType and used as the React key, so it has to be unique within one list.
   */
  value: string;
  showRedDot?: boolean;
}

/**
 * handleTabPress does what a finger's press does, onTabClick included; scrollToIndex moves the row
 * and tells nobody.
 */
export interface TabListHandle<Item extends TabItem = TabItem> {
  handleTabPress: (item: Item, index: number) => void;
  scrollToIndex: (index: number) => void;
}

interface TabListProps<Item extends TabItem> {
  tabList: readonly Item[];
  /** The `value` of the active tab. */
  tabType?: string;
  onTabClick: (item: Item, index: number) => void;
  showLine?: boolean;
  showShadow?: boolean;
  tabViewStyle?: StyleProp<ViewStyle>;
  tabContainerStyle?: StyleProp<ViewStyle>;
  /** The row inside the bar: its gaps and how the tabs spread over it. */
  rowStyle?: StyleProp<ViewStyle>;
  tabItemStyle?: StyleProp<ViewStyle>;
  tabItemTextStyle?: StyleProp<TextStyle>;
  ref?: Ref<TabListHandle<Item>>;
}

/** How far the row scrolls to bring a tab to the middle of the bar. */
export function tabOffset(widths: readonly number[], index: number, bar: number): number {
  // A width of 0 counts as unmeasured too. With widths 60, 80, 70 and a bar of 200, tab 2 starts
  // at 60 + 30 + 80 + 30 = 200 and the result is 200 - (200 - 70) / 2 = 135. Tab 0 would give -70,
  // which becomes 0.
  const width = (at: number) => widths[at] || UNMEASURED;
  let start = 0;
  for (let at = 0; at < index; at++) start += width(at) + GAP;
  return Math.max(0, start - (bar - width(index)) / 2);
}

/** Some labels also stand behind a number, and are written small for that. */
const startWithCapital = (label: string) => label.charAt(0).toUpperCase() + label.slice(1);

/** A row of text tabs. The screen owns which one is active. */
export function TabList<Item extends TabItem>({ ref, ...props }: TabListProps<Item>) {
  const { tabList, tabType, onTabClick, showLine = true, showShadow = true } = props;
  const { theme } = useTheme();
  const titleCase = useTitleCase();
  const row = useRef<ScrollView>(null);
  // Held in refs, so that a layout event draws nothing again; the sizes are read only when a
  // scroll starts. The index is the tab's place in tabList.
  const widths = useRef<number[]>([]);
  const bar = useRef(0);

  const scrollToIndex = (index: number) =>
    row.current?.scrollTo({ x: tabOffset(widths.current, index, bar.current), animated: true });
  const handleTabPress = (item: Item, index: number) => {
    onTabClick(item, index);
    scrollToIndex(index);
  };
  // Without a dependency list the handle is renewed after each render, so a parent's call reaches
  // the current onTabClick.
  useImperativeHandle(ref, () => ({ handleTabPress, scrollToIndex }));

  return (
    <View
      onLayout={({ nativeEvent }) => (bar.current = nativeEvent.layout.width)}
      style={[
        props.tabViewStyle,
        showShadow && styles.shadow,
        theme.background.background37,
        props.tabContainerStyle,
      ]}
    >
      <ScrollView
        ref={row}
        horizontal
        accessibilityRole="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.row, props.rowStyle]}
      >
        {tabList.map((item, index) => {
          // Without a tabType no tab matches, and the row is drawn with no mark.
          const active = item.value === tabType;
          return (
            <Press
              key={item.value}
              accessibilityRole="tab"
              aria-selected={active}
              onPress={() => handleTabPress(item, index)}
              onLayout={({ nativeEvent }) => (widths.current[index] = nativeEvent.layout.width)}
              hitSlop={{ top: 12, bottom: 12, left: GAP / 2, right: GAP / 2 }}
              style={props.tabItemStyle}
            >
              {item.showRedDot && <RedDot dotStyle={styles.dot} />}
              <Font
                style={[
                  titleCase,
                  active ? theme.fontWeight.semibold : theme.fontWeight.regular,
                  theme.font.font14,
                  props.tabItemTextStyle,
                  active ? theme.fontColor.color1 : theme.fontColor.color6,
                ]}
              >
                {startWithCapital(item.label)}
              </Font>
              {active && (
                <View style={[styles.indicator, { backgroundColor: theme.fontColor.color1.color }]} />
              )}
            </Press>
          );
        })}
      </ScrollView>
      {showLine && <View style={[styles.line, { backgroundColor: theme.colors.line }]} />}
    </View>
  );
}

/**
 * The indicator hangs 10 below its tab, which is the vertical padding of the row; change both
 * together.
 */
const styles = StyleSheet.create({
  shadow: { boxShadow: '0 5px 8px rgba(20,12,18,0.05)', zIndex: 1 },
  row: { alignItems: 'center', paddingVertical: 10, paddingHorizontal: 15, gap: GAP },
  dot: { right: -10, top: 0 },
  indicator: {
    position: 'absolute',
    bottom: -10,
    alignSelf: 'center',
    width: 40,
    height: 2,
    borderRadius: 1,
  },
  line: { position: 'absolute', left: 0, bottom: 0, width: '100%', height: StyleSheet.hairlineWidth },
});
