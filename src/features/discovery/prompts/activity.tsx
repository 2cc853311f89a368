import { ScrollView, StyleSheet } from 'react-native';

import { track } from '@/core/analytics';
import type { ActivityInfo } from '@/core/api/prompts';
import { SPECIALOFFER_CLICK } from '@/core/event-names';
import { openRoute } from '@/core/navigation';
import { PER_ACTIVITY_DIALOG_SHOW } from '@/core/storage-keys';
import { Icon224 } from '@/icons/icon-set';
import { openUrl } from '@/platform/open-url';
import { storage } from '@/platform/storage';
import { useTheme } from '@/theme/theme-provider';
import { Button, IconButton } from '@/ui/button';
import { Dialog } from '@/ui/popups/dialog';
import { Font } from '@/ui/text/font';
import { Markdown } from '@/ui/text/markdown';

const TRUSTED = /^https:\/\//i;

/** An announcement whose words and buttons the service chooses. It comes at each start until it is answered. */
export function Activity({ info, onClose }: { info: ActivityInfo; onClose: () => void }) {
  const { theme } = useTheme();
  // Without any control the popup would lock the app.
  const hasCloseMark = info.showClose || !info.showConfirmButton;

  const close = () => {
    onClose();
    storage.set(PER_ACTIVITY_DIALOG_SHOW, String(info.id));
  };
  const confirmAction = () => {
    close();
    void track(SPECIALOFFER_CLICK);
    if (info.isJumpApp) openRoute(info.url);
    else if (info.url) void openUrl(info.url, TRUSTED);
  };

  return (
    <Dialog visible>
      <Font accessibilityRole="header" style={[theme.font.font18, theme.fontWeight.semibold, styles.title]}>
        {info.title}
      </Font>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.content}>
        <Markdown text={info.content ?? ''} />
      </ScrollView>
      {!!info.showConfirmButton && <Button title={info.confirmButton ?? ''} onPress={confirmAction} />}
      {hasCloseMark && (
        <IconButton label="Close" onPress={close} style={styles.close}>
          <Icon224 width={12} height={12} color={theme.colors.muted} />
        </IconButton>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', paddingHorizontal: 20 },
  content: { maxHeight: 270 },
  close: { position: 'absolute', top: 0, right: 0 },
});
