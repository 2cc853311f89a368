/*
 * Draws a card of rows with a title, a value on the right and an arrow where asked for. Leaving
 * out onPress turns a row from a button into plain text, for touch and for screen readers alike.
 */
import { StyleSheet, View } from 'react-native';

import { Icon36 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/font';
import { Press } from '@/ui/press';

interface SettingRow {
  /**
   * Also the React key, so titles must differ within one group.
   */
  title: string;
  value?: string;
  /** Shows that something opens. */
  leads?: boolean;
  /**
   * Independent of leads: a row can react to a press without showing an arrow.
   */
  onPress?: () => unknown;
}

/** Rows that belong together, on one card. */
export function SettingGroup({ rows }: { rows: SettingRow[] }) {
  // A row is read out as "title: value", or as the title alone when the value is missing or empty.
  // Three rows get two lines, as the first has none above it.
  const { theme } = useTheme();
  return (
    <View style={[styles.card, theme.background.background1]}>
      {rows.map(({ title, value, leads, onPress }, index) => (
        <Press
          key={title}
          accessibilityLabel={value ? `${title}: ${value}` : title}
          accessibilityRole={onPress ? 'button' : 'text'}
          disabled={!onPress}
          onPress={onPress}
          style={[styles.row, index > 0 && [styles.line, { borderColor: theme.colors.line }]]}
        >
          <Font style={[theme.font.font14, theme.fontWeight.semibold]}>{title}</Font>
          <Font numberOfLines={1} style={[theme.font.font14, theme.fontColor.color6, styles.value]}>
            {value}
          </Font>
          {leads && <Icon36 width={8} height={14} color={theme.colors.muted} />}
        </Press>
      ))}
    </View>
  );
}

/**
 * The value takes up the free width even when empty, which keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 16, paddingHorizontal: 16 },
  row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
  value: { flex: 1, textAlign: 'right' },
});
