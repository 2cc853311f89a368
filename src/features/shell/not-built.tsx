import { View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Navigation } from '@/ui/navigation-bar';

/** Stands in for a screen until its feature is there. */
export function NotBuilt({ title }: { title: string }) {
  const { theme } = useTheme();
  return (
    <View style={[{ flex: 1 }, theme.background.background37]}>
      <Navigation title={title} />
    </View>
  );
}
