/*
 * Renders the row at the foot of the character page, with a bookmark button and a chat button. It
 * keeps no state: the caller says whether the character is collected and handles both presses, so
 * the bookmark changes only when a new prop arrives.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalize } from '@/i18n/use-localize';
import { IconCollectAfter, IconCollectBefore } from '@/icons/discovery-icons';
import { useTheme } from '@/theme/theme-provider';
import { Button, IconButton } from '@/ui/button';

interface RoleFooterProps {
  isCollected: boolean;
  onCollect: () => void;
  onChat: () => void;
}

/** Always in reach: keep the character, or talk with it. */
export function RoleFooter({ isCollected, onCollect, onChat }: RoleFooterProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Added to a fixed 20, so the buttons clear the system's own area: an inset of 34 leaves 54
  // below them, and no inset leaves 20.
  const { bottom } = useSafeAreaInsets();
  // Chosen from the same prop as aria-pressed, so the icon and what a screen reader says cannot
  // differ.
  const Bookmark = isCollected ? IconCollectAfter : IconCollectBefore;
  return (
    <View style={[styles.footer, theme.background.background37, { paddingBottom: bottom + 20 }]}>
      <IconButton
        label={localize('common.spoken.collect')}
        testID="collect"
        aria-pressed={isCollected}
        onPress={onCollect}
        style={[styles.collect, { backgroundColor: theme.colors.brandSoft }]}
      >
        <Bookmark width={24} height={24} color={theme.colors.brand} />
      </IconButton>
      <Button title={localize('role.submitButton.label')} onPress={onChat} style={styles.chat} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', gap: 12, paddingTop: 10, paddingHorizontal: 16 },
  collect: { width: 46, height: 46, borderRadius: 23 },
  chat: { flex: 1, minHeight: 46 },
});
