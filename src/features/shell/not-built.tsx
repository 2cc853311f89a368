import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { EmptyState } from '@/ui/lists/empty-state';
import { Navigation } from '@/ui/navigation-bar';

/** Stands in for a screen until its feature is there. A tab has no way back. */
export function NotBuilt({ title, isTab }: { title: string; isTab?: boolean }) {
  const { theme } = useTheme();
  const side = isTab ? <View /> : undefined;
  return (
    <View style={[styles.page, theme.background.background37]}>
      <Navigation title={title} left={side} right={side} />
      <EmptyState text="This page is not ready yet." />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
