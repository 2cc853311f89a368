import { StyleSheet } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { Icon224 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';

import { IconButton } from '../button';

/** The cross in the upper right corner of its parent. A `Dialog` draws it when given `onCloseMark`. */
export function CloseMark({ onPress }: { onPress: () => unknown }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <IconButton label={localize('common.spoken.close')} onPress={() => onPress()} style={styles.corner}>
      <Icon224 width={12} height={12} color={theme.colors.muted} />
    </IconButton>
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 4, right: 4, zIndex: 1 } });
