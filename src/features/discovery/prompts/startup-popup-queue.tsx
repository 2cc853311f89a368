import { usePathname } from 'expo-router';
import { useEffect, useSyncExternalStore } from 'react';

import { isSignInPage } from '@/core/page-path';
import { createObservable } from '@/platform/observable';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { FocusedPopup } from '@/ui/popups/focused-popup';

import { Activity } from './activity';
import { findDuePopup, type DuePopup } from './popup-checks';
import { UpdateModal } from './update-modal';

const duePopup = createObservable<DuePopup | undefined>(undefined);
const useDuePopup = () => useSyncExternalStore(duePopup.subscribe, duePopup.get);

/**
 * Asks at each start and sign-in what the makers have to say. Stands outside the screens, for a link can open the app
 * at any of them, and a forced update covers whichever is in front.
 */
export function ForcedUpdate() {
  const userId = useAppSelector(selectUserId);
  const path = usePathname();
  const isSignedIn = !!userId && !isSignInPage(path);
  const popup = useDuePopup();
  useEffect(() => {
    if (isSignedIn) void findDuePopup().then((due) => due && duePopup.set(due));
  }, [isSignedIn]);
  return popup?.id === 'forced_update' ? <UpdateModal info={popup.data} /> : null;
}

/** On the home tab: a new version that can wait, or else an activity. */
export function StartupPopupQueue() {
  const popup = useDuePopup();
  const hide = () => duePopup.set(undefined);
  return (
    <FocusedPopup due={!!popup}>
      {popup?.id === 'update_version' && <UpdateModal info={popup.data} onClose={hide} />}
      {popup?.id === 'activity' && <Activity info={popup.data} onClose={hide} />}
    </FocusedPopup>
  );
}
