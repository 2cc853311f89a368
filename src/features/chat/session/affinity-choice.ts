import { updateEnableAffinityApi } from '@/core/api/chat';
import { AFFINITY_ENABLE_DEFAULT } from '@/core/storage-keys';
import { storage } from '@/platform/storage';
import { updateEnableAffinity, updateShowAffinityPopup } from '@/state/chat';
import { store } from '@/state/store';

import type { StepSession } from './step-session';

/** A conversation without a choice takes the one that stands on the device, or else asks. */
export function chooseAffinity(session: StepSession, chosen: boolean | null) {
  const usual = chosen === null ? storage.get(AFFINITY_ENABLE_DEFAULT) : null;
  const isOn = usual ? usual === 'true' : chosen;
  store.dispatch(updateEnableAffinity(isOn));
  if (usual) void updateEnableAffinityApi({ ...session.chatIds(), enable_affinity: usual === 'true' });
  if (isOn === null) store.dispatch(updateShowAffinityPopup(true));
}
