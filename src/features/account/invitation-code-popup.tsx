/*
 * Asks for an invitation code in a dialog, sends it to the service and shows the reply as a toast.
 * `redeem` makes the call and passes a new balance to `patchUser`, while the component holds the
 * typed text. The caller owns `visible` and closes the popup when `onAction` tells it to.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { patchUser } from '@/actions/user';
import { comfirmInvitationApi } from '@/core/api/user';
import { showToast } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { handleHaptics } from '@/platform/haptics';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Dialog } from '@/ui/dialog';
import { Field } from '@/ui/field';
import { Font } from '@/ui/font';

interface InvitationCodePopupProps {
  visible?: boolean;
  /** The caller closes the popup in both cases. "confirm" says nothing about the outcome. */
  onAction: (action: 'cancel' | 'confirm') => void;
}

/** The service says in its own words what became of the code, and what the balance is now. */
async function redeem(code: string) {
  // Read straight from the store, since this runs outside a component, where hooks do not work.
  const userId = store.getState().user.user?.id ?? '';
  const reply = await comfirmInvitationApi({ userId, invitationCode: code });
  // Ends without a toast of its own, and `confirm` still goes on to close the popup.
  if (reply.code !== 0 || !reply.data) return;
  const { status, toast_string, total } = reply.data;
  // Just these two statuses count as a refusal; any other shows as a success.
  const isRefused = status === 'invalid' || status === 'invited';
  showToast({ type: isRefused ? 'error' : 'success', text1: toast_string });
  // A `total` of "120" becomes 120. A missing one becomes NaN, which the next test treats like 0:
  // the user stays unpatched, though the toast has been shown.
  const messages = Number(total);
  if (!isRefused && messages) patchUser(userId, { be_invite_code: code, messages });
}

/** Where somebody names the person who invited them. Stays in place while closed, and with it the typed text. */
export function InvitationCodePopup({ visible = false, onAction }: InvitationCodePopupProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [code, setCode] = useState('');

  // Waits for the reply before it empties the field and tells the caller, so the popup stays open
  // during the call. Cancelling does not come through here, which is why the typed code survives
  // it.
  const confirm = async () => {
    handleHaptics();
    await redeem(code);
    setCode('');
    onAction('confirm');
  };

  const text = [theme.font.font14, theme.fontColor.color6, styles.text];
  return (
    <Dialog visible={visible} onClose={() => onAction('cancel')} title={localize('dialog.inviteCode.title')}>
      <Font style={text}>{localize('dialog.inviteCode.label1')}</Font>
      <Font style={text}>{localize('dialog.inviteCode.label2')}</Font>
      <View style={[styles.row, { borderColor: theme.colors.line }]}>
        <Field
          accessibilityLabel={localize('dialog.inviteCode.title')}
          autoCapitalize="characters"
          autoCorrect={false}
          value={code}
          onChangeText={setCode}
          style={styles.input}
        />
        <Button
          title={localize('dialog.inviteCode.button1')}
          onPress={confirm}
          style={styles.button}
          textStyle={theme.font.font14}
        />
      </View>
    </Dialog>
  );
}

/**
 * `minWidth: 0` lets the field shrink beside the button when the title of the button is long. The
 * row draws the border, so the field itself is transparent.
 */
const styles = StyleSheet.create({
  text: { textAlign: 'center', lineHeight: 20 },
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 10,
    marginTop: 8,
  },
  input: { flex: 1, minWidth: 0, backgroundColor: 'transparent' },
  button: { minWidth: 80, minHeight: 32, paddingHorizontal: 10, borderRadius: 16, marginRight: 8 },
});
