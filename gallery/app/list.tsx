/*
 * Shows the paged list and the paged grid with the same rows, and their empty and failing states.
 * The chosen tab decides what `load` returns, which component draws it and, through `of`, which
 * list the hook is asked for. Pressing a row removes it through the list's own `remove`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { sleep } from '@/core/timing';
import { useTheme } from '@/theme/theme-provider';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedGrid } from '@/ui/lists/paged-grid';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Navigation } from '@/ui/navigation-bar';
import { Press } from '@/ui/press';
import { TabList } from '@/ui/tab-list';
import { Font } from '@/ui/text/font';

import { ThemeSwitch } from '../page';

const SIZE = 20;
/**
 * Heights run from 90 to 159 and look uneven: index 2 gives 74 % 70 = 4, so 94. Only the grid uses
 * them.
 */
const ROWS = Array.from({ length: 45 }, (_, index) => ({ id: index + 1, height: 90 + ((index * 37) % 70) }));
type Row = (typeof ROWS)[number];

const TABS = ['list', 'grid', 'empty', 'failing'].map((value) => ({ label: value, value }));

/** 45 rows from a slow service. In "failing" every second call fails. */
export default function Lists() {
  const { theme } = useTheme();
  const [tab, setTab] = useState('list');
  // A ref, so that counting a call draws nothing again and the number outlives each render.
  const calls = useRef(0);
  const list = usePagedList<Row>({
    of: tab,
    idOf: (row) => row.id,
    load: async (page) => {
      await sleep(700);
      if (tab === 'empty') return { items: [], ended: true };
      // Undefined stands for a failed call. Counting from 0, the first call fails and the second
      // succeeds, so a retry can be tried out.
      if (tab === 'failing' && calls.current++ % 2 === 0) return undefined;
      const items = ROWS.slice((page - 1) * SIZE, page * SIZE);
      // The pages hold 20, 20 and 5 rows; the short third one ends the list.
      return { items, ended: items.length < SIZE };
    },
  });
  // The tab is also the element's key below, so a change mounts a fresh list instead of carrying
  // the scroll position over.
  const Paged = tab === 'grid' ? PagedGrid : PagedList;
  return (
    <View style={[styles.fill, theme.background.background37]}>
      <Navigation title="A list in pages" right={<ThemeSwitch />} bottomLine={false} />
      <TabList tabList={TABS} tabType={tab} onTabClick={({ value }) => setTab(value)} />
      <Paged<Row>
        key={tab}
        list={list}
        empty={<EmptyState text="Nothing here yet" />}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <Press
            onPress={() => list.remove(item.id)}
            style={[styles.row, theme.background.background1, tab === 'grid' && { height: item.height }]}
          >
            <Font style={theme.font.font14}>Row {item.id}</Font>
            <Font style={theme.fontColor.color6}>A press takes it out</Font>
          </Press>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { padding: 12 },
  row: { margin: 4, padding: 16, gap: 4, borderRadius: 16, justifyContent: 'center' },
});
