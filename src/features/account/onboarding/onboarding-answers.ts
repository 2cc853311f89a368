import { setOnboardingApi } from '@/core/api/user';
import { UNSENT_ONBOARDING } from '@/core/storage-keys';
import { storedJson } from '@/core/stored-json';
import { storage } from '@/platform/storage';

type Answers = Parameters<typeof setOnboardingApi>[0];

const unsentAnswers = () => storedJson<Answers>(storage, UNSENT_ONBOARDING);

const keep = (answers: Answers) => storage.set(UNSENT_ONBOARDING, JSON.stringify(answers));

/** Sends what the device keeps for this person, until the service has it. True when nothing is left to send. */
export async function deliverAnswers(userId: string): Promise<boolean> {
  const answers = unsentAnswers();
  if (answers?.userId !== userId) return true;
  const { code } = await setOnboardingApi(answers);
  if (code === 0) storage.remove(UNSENT_ONBOARDING);
  return code === 0;
}

/** They are asked for only once, so they are kept first and then sent. */
export function sendAnswers(answers: Answers) {
  keep(answers);
  return deliverAnswers(answers.userId);
}

/** After a save in the settings: answers that still wait must not undo it when they arrive. */
export function amendAnswers(newer: Partial<Answers>) {
  const answers = unsentAnswers();
  if (answers) keep({ ...answers, ...newer });
}
