import { StyleSheet, View } from 'react-native';

import { LoadFailed } from '@/ui/lists/load-failed';
import { Loading } from '@/ui/loading';

/** Fills the page below the top bar until its first load has succeeded. */
export const PendingPage = ({ hasFailed, onRetry }: { hasFailed: boolean; onRetry: () => unknown }) => (
  <View style={styles.page}>{hasFailed ? <LoadFailed onRetry={onRetry} /> : <Loading visible />}</View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
