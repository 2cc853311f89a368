import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/theme/theme-provider';
import { LoadFailed } from '@/ui/lists/load-failed';
import { PullDown } from '@/ui/lists/pull-down';
import { ScrollLoading } from '@/ui/loading';
import { Font } from '@/ui/text/font';

import { PAGE_MARGIN } from './constants';

/** A tab's rows: not there yet, never came, or the latest that did. */
export type Loaded<Item> = 'loading' | 'failed' | Item[];

/** A failed load leaves the rows that are there. */
export const afterLoad =
  <Item,>(rows: Item[] | undefined) =>
  (before: Loaded<Item>): Loaded<Item> =>
    rows ?? (before === 'loading' ? 'failed' : before);

interface TabBodyProps<Item> {
  rows: Loaded<Item>;
  onPull: () => unknown;
  children: (rows: Item[]) => ReactNode;
}

/** The scrolling part of both tabs. */
export function TabBody<Item>({ rows, onPull, children }: TabBodyProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <PullDown refreshing={false} onPull={onPull}>
      {(pull) => (
        <ScrollView
          {...pull}
          showsVerticalScrollIndicator={false}
          // Popups with a field are children of this list: else their first tap would only close the keyboard.
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 34 }]}
        >
          <ScrollLoading isRefreshing={rows === 'loading'} />
          {rows === 'failed' && <LoadFailed onRetry={onPull} />}
          {Array.isArray(rows) && children(rows)}
        </ScrollView>
      )}
    </PullDown>
  );
}

export function TabSection({ title, note, children }: { title: string; note?: string; children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View style={styles.section}>
      <View>
        <Font accessibilityRole="header" style={[theme.font.font14, theme.fontWeight.semibold, styles.title]}>
          {title}
        </Font>
        {!!note && <Font style={theme.fontColor.color6}>{note}</Font>}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, width: '100%', maxWidth: 560, alignSelf: 'center', paddingHorizontal: PAGE_MARGIN },
  title: { textTransform: 'capitalize' },
  section: { marginTop: 20, gap: 10 },
});
