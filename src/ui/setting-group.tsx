/*
 * Draws a card of setting rows from plain descriptions and keeps no state of its own. The group
 * drops the entries that are `false` and puts a line between the rest; each row then becomes
 * either a plain view around its control or a pressable line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon36 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';

import { Press } from './press';
import { RedDot } from './red-dot';
import { Font } from './text/font';

export interface SettingRow {
  title: string;
  value?: string;
  /** Shows that something opens. */
  leads?: boolean;
  /** Marks the row with a red dot. */
  isNew?: boolean;
  onPress?: () => unknown;
  /** Stands at the end and takes the presses in place of the row: a switch. */
  control?: ReactNode;
}

/** Rows that belong together, on one card. A row that is `false` is left out. */
export function SettingGroup({ rows }: { rows: (SettingRow | false)[] }) {
  const { theme } = useTheme();
  // Filtering comes first, so `index` counts shown rows only: of `[false, a, b]`, a gets 0 and no
  // line, b gets 1 and a line above it. Titles are the keys, so they must differ within a group.
  return (
    <View style={[styles.card, theme.background.background1]}>
      {rows
        .filter((row) => row !== false)
        .map((row, index) => (
          <View key={row.title} style={index > 0 && [styles.line, { borderColor: theme.colors.line }]}>
            <Row {...row} />
          </View>
        ))}
    </View>
  );
}

function Row({ title, value, leads, isNew, onPress, control }: SettingRow) {
  const { theme } = useTheme();
  // The value's text is there even without a value: its `flex: 1` fills the row and pushes what
  // follows to the end.
  const texts = (
    <>
      <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.title]}>{title}</Font>
      <Font numberOfLines={1} style={[theme.font.font14, theme.fontColor.color6, styles.value]}>
        {value}
      </Font>
    </>
  );
  // In this branch `onPress`, `leads` and `isNew` have no effect.
  if (control)
    return (
      <View style={styles.row}>
        {texts}
        {control}
      </View>
    );
  // Without `onPress` the row is disabled and its role is text, replacing the button role that
  // `Press` sets by default.
  return (
    <Press
      accessibilityLabel={value ? `${title}: ${value}` : title}
      accessibilityRole={onPress ? 'button' : 'text'}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
    >
      {texts}
      {leads && <Icon36 width={8} height={14} color={theme.colors.muted} />}
      {isNew && <RedDot dotStyle={styles.dot} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, paddingHorizontal: 16 },
  row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
  dot: { top: 6, right: -10 },
  title: { flexShrink: 1 },
  value: { flex: 1, textAlign: 'right' },
});
