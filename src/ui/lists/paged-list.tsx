import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { KEEPS_LAYOUT } from '@/platform/covered-list';
import { useTheme } from '@/theme/theme-provider';

import { ScrollLoading } from '../loading';
import { LoadingAnimation } from '../loading-animation';
import { Press } from '../press';
import { Font } from '../text/font';
import { LoadFailed } from './load-failed';
import { PullDown } from './pull-down';
import type { PagedRows } from './use-paged-list';

/** What the list needs of `usePagedList`; rows that come in one reply can give the same. */
export type ShownRows<Item> = Pick<PagedRows<Item>, 'items' | 'phase' | 'idOf' | 'reload' | 'loadMore'>;

export interface PagedListProps<Item> extends Omit<
  FlashListProps<Item>,
  | 'data'
  | 'keyExtractor'
  | 'onEndReached'
  | 'refreshing'
  | 'onRefresh'
  | 'ListEmptyComponent'
  | 'ListHeaderComponent'
> {
  list: ShownRows<Item>;
  /** What stands in a list without rows, usually an `EmptyState`. */
  empty: ReactElement;
  /** Both scroll with the rows. */
  header?: ReactElement;
  footer?: ReactElement;
  /** Stands there until the first page comes, in place of the usual animation. */
  waiting?: ReactElement;
  ref?: Ref<FlashListRef<Item>>;
}

/** The rows of `usePagedList`, with all that can happen to them: waiting, nothing there, failed, pulled down. */
export function PagedList<Item>({ list, empty, header, footer, waiting, ...rest }: PagedListProps<Item>) {
  const { items, phase, idOf, reload, loadMore } = list;
  const refreshing = phase === 'refreshing';
  return (
    <PullDown refreshing={refreshing} onPull={reload}>
      {(pull) => (
        <FlashList
          onEndReachedThreshold={0.8}
          showsVerticalScrollIndicator={false}
          // A reload would scroll after the old first row, past the new ones above it.
          maintainVisibleContentPosition={{ disabled: true }}
          keyboardShouldPersistTaps="handled"
          {...KEEPS_LAYOUT}
          {...rest}
          {...pull}
          data={items}
          keyExtractor={(item) => String(idOf(item))}
          onEndReached={items.length ? () => void loadMore() : undefined}
          ListHeaderComponent={
            <>
              {header}
              <ScrollLoading isRefreshing={refreshing} />
            </>
          }
          ListEmptyComponent={<NoRows list={list} empty={empty} waiting={waiting} />}
          ListFooterComponent={
            <>
              {items.length > 0 && <Foot list={list} />}
              {footer}
            </>
          }
        />
      )}
    </PullDown>
  );
}

function NoRows<Item>({ list, empty, waiting }: Pick<PagedListProps<Item>, 'list' | 'empty' | 'waiting'>) {
  if (list.phase === 'firstFailed' || list.phase === 'moreFailed')
    return <LoadFailed onRetry={list.reload} />;
  if (list.phase === 'idle') return empty;
  if (list.phase === 'refreshing') return null;
  if (waiting) return waiting;
  return (
    <View style={styles.waiting}>
      <LoadingAnimation size={150} />
    </View>
  );
}

/** Below the last row: the next page on its way, or the way to ask for it once more. */
function Foot<Item>({ list }: { list: ShownRows<Item> }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  if (list.phase === 'more') return <ActivityIndicator color={theme.colors.brand} style={styles.foot} />;
  if (list.phase !== 'moreFailed') return <View style={styles.end} />;
  return (
    <Press onPress={list.loadMore} style={styles.foot}>
      <Font style={theme.fontColor.color6}>{localize('createPost.label1')}</Font>
      <Font style={[theme.fontWeight.semibold, theme.fontColor.color1]}>{localize('dream.tryAgain')}</Font>
    </Press>
  );
}

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', paddingVertical: 80 },
  foot: { minHeight: 64, alignItems: 'center', justifyContent: 'center', gap: 4 },
  end: { height: 24 },
});
