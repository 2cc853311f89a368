/*
 * Draws the memories of one date as a heading with bordered cards and marks the tagged ones with
 * an icon and a label. It keeps no state: a press on a card's button hands the event and the
 * memory back to the caller.
 */
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import type { MemoryRecord } from '@/core/api/memory';
import { useLocalize } from '@/i18n/use-localize';
import { Icon347 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { MoreButton } from '@/ui/more-button';
import { Font } from '@/ui/text/font';

import type { MemoryDateGroup } from './group-by-date';

/**
 * Extending the group lets the list spread an item of `groupByDate` straight into the props.
 */
interface MemoryGroupProps extends MemoryDateGroup {
  /**
   * The event goes along because the list passes `openMenu` here, for a menu anchored to the
   * press.
   */
  onMore: (event: GestureResponderEvent, memory: MemoryRecord) => void;
}

/** A date and a card for each of its memories. */
export function MemoryGroup({ date, groups, onMore }: MemoryGroupProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Found by value, so the order of the options does not matter. Any non-empty tag gets this
  // label; if the option were missing, the icon would stand alone.
  const important = localize('memory.options').find(({ value }) => value === 'important');
  return (
    <View style={styles.group}>
      <Font testID="memory-date" style={[theme.font.font14, theme.fontWeight.semibold]}>
        {date}
      </Font>
      {groups.map((memory) => (
        <View
          key={memory.id}
          testID="memory"
          style={[styles.card, theme.background.background1, theme.borderColor.borderColor8]}
        >
          <View style={styles.body}>
            {!!memory.tag && (
              <View style={styles.tag}>
                <Icon347 width={20} height={20} color={theme.colors.brand} />
                <Font style={[theme.fontWeight.semibold, theme.fontColor.color1]}>{important?.label}</Font>
              </View>
            )}
            <Font style={[theme.font.font14, styles.content]}>{memory.content}</Font>
          </View>
          <MoreButton onPress={(event) => onMore(event, memory)} />
        </View>
      ))}
    </View>
  );
}

/**
 * The body takes the width that the button leaves, so long texts wrap, and `flex-start` keeps the
 * button at the top of a tall card.
 */
const styles = StyleSheet.create({
  group: { paddingHorizontal: 16, paddingTop: 6, paddingBottom: 14, gap: 10 },
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: 4,
    paddingLeft: 16,
    borderWidth: 1,
    borderRadius: 16,
  },
  body: { flex: 1, paddingVertical: 12, gap: 6 },
  tag: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: -3 },
  content: { lineHeight: 21 },
});
