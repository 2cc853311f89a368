/*
 * Draws one entry of the settings menu, either a plain row or a heading that shows and hides its
 * own rows. Both use the same `Row`, which differs only by `isOpen`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { Chevron } from '../chevron';
import type { MenuRow, MenuSection } from './use-menu';

/** A row of the settings drawer, or a section that opens to its rows. */
export function MenuEntry({ entry }: { entry: MenuRow | MenuSection }) {
  const { theme } = useTheme();
  // Kept by each entry for itself, so opening one section does not close another.
  const [isOpen, setOpen] = useState(false);
  // The `rows` key alone tells a section from a row.
  if (!('rows' in entry)) return <Row {...entry} />;
  return (
    <>
      <Row title={entry.title} isOpen={isOpen} onPress={() => setOpen(!isOpen)} />
      {isOpen && (
        <View style={[styles.section, { backgroundColor: theme.colors.soft }]}>
          {entry.rows.map((row) => (
            <Row key={row.title} {...row} />
          ))}
        </View>
      )}
    </>
  );
}

/**
 * A plain row passes no `isOpen`: it then reports no expanded state, and the chevron keeps its
 * default direction.
 */
function Row({ title, onPress, isOpen }: MenuRow & { isOpen?: boolean }) {
  const { theme } = useTheme();
  return (
    <Press aria-expanded={isOpen} onPress={onPress} style={styles.row}>
      <Font style={[theme.font.font14, isOpen && theme.fontWeight.semibold, styles.title]}>{title}</Font>
      <Chevron isOpen={isOpen} />
    </Press>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 14, borderRadius: 12 },
  row: { minHeight: 50, paddingVertical: 6, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
