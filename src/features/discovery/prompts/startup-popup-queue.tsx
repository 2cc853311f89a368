import { useEffect, useState } from 'react';

import { FocusedPopup } from '@/ui/popups/focused-popup';

import { Activity } from './activity';
import { findDuePopup, type DuePopup } from './popup-checks';
import { UpdateModal } from './update-modal';

/** What the makers have to say at a start: a new version, or else an activity. */
export function StartupPopupQueue() {
  const [popup, setPopup] = useState<DuePopup>();
  useEffect(() => void findDuePopup().then(setPopup), []);
  const hide = () => setPopup(undefined);
  return (
    <FocusedPopup due={!!popup}>
      {popup?.id === 'update_version' && <UpdateModal info={popup.data} onClose={hide} />}
      {popup?.id === 'activity' && <Activity info={popup.data} onClose={hide} />}
    </FocusedPopup>
  );
}
