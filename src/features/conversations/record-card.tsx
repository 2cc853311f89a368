/*
 * Draws one card of a list: a title, a row with the time and a count, and up to three lines of
 * text. The press handlers travel as a group to the card's own surface, while the handler for more
 * goes to a separate button laid over the corner. The card and text styles are exported, so that
 * another list can look the same.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { MoreButton } from '@/ui/more-button';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

interface RecordCardProps {
  title: string;
  time: string;
  /** Stands across from the time. */
  count: ReactNode;
  text: string;
  /** Outlined: the conversation that is open. */
  current?: boolean;
  /**
   * Reaches the card together with onLongPress through the rest props. A new prop that is not
   * taken out in the parameter list lands on Press as well.
   */
  onPress: () => unknown;
  onMore: (event: GestureResponderEvent) => void;
  onLongPress?: (event: GestureResponderEvent) => void;
}

/** A conversation or a saved part of one, in a list. */
export function RecordCard({ title, time, count, text, current, onMore, ...presses }: RecordCardProps) {
  const { theme } = useTheme();
  return (
    <View testID="record">
      <Press
        {...presses}
        aria-selected={current}
        style={[
          CARD.card,
          theme.background.background1,
          { borderColor: current ? '#F0849D' : theme.colors.line },
        ]}
      >
        <Font numberOfLines={1} style={[theme.font.font16, theme.fontWeight.semibold, styles.title]}>
          {title}
        </Font>
        <View style={styles.facts}>
          <Font numberOfLines={1} style={[theme.fontColor.color6, styles.time]}>
            {time}
          </Font>
          {count}
        </View>
        <Font numberOfLines={3} style={[theme.font.font14, CARD.text]}>
          {text}
        </Font>
      </Press>
      <MoreButton onPress={onMore} style={styles.more} />
    </View>
  );
}

/**
 * Sets a border width but no colour, so whoever uses the card style adds the colour, as RecordCard
 * and the thoughts list do.
 */
export const CARD = StyleSheet.create({
  card: { marginHorizontal: 16, marginTop: 12, padding: 16, gap: 6, borderWidth: 1, borderRadius: 16 },
  text: { lineHeight: 21 },
});

/**
 * The more button is out of the flow and reserves no room; the title's right margin of 28 keeps
 * its single line clear of it.
 */
const styles = StyleSheet.create({
  title: { minHeight: 22, marginRight: 28 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  time: { flex: 1 },
  more: { position: 'absolute', top: 18, right: 18 },
});
