/*
 * Shows a text block with an optional help tip, and the popup in which such a tip appears. The two
 * components share no props: pressing a heading writes the tip and a flag to the store's task
 * slice, and the popup reads both from there. Closing clears only the flag and leaves the text in
 * the store.
 */
import { StyleSheet } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { HelpIcon } from '@/icons/ui-icons';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { updateShowTipPopup, updateTipText } from '@/state/task';
import { useTheme } from '@/theme/theme-provider';
import { Dialog } from '@/ui/popups/dialog';
import { FocusedPopup } from '@/ui/popups/focused-popup';
import { useClosedOnLeaving } from '@/ui/popups/use-closed-on-leaving';
import { Press } from '@/ui/press';
import { Html } from '@/ui/text/html';
import { useDelayedPress } from '@/ui/use-delayed-press';

import { Card, Heading } from './block-parts';

/**
 * At 60 frames a second, 1000 / 60 gives about 16.7.
 */
const ONE_FRAME_MS = 16.7;

/**
 * The text goes in before the flag, so that the popup does not open on the text of an earlier tip.
 */
function openTip(tip: string) {
  store.dispatch(updateTipText(tip));
  store.dispatch(updateShowTipPopup(true));
}

export function CustomText({ title, tip, content }: { title?: string; tip?: string; content?: string }) {
  const { theme } = useTheme();
  // A tip alone draws nothing, because its help icon belongs to the title.
  if (!title && !content) return null;
  return (
    <Card>
      {title && tip ? (
        <Press hitSlop={12} onPress={() => openTip(tip)} style={styles.heading}>
          <Heading text={title} />
          <HelpIcon width={12} height={12} color={theme.colors.brand} />
        </Press>
      ) : (
        <Heading text={title} />
      )}
      {!!content && <Html source={{ html: content }} />}
    </Card>
  );
}

const closeTip = () => void store.dispatch(updateShowTipPopup(false));

/** The tip of a text block. */
export function CustomPopup() {
  const localize = useLocalize();
  const { showTipPopup, tipText } = useAppSelector(({ task }) => task);
  // The button and the dialog's own closing share this delayed handler, while useClosedOnLeaving
  // gets the undelayed one.
  const close = useDelayedPress(closeTip, ONE_FRAME_MS);
  useClosedOnLeaving(closeTip);
  return (
    <FocusedPopup due={showTipPopup}>
      <Dialog visible onClose={close} buttons={[{ title: localize('ugc.button.gotIt'), onPress: close }]}>
        <Html source={{ html: tipText }} />
      </Dialog>
    </FocusedPopup>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
});
