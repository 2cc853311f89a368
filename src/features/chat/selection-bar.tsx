/*
 * Draws a row of four buttons for the selected messages: delete, collect, download and share. The
 * number of checked messages comes from the store and decides which icons are lit. The work itself
 * is done by the selection and poster functions, which get the chat session where they need it.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalize } from '@/i18n/use-localize';
import type { IconProps } from '@/icons/icon';
import { Icon335, Icon336, Icon337, Icon338 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { useBusy } from '@/ui/use-busy';

import { useCheckedCount } from './selection-header';
import { FEWEST_FOR_POSTER, MOST_FOR_POSTER, onDownload, onShare } from './session/poster';
import { onBatchCollect, onBatchDelete } from './session/selection';
import { useChat } from './session/use-chat';

interface Action {
  label: string;
  Icon: ComponentType<IconProps>;
  size: number;
  /**
   * Colours the icon and nothing more: `run` is called on a press either way, so each action has
   * to cope with a count that does not suit it.
   */
  isLit: boolean;
  run: () => unknown;
}

/** What can be done with the selected messages; takes the place of the input. */
export function SelectionBar() {
  const { theme, isDarkTheme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const chat = useChat();
  const count = useCheckedCount();
  // Download and share go through the same `runOnce`, so they share one busy state.
  const [, runOnce] = useBusy();
  const hasAny = count > 0;
  // Both limits are included. A count above the upper one dims download and share, while delete
  // and collect stay lit.
  const fitsPoster = count >= FEWEST_FOR_POSTER && count <= MOST_FOR_POSTER;
  const actions: Action[] = [
    {
      label: localize('chat.deleteButton.label'),
      Icon: Icon336,
      size: 25,
      isLit: hasAny,
      run: () => onBatchDelete(chat),
    },
    { label: localize('common.spoken.collect'), Icon: Icon335, size: 25, isLit: hasAny, run: onBatchCollect },
    {
      label: localize('common.spoken.download'),
      Icon: Icon337,
      size: 22,
      isLit: fitsPoster,
      // The theme is passed along because the poster is made outside the components, where the
      // hook cannot be used.
      run: () => runOnce(() => onDownload(chat, isDarkTheme)),
    },
    {
      label: localize('common.spoken.share'),
      Icon: Icon338,
      size: 25,
      isLit: fitsPoster,
      run: () => runOnce(() => onShare(chat, isDarkTheme)),
    },
  ];
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 15, backgroundColor: theme.colors.card }]}>
      {actions.map(({ label, Icon, size, isLit, run }) => (
        <IconButton key={label} label={label} onPress={run} style={styles.button}>
          <Icon width={size} height={size} color={isLit ? theme.colors.brand : theme.colors.muted} />
        </IconButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingTop: 12, paddingHorizontal: 10 },
  button: { flex: 1 },
});
