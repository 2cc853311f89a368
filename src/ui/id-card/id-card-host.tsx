import { useEffect, useRef, useState } from 'react';

import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';

import { IdCardDialog } from './id-card-dialog';
import { registerIdCardHost, type IdCardRequest } from './open-id-card';
import { captureRootBackdrop } from './root-backdrop';

interface Shown {
  request: IdCardRequest;
  /** The screen below, to lie blurred behind the card. */
  backdrop: string | null;
  turn: number;
}

/** Mounted once for the whole app; `openIdCardModal` reaches it from anywhere. A sign-out closes the card. */
export const IDCardPage = () => <Host key={useAppSelector(selectUserId)} />;

function Host() {
  const [shown, setShown] = useState<Shown>();
  const [visible, setVisible] = useState(false);
  const latest = useRef(0);

  useEffect(
    () =>
      registerIdCardHost(async (request) => {
        const turn = ++latest.current;
        setVisible(false);
        const backdrop = await captureRootBackdrop();
        // Somebody may have asked for another card meanwhile.
        if (turn !== latest.current) return;
        setShown({ request, backdrop, turn });
        setVisible(true);
      }),
    [],
  );

  if (!shown) return null;
  const close = () => {
    // A save can end after the user has left, or has opened another card.
    if (latest.current !== shown.turn) return false;
    latest.current += 1;
    setVisible(false);
    shown.request.onClose?.();
    return true;
  };
  return <IdCardDialog key={shown.turn} {...shown} visible={visible} close={close} />;
}
