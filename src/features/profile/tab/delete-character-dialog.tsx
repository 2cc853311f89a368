/*
 * Asks for confirmation before a character is deleted, and deletes nothing itself. The caller owns
 * the open state through `visible` and does the work in `onConfirm`, which the first button
 * reaches by way of `useDelayedPress`. The second button and the close mark both run `onClose`.
 */
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Dialog } from '@/ui/popups/dialog';
import { Font } from '@/ui/text/font';
import { useDelayedPress } from '@/ui/use-delayed-press';

const PRESS_DELAY_MS = 200;

interface DeleteCharacterDialogProps {
  visible: boolean;
  onClose: () => void;
  /**
   * Typed `unknown`, so an async handler fits too; nothing here reads its result.
   */
  onConfirm: () => unknown;
}

export function DeleteCharacterDialog({ visible, onClose, onConfirm }: DeleteCharacterDialogProps) {
  const { theme } = useTheme();
  const texts = useLocalize()('profile.deleteRole');
  const confirm = useDelayedPress(onConfirm, PRESS_DELAY_MS, visible);
  // Stands first in each style array below, so a colour or weight listed after it wins.
  const line = [theme.font.font14, { lineHeight: 20 }];
  return (
    <Dialog
      visible={visible}
      title={texts.title}
      onClose={onClose}
      onCloseMark={onClose}
      buttons={[
        { title: texts.button1, kind: 'quiet', onPress: confirm },
        { title: texts.button2, onPress: onClose },
      ]}
    >
      <Font style={line}>{texts.label1}</Font>
      <Font style={[line, theme.fontColor.color6]}>{texts.label2}</Font>
      <Font style={[line, theme.fontColor.color6]}>{texts.label3}</Font>
      <Font style={[line, theme.fontWeight.semibold]}>{texts.label4}</Font>
    </Dialog>
  );
}
