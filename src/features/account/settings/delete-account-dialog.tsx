/*
 * Compares the typed text with the id of the signed-in user and deletes the account only when they
 * match. The parent decides whether the dialog shows and hears of the outcome through onAction.
 * When the deletion fails, a message appears and the dialog stays open with its text, so a second
 * press tries again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, type TextInputProps } from 'react-native';

import { deleteAccount } from '@/actions/sign-out';
import { sayError, sayTryLater } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';
import { Field } from '@/ui/form/field';
import { Dialog } from '@/ui/popups/dialog';
import { Font } from '@/ui/text/font';
import { useFocusSoon } from '@/ui/use-focus-soon';

interface DeleteAccountDialogProps {
  visible: boolean;
  /**
   * 'confirm' arrives after the account has been deleted, not at the press of the button.
   */
  onAction: (action: 'cancel' | 'confirm') => void;
}

/** Typing the own id is the proof that somebody means it. Stays in place while closed, and with it the typed text. */
export function DeleteAccountDialog({ visible, onAction }: DeleteAccountDialogProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const userId = useAppSelector(selectUserId);
  // Kept here and not in the field, so that remove can compare it and clear it.
  const [typed, setTyped] = useState('');

  // The match is exact: capitals and spaces count, so 'Ab1' does not pass for 'ab1'. The missing
  // id is ruled out first, or an empty field could equal an empty id. Text is cleared only on
  // success, before the parent is told.
  const remove = async () => {
    if (!userId || typed !== userId) return sayError(localize('dialog.deleteAccount.errorToast1'));
    if (!(await deleteAccount(userId))) return sayTryLater();
    setTyped('');
    onAction('confirm');
  };

  const text = [theme.font.font14, styles.text];
  return (
    <Dialog
      visible={visible}
      hasOwnScroll
      onBack={() => onAction('cancel')}
      title={localize('dialog.deleteAccount.title')}
      buttons={[
        { title: localize('dialog.deleteAccount.button1'), kind: 'quiet', onPress: () => onAction('cancel') },
        { title: localize('dialog.deleteAccount.button2'), onPress: remove, testID: 'delete-account' },
      ]}
    >
      {/* On a small screen the warnings give way to the keyboard; a tap on them hides it. */}
      <ScrollView contentContainerStyle={styles.warnings}>
        <Font style={[text, theme.fontWeight.semibold]}>{localize('dialog.deleteAccount.label1')}</Font>
        <Font style={[text, theme.fontColor.color6]}>{localize('dialog.deleteAccount.label2')}</Font>
        <Font style={[text, theme.fontColor.color6]}>{localize('dialog.deleteAccount.label3')}</Font>
        <Font style={[text, theme.fontColor.color6]}>{localize('dialog.deleteAccount.label4')}</Font>
      </ScrollView>
      <IdField
        placeholder={localize('dialog.deleteAccount.placeholder')}
        value={typed}
        onChangeText={setTyped}
      />
    </Dialog>
  );
}

/**
 * Capitals and corrections from the keyboard are off because they would spoil the exact match. The
 * caller's props come last and win over the ones set here.
 */
function IdField(input: TextInputProps) {
  const field = useFocusSoon();
  return <Field ref={field} autoCapitalize="none" autoCorrect={false} maxLength={36} {...input} />;
}

const styles = StyleSheet.create({
  warnings: { gap: 12 },
  text: { lineHeight: 20 },
});
