/*
 * Draws the strip above a memory list: a slot count and a full notice when slot figures are known,
 * and a pill that opens the filter menu. The filter comes in as a prop and a choice goes out to
 * the store, so the pill changes once the parent passes the new value back down. The only local
 * state is the point where the menu is anchored.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MemorySlots } from '@/core/api/memory';
import { useLocalize, useTitleCase } from '@/i18n/use-localize';
import { Icon39 } from '@/icons/icon-set';
import { useWindowSize } from '@/platform/window';
import { updateMemorySortAction } from '@/state/memory';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Pill } from '@/ui/pill';
import { AnchoredMenu, pointOf, type Point } from '@/ui/popups/anchored';
import { Font } from '@/ui/text/font';

import { isFull } from './use-memories';

/** Above the list: the slots in use, where given, and the filter. */
export function SlotsBar({ slots, filter }: { slots: MemorySlots | undefined; filter: string }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        {slots && (
          <Font testID="memory-slots" style={[theme.fontColor.color6, styles.count]}>
            {`${localize('memory.remainingMemory')} :`}
            <Font style={theme.fontWeight.semibold}>{`  ${slots.total ?? ''}/${slots.slotNum ?? ''}`}</Font>
          </Font>
        )}
        <MemoryDropdownMenu filter={filter} />
      </View>
      {slots && isFull(slots) && (
        <View style={[styles.notice, theme.background.background18]}>
          <Font style={styles.noticeText}>{localize('memory.memoryFullToast')}</Font>
        </View>
      )}
    </View>
  );
}

function MemoryDropdownMenu({ filter }: { filter: string }) {
  const { theme } = useTheme();
  const titleCase = useTitleCase();
  const localize = useLocalize();
  const { width } = useWindowSize();
  // The anchor doubles as the open flag: pressing the pill sets a point, and closing the menu sets
  // it back to undefined.
  const [at, setAt] = useState<Point>();
  const options = localize('memory.options');
  // A filter that matches no option falls back to the first one, so the pill and the mark in the
  // menu agree. The option list must not be empty, because `chosen.label` is read without a check.
  const chosen = options.find(({ value }) => value === filter) ?? options[0];
  // The menu is pinned 18 from the right edge wherever the pill is pressed, and 30 below the
  // press: at a width of 390, a press at y 100 gives the point (372, 130).
  return (
    <>
      <Pill
        ground={theme.colors.soft}
        onPress={(event) => setAt({ x: width - 18, y: pointOf(event).y + 30 })}
        style={styles.pill}
      >
        <Font style={[theme.fontWeight.semibold, titleCase]}>{chosen.label}</Font>
        <Icon39 width={12} height={12} color={theme.colors.muted} />
      </Pill>
      <AnchoredMenu
        at={at}
        onClose={() => setAt(undefined)}
        items={options.map(({ label, value }) => ({
          label,
          chosen: value === chosen.value,
          // The option's value is sent, not its label, because the label changes with the
          // language.
          onPress: () => store.dispatch(updateMemorySortAction(value)),
        }))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 8, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  count: { flex: 1 },
  pill: { gap: 8 },
  notice: { paddingHorizontal: 14, paddingVertical: 10, borderRadius: 12 },
  noticeText: { lineHeight: 18 },
});
