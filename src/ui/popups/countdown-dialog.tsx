import { useEffect, useState } from 'react';

import { Dialog, type DialogButton } from './dialog';

const SECONDS = 5;

interface CountdownDialogProps {
  visible: boolean;
  title: string;
  children: string;
  cancel: DialogButton;
  confirm: DialogButton;
}

/** Asks before something is lost for good. The button that agrees works only after there was time to read. */
export function CountdownDialog({ cancel, confirm, ...dialog }: CountdownDialogProps) {
  const left = useCountdown(dialog.visible);
  const waiting = { ...confirm, title: `${confirm.title}(${left})`, kind: 'quiet', disabled: true } as const;
  return (
    <Dialog
      {...dialog}
      onBack={cancel.onPress}
      buttons={[{ ...cancel, kind: 'quiet' }, left > 0 ? waiting : confirm]}
    />
  );
}

/** Starts anew at each showing. */
function useCountdown(isShown: boolean): number {
  const [left, setLeft] = useState(SECONDS);
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown !== wasShown) {
    setWasShown(isShown);
    if (isShown) setLeft(SECONDS);
  }
  const runs = isShown && left > 0;
  useEffect(() => {
    if (!runs) return;
    const timer = setInterval(() => setLeft((now) => now - 1), 1000);
    return () => clearInterval(timer);
  }, [runs]);
  return left;
}
