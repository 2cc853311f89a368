/*
 * Shows what a screen displays while it loads, when it has nothing to list and when loading
 * failed. It keeps no state: the indicators are switched on for good, and retrying only waits one
 * second, long enough to see how the widget behaves while the promise is pending.
 */
import { StyleSheet, View } from 'react-native';

import { sleep } from '@/core/timing';
import { useTheme } from '@/theme/theme-provider';
import { EmptyState } from '@/ui/lists/empty-state';
import { LoadFailed } from '@/ui/lists/load-failed';
import { Loading, ScrollLoading } from '@/ui/loading';

import { Page, Piece } from '../page';

export default function Waiting() {
  const { theme } = useTheme();
  return (
    <Page title="Waiting, empty, failed">
      <Piece name="Loading">
        <View style={styles.page}>
          <Loading visible />
        </View>
      </Piece>
      <Piece name="ScrollLoading">
        <ScrollLoading isRefreshing />
      </Piece>
      <Piece name="EmptyState">
        <View style={[styles.page, theme.background.background1]}>
          <EmptyState
            text="No characters yet. The first one is the hardest."
            button={{ title: 'Create one', onPress: () => {} }}
          />
        </View>
      </Piece>
      <Piece name="LoadFailed">
        <View style={[styles.page, theme.background.background1]}>
          <LoadFailed onRetry={() => sleep(1000)} />
        </View>
      </Piece>
    </Page>
  );
}

/**
 * The minimum height gives these widgets a screen-like area to fill, since inside a scroll view
 * the height otherwise comes from the content.
 */
const styles = StyleSheet.create({ page: { minHeight: 280, borderRadius: 16, overflow: 'hidden' } });
