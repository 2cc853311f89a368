/*
 * Shows a dialog with the title, notes and main button of a newer version, and keeps the user's
 * answer in storage. Both buttons run through `answered`, which writes the record and then calls
 * `onClose`; the main button goes on to open `info.url`. The dialog is drawn as visible on every
 * render, so it goes away only when the parent stops rendering it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { UpdateInfo } from '@/core/api/prompts';
import { CACHE_APP_VERSION } from '@/core/storage-keys';
import { useLocalize } from '@/i18n/use-localize';
import { openUrl } from '@/platform/open-url';
import { storage } from '@/platform/storage';
import { useTheme } from '@/theme/theme-provider';
import { AppMark } from '@/ui/app-mark';
import { Button } from '@/ui/button';
import { Dialog } from '@/ui/popups/dialog';
import { Font } from '@/ui/text/font';
import { Html } from '@/ui/text/html';

import { PromptLink } from './prompt-link';

/** An app comes from the store or over a sealed connection. */
const TRUSTED = /^(https:\/\/|market:)/i;

/** Offers a newer version. A forced one has no way out and stays while the store is open. */
export function UpdateModal({ info, onClose }: { info: UpdateInfo; onClose?: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();

  // The outer `show` becomes false while the one inside `data` stays true, and the whole `info` is
  // kept beside the time in milliseconds. Without an `onClose` the answer is still stored and the
  // dialog stays.
  const answered = () => {
    const record = { show: false, data: { show: true, data: info, timestamp: Date.now() } };
    storage.set(CACHE_APP_VERSION, JSON.stringify(record));
    onClose?.();
  };
  // The answer is recorded before the link opens, because opening it may send the app to the
  // background.
  const confirmAction = () => {
    answered();
    return openUrl(info.url, TRUSTED);
  };

  return (
    <Dialog visible hasOwnScroll>
      <View style={styles.head}>
        <AppMark size={70} />
        <Font accessibilityRole="header" style={[theme.font.font24, theme.fontWeight.semibold, styles.title]}>
          {info.title}
        </Font>
      </View>
      {!!info.content && (
        <ScrollView style={styles.notes}>
          <Html source={{ html: info.content }} colors="theme" />
        </ScrollView>
      )}
      <Button title={localize('dialog.newVersion.button1')} onPress={confirmAction} style={styles.button} />
      {!info.is_update && <PromptLink text={localize('dialog.newVersion.button2')} onPress={answered} />}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 14 },
  title: { textAlign: 'center' },
  notes: { maxHeight: 150 },
  button: { marginTop: 8 },
});
