/*
 * Renders a dialog whose visibility is one flag in the chat slice of the store. The user's group
 * picks between two forms: a notice with a single closing button, or an offer with a closing
 * button and one that opens the store page under `/messages`. Both forms close through the same
 * function, which clears the flag, so the component keeps no open state of its own.
 */
import { StyleSheet } from 'react-native';

import { openPage } from '@/core/navigation';
import { PAY_ENTRY } from '@/core/pay-tags';
import { useLocalize } from '@/i18n/use-localize';
import { updateShowHistoryLimitPopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Dialog } from '@/ui/popups/dialog';
import { useClosedOnLeaving } from '@/ui/popups/use-closed-on-leaving';
import { Font } from '@/ui/text/font';

/**
 * Needs only the store, so it can live outside the component and stays the same function on every
 * render.
 */
const close = () => void store.dispatch(updateShowHistoryLimitPopup(false));

/** There is no room for another conversation with this character. Needs no chat page around it. */
export function HistoryLimitPopup() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const visible = useAppSelector(({ chat }) => chat.showPopups.showHistoryLimitPopup);
  const group = useAppSelector(({ user }) => user.user?.user_group);
  const texts = localize('dialog.chatBrank');
  useClosedOnLeaving(close);

  const upgrade = () => {
    openPage('/messages', { type: 'store', from: PAY_ENTRY.type8 });
    close();
  };

  // The hooks stand above this return because they must run in the same order for every group. A
  // missing user gives `undefined` and so gets the offer below.
  if (group === 'B' || group === 'C')
    return (
      <Dialog
        visible={visible}
        onBack={close}
        title={texts.title}
        buttons={[{ title: texts.button3, onPress: close }]}
      >
        {texts.label4}
      </Dialog>
    );
  return (
    <Dialog
      visible={visible}
      onBack={close}
      title={texts.title}
      buttons={[
        { title: texts.button1, kind: 'quiet', onPress: close },
        { title: texts.button2, onPress: upgrade },
      ]}
    >
      <Font style={[theme.font.font14, theme.fontColor.color6, styles.text]}>
        {texts.label1} <Font style={[theme.font.font14, theme.fontWeight.semibold]}>{texts.label2}</Font>
        {texts.label3}
      </Font>
    </Dialog>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center', lineHeight: 22 } });
