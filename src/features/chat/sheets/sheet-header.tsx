/*
 * Lays out the top row of a sheet, with an optional element on the left, a centred title and a
 * close button on the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { IconClose } from '@/icons/chat-icons';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Font } from '@/ui/text/font';

interface SheetHeaderProps {
  title: string;
  /**
   * The result is ignored, so a function that returns a dispatched action can be passed as it is.
   */
  onClose: () => unknown;
  /**
   * When this is missing, its slot still keeps a width of 44, so the title does not slide to the
   * left.
   */
  left?: ReactNode;
}

export function SheetHeader({ title, onClose, left }: SheetHeaderProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View style={styles.row}>
      <View style={styles.side}>{left}</View>
      <Font accessibilityRole="header" style={[theme.font.font16, theme.fontWeight.semibold, styles.title]}>
        {title}
      </Font>
      <IconButton label={localize('common.spoken.close')} onPress={onClose}>
        <IconClose color={theme.colors.text} />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 8 },
  side: { width: 44 },
  title: { flex: 1, textAlign: 'center' },
});
