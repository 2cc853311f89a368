/*
 * Draws four dialogs of the creation form, which hold none of its state. The session's popup value
 * names the one to show, so no two are visible together, and the buttons call back into the
 * session. Its close works only while the phase is "ready", so a dialog that is open during a save
 * stays until the reply is in.
 */
import { triggerEvent } from '@/core/analytics';
import { CREATE_SAVEDRAFT } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Dialog, DialogText } from '@/ui/popups/dialog';
import { useDelayedPress } from '@/ui/use-delayed-press';

import type { FormSession } from './session';

interface PopupProps {
  session: FormSession;
}

/**
 * The yes button needs no close of its own: saveRoleDrafts clears this popup before it starts to
 * send.
 */
export function ConfirmDraftPopup({ session: { popup, close, saveRoleDrafts } }: PopupProps) {
  const localize = useLocalize();
  return (
    <Dialog
      visible={popup === 'confirmDraft'}
      title={localize('ugc.draftConfirm.title')}
      onClose={close}
      buttons={[
        { title: localize('ugc.draftConfirm.no'), kind: 'quiet', onPress: close },
        { title: localize('ugc.draftConfirm.yes'), onPress: saveRoleDrafts },
      ]}
    />
  );
}

/** Asks before unsaved changes are left behind. */
export function RemainToast({ session: { popup, phase, close, discard, saveRoleDrafts } }: PopupProps) {
  const localize = useLocalize();
  // Unlike the draft confirmation, this dialog stays up during the save. Success clears it, the
  // draft limit replaces it with another popup, and any other failure leaves it open for a second
  // try.
  const save = () => {
    void triggerEvent(CREATE_SAVEDRAFT);
    return saveRoleDrafts();
  };
  // Discarding is switched off while saving, and discard itself also checks the phase, which
  // covers a tap that lands before the redraw.
  return (
    <Dialog
      visible={popup === 'remain'}
      title={localize('ugc.remainToast.title')}
      onClose={close}
      onCloseMark={close}
      buttons={[
        {
          title: localize('ugc.remainToast.button1'),
          kind: 'quiet',
          disabled: phase === 'saving',
          onPress: discard,
        },
        { title: localize('ugc.remainToast.button2'), onPress: save },
      ]}
    >
      {localize('ugc.remainToast.content')}
    </Dialog>
  );
}

/** Comes once on a device, before a public character is changed. Only its button closes it. */
export function UpdateToast({ session: { popup, acknowledgeUpdate } }: PopupProps) {
  const localize = useLocalize();
  const visible = popup === 'update';
  // acknowledgeUpdate stores the flag before it runs onCreate again; otherwise the same check
  // would bring this dialog straight back.
  const press = useDelayedPress(acknowledgeUpdate, 500, visible);
  return (
    <Dialog
      visible={visible}
      title={localize('ugc.updateToast.title')}
      buttons={[{ title: localize('ugc.updateToast.button1'), onPress: press }]}
    >
      <DialogText>{localize('ugc.updateToast.label1')}</DialogText>
      <DialogText>{localize('ugc.updateToast.label2')}</DialogText>
    </Dialog>
  );
}

/**
 * Comes when the service answers a save with the draft limit code. The phase is "ready" again by
 * then, so close takes effect.
 */
export function DraftLimitToast({ session: { popup, close } }: PopupProps) {
  const localize = useLocalize();
  // Closes first, as the session would otherwise still name this popup once the drafts page has
  // been opened.
  const toDrafts = () => {
    close();
    openPage('/role-drafts');
  };
  return (
    <Dialog
      visible={popup === 'draftLimit'}
      title={localize('roleDrafts.draftToast.title')}
      onClose={close}
      onCloseMark={close}
      buttons={[
        { title: localize('roleDrafts.draftToast.button2'), kind: 'quiet', onPress: close },
        { title: localize('roleDrafts.draftToast.button1'), onPress: toDrafts },
      ]}
    >
      <DialogText>{localize('roleDrafts.draftToast.label1')}</DialogText>
      <DialogText>{localize('roleDrafts.draftToast.label2')}</DialogText>
    </Dialog>
  );
}
