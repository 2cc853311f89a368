import { router } from 'expo-router';

import { goBack } from '@/core/navigation';
import { updateShowModelScorePopup } from '@/state/chat';
import { store } from '@/state/store';

/** The header's back arrow. The system's own back leaves at once. */
export function leaveChat({ isShare, delta }: { isShare?: string; delta?: string }) {
  if (isShare) return router.replace('/');
  if (store.getState().chat.popWindow === 'yes') return store.dispatch(updateShowModelScorePopup(true));
  if (delta && router.canDismiss()) router.dismiss(1);
  return goBack();
}
