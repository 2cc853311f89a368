import { useFocusEffect } from 'expo-router';

import { currentUserId, refreshAppUser } from '@/actions/user';
import { enterApp, replacePage } from '@/core/navigation';
import { sessionNumber, supabase } from '@/core/session';
import { sleep } from '@/core/timing';
import { useTheme } from '@/theme/theme-provider';
import { Loading } from '@/ui/loading';

import { deliverAnswers } from '../onboarding/onboarding-answers';

/** How long the sign-in service may take to say who is here; later counts as nobody. */
const WHO_MS = 8000;
/** The record on the device is good enough to begin with when the new one takes longer. */
const REFRESH_MS = 3000;

const within = <Result,>(ms: number, result: Promise<Result>) =>
  Promise.race([result.catch(() => undefined), sleep(ms).then(() => undefined)]);

/** Is the person of the session the one whose record this device keeps? */
async function isKnownUser() {
  const reply = await within(WHO_MS, supabase.getUser());
  const hostedId = reply?.data.user?.id;
  return !!hostedId && hostedId === currentUserId();
}

async function refresh() {
  // The service's record would wipe out answers that it has not received yet.
  if (await deliverAnswers(currentUserId())) await refreshAppUser();
}

/** Decides at each start between the tabs and the login screen. */
export function LaunchGate() {
  const { theme } = useTheme();

  useFocusEffect(() => {
    let isOpen = true;
    const session = sessionNumber();
    void (async () => {
      const isKnown = await isKnownUser();
      if (isKnown) await within(REFRESH_MS, refresh());
      // A refused call ends the session, and that has led to the login screen already.
      if (!isOpen || session !== sessionNumber()) return;
      if (isKnown) enterApp();
      else replacePage('/login');
    })();
    return () => {
      isOpen = false;
    };
  });

  return <Loading visible bgConfig={theme.background.background1} />;
}
