import { currentUserId, patchUser } from '@/actions/user';
import { comfirmInvitationApi } from '@/core/api/user';
import { showToast } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { CodePopup, type CodePopupProps } from '@/ui/popups/code-popup';

/** The service says in its own words what became of the code, and what the balance is now. */
async function redeem(code: string) {
  const userId = currentUserId();
  const reply = await comfirmInvitationApi({ userId, invitationCode: code });
  if (reply.code !== 0 || !reply.data) return;
  const { status, toast_string, total } = reply.data;
  const isRefused = status === 'invalid' || status === 'invited';
  showToast({ type: isRefused ? 'error' : 'success', text1: toast_string });
  const messages = Number(total);
  if (!isRefused && messages) patchUser(userId, { be_invite_code: code, messages });
}

/** Where somebody names the person who invited them. */
export function InvitationCodePopup(popup: Pick<CodePopupProps, 'visible' | 'onAction'>) {
  const localize = useLocalize();
  return (
    <CodePopup
      {...popup}
      title={localize('dialog.inviteCode.title')}
      lines={[localize('dialog.inviteCode.label1'), localize('dialog.inviteCode.label2')]}
      button={localize('dialog.inviteCode.button1')}
      redeem={redeem}
    />
  );
}
