import { setOnboardingApi } from '@/core/api/user';
import { UNSENT_ONBOARDING } from '@/core/storage-keys';
import { storage } from '@/platform/storage';
import { store } from '@/state/store';

type Answers = Parameters<typeof setOnboardingApi>[0];

function unsentAnswers(): Answers | null {
  try {
    return JSON.parse(storage.get(UNSENT_ONBOARDING) ?? 'null') as Answers | null;
  } catch {
    return null;
  }
}

/** Sends what stands on the device, until the service has it. True when nothing is left to send. */
export async function deliverAnswers(): Promise<boolean> {
  const answers = unsentAnswers();
  if (!answers || answers.userId !== store.getState().user.user?.id) return true;
  const { code } = await setOnboardingApi(answers);
  if (code === 0) storage.remove(UNSENT_ONBOARDING);
  return code === 0;
}

/** They are asked for only once, so they are kept first and then sent. */
export function sendAnswers(answers: Answers) {
  storage.set(UNSENT_ONBOARDING, JSON.stringify(answers));
  return deliverAnswers();
}
