/*
 * Shows an announcement with Markdown text in a dialog, with a close mark, a confirm button or
 * both. Either way out runs close, which hides the popup and stores the id of the activity, and
 * checkActivity compares that id at the next check. Confirming then also opens the address that
 * came with it.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { track } from '@/core/analytics';
import type { ActivityInfo } from '@/core/api/prompts';
import { SPECIALOFFER_CLICK } from '@/core/event-names';
import { openRoute } from '@/core/navigation';
import { PER_ACTIVITY_DIALOG_SHOW } from '@/core/storage-keys';
import { openUrl } from '@/platform/open-url';
import { storage } from '@/platform/storage';
import { Button } from '@/ui/button';
import { Dialog } from '@/ui/popups/dialog';
import { Markdown } from '@/ui/text/markdown';

const TRUSTED = /^https:\/\//i;

/** An announcement whose words and buttons the service chooses. It comes at each start until it is answered. */
export function Activity({ info, onClose }: { info: ActivityInfo; onClose: () => void }) {
  // Without any control the popup would lock the app.
  const hasCloseMark = info.showClose || !info.showConfirmButton;

  const close = () => {
    onClose();
    // Stored as a string because checkActivity compares with String(data.id): an id of 7 is found
    // again as '7'. Only the latest answer is kept.
    storage.set(PER_ACTIVITY_DIALOG_SHOW, String(info.id));
  };
  const confirmAction = () => {
    // Closing comes first, so the answer is stored before another page or app takes over.
    close();
    void track(SPECIALOFFER_CLICK);
    if (info.isJumpApp) openRoute(info.url);
    else if (info.url) void openUrl(info.url, TRUSTED);
  };

  return (
    <Dialog visible hasOwnScroll title={info.title} onCloseMark={hasCloseMark ? close : undefined}>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.content}>
        <Markdown text={info.content ?? ''} />
      </ScrollView>
      {!!info.showConfirmButton && <Button title={info.confirmButton ?? ''} onPress={confirmAction} />}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { maxHeight: 270 },
});
