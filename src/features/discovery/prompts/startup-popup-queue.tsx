import { useEffect, useState } from 'react';

import { FocusedPopup } from '@/ui/popups/focused-popup';

import { Activity } from './activity';
import { forcedUpdate } from './forced-update';
import { findDuePopup, type DuePopup } from './popup-checks';
import { UpdateModal } from './update-modal';

/** What the makers have to say at a start: a new version, or else an activity. */
export function StartupPopupQueue() {
  const [popup, setPopup] = useState<DuePopup>();
  useEffect(() => {
    void findDuePopup().then((due) =>
      due?.id === 'update_version' && due.data.is_update ? forcedUpdate.set(due.data) : setPopup(due),
    );
  }, []);
  const hide = () => setPopup(undefined);
  return (
    <FocusedPopup due={!!popup}>
      {popup?.id === 'update_version' && <UpdateModal info={popup.data} onClose={hide} />}
      {popup?.id === 'activity' && <Activity info={popup.data} onClose={hide} />}
    </FocusedPopup>
  );
}
