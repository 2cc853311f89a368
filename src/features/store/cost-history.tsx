/*
 * Shows the history of hearts as two paged lists, earned and used, with tabs to switch between
 * them. The chosen kind goes through the list into `getList`, which asks the service for one page
 * and gives each row an id of its own. `usePagedList` holds the loaded pages and `PagedList` draws
 * them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { currentUserId } from '@/actions/user';
import type { HistoryRow } from '@/core/api/hearts-records';
import { getKivoHistoryApi } from '@/core/api/user';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Navigation } from '@/ui/navigation-bar';
import { SpiltLine } from '@/ui/split-line';
import { Font } from '@/ui/text/font';

import { CentredTabs } from './centred-tabs';

/**
 * Rows asked for per page. The keys are also the `type` sent to the service, and the values of the
 * localized tabs have to match them, since `onChoose` casts without a check.
 */
const PAGE_SIZE = { earned: 20, usage: 15 };
type Kind = keyof typeof PAGE_SIZE;

/** Where the hearts came from and what they went on. */
export function CostHistory() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Serves as the `key` of the list too: a switch mounts a new list with its own pages, so rows of
  // one kind cannot turn up under the other.
  const [kind, setKind] = useState<Kind>('earned');
  return (
    <>
      <Navigation
        title={localize('costHistory.pageTitle.label')}
        bottomLine={false}
        navigationStyle={theme.background.background37}
      />
      <CentredTabs
        tabs={localize('costHistory.tabs')}
        shown={kind}
        onChoose={(value) => setKind(value as Kind)}
      />
      <HeartHistoryList key={kind} type={kind} />
    </>
  );
}

/**
 * Any code but 0 gives undefined, which is distinct from a good reply without rows, an empty
 * `items`. Ids join the time, the page and the place within the page: the third row of page 2 ends
 * in "2 2", so equal times on different pages stay apart.
 */
async function getList(type: Kind, page: number) {
  const pageSize = PAGE_SIZE[type];
  const { code, data } = await getKivoHistoryApi({ userId: currentUserId(), page, pageSize, type });
  if (code !== 0) return undefined;
  // Rows have no id, and two of them can be alike in everything.
  const items = (data?.kivo_history ?? []).map((row, at) => ({ row, id: `${row.created_at} ${page} ${at}` }));
  return { items, ended: false };
}

function HeartHistoryList({ type }: { type: Kind }) {
  const { bottom } = useSafeAreaInsets();
  const list = usePagedList({ load: (page) => getList(type, page), idOf: ({ id }) => id });
  return (
    <PagedList
      list={list}
      empty={
        <View style={styles.empty}>
          <EmptyState />
        </View>
      }
      renderItem={({ item }) => <Movement row={item.row} />}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
}

/**
 * Amount and time are shown just as the service words them.
 */
function Movement({ row }: { row: HistoryRow }) {
  const { theme } = useTheme();
  const strong = [theme.font.font14, theme.fontWeight.semibold];
  return (
    <View style={styles.movement}>
      <View style={styles.line}>
        <Font numberOfLines={1} style={[strong, styles.reason]}>
          {row.reason}
        </Font>
        <Font style={strong}>{row.num_string}</Font>
      </View>
      <Font style={theme.fontColor.color6}>{row.created_at}</Font>
      <SpiltLine customStyle={[styles.divider, { backgroundColor: theme.colors.line }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { marginTop: 120 },
  movement: { paddingTop: 14, paddingHorizontal: 20, gap: 3 },
  line: { flexDirection: 'row', gap: 16 },
  reason: { flex: 1 },
  divider: { marginTop: 11 },
});
