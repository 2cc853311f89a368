/*
 * Shows how many messages are checked, between a button that leaves the selection and one that
 * calls `confirmAllCheck`. The count is derived from the chat list on each read, so no separate
 * counter has to be kept in step. The selection bar uses the same hook.
 */
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { IconBack } from '@/icons/ui-icons';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { NAVIGATION_HEIGHT } from '@/ui/navigation-bar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { confirmAllCheck, toCancleCheckMode } from './session/selection';

/**
 * A message without a mark counts as zero: marks of true, undefined and true give 2. The selector
 * returns a number, not a new array, so equal counts compare as equal.
 */
export const useCheckedCount = () =>
  useAppSelector(({ chat }) => chat.chatLists.reduce((sum, { checked }) => sum + Number(!!checked), 0));

/** Takes the header's place while messages are selected. */
export function SelectionHeader() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const count = useCheckedCount();
  return (
    <View style={styles.row}>
      <IconButton label={localize('common.spoken.back')} onPress={toCancleCheckMode}>
        <IconBack width={24} height={24} color={theme.colors.brand} />
      </IconButton>
      <Font style={[theme.font.font16, theme.fontWeight.semibold, styles.title]}>
        {localize('chat.selectedMessages', { MYCODE: count })}
      </Font>
      <Press onPress={confirmAllCheck} style={styles.again}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold, { color: theme.colors.brand }]}>
          {localize('chat.reSelected')}
        </Font>
      </Press>
    </View>
  );
}

/**
 * The title takes the width that the two buttons leave.
 */
const styles = StyleSheet.create({
  row: { height: NAVIGATION_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  title: { flex: 1, textAlign: 'center' },
  again: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
});
