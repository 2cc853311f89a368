import { patchUser } from '@/actions/user';
import { enterApp, openPage } from '@/core/navigation';
import {
  ON_BOARDING_APPLE_USERNAME,
  ON_BOARDING_ENABLE_NOTIFICATION,
  ON_BOARDING_TEST,
} from '@/core/storage-keys';
import { useLocalize } from '@/i18n/use-localize';
import { storage } from '@/platform/storage';
import { store } from '@/state/store';
import { Button } from '@/ui/button';

import { sendAnswers } from './onboarding-answers';

/** Hands in the answers and goes on, also when they could not be sent: they follow at the next start. */
async function submit() {
  const { boarding, user } = store.getState();
  const { id = '', user_name = '' } = user.user ?? {};
  const userAge = boarding.age.value;
  const userGender = boarding.gender.value;
  // Few sign-in providers give a name; then the one that the account came with stays.
  const userName = boarding.name || user_name;
  storage.remove(ON_BOARDING_TEST, ON_BOARDING_APPLE_USERNAME);
  const hasSeenNotify = storage.get(ON_BOARDING_ENABLE_NOTIFICATION) !== null;

  await sendAnswers({
    userId: id,
    userAge,
    userName,
    userGender,
    interestGender: boarding.interest_gender.map(({ value }) => value),
    interestTags: [],
  });
  patchUser(id, { user_gender: userGender, age: userAge, user_name: userName });
  if (hasSeenNotify) enterApp();
  else openPage('/boarding-notify');
}

export function OnboardingSubmit() {
  const localize = useLocalize();
  return (
    <Button
      title={localize('boarding.buttonStart')}
      onPress={submit}
      style={{ minHeight: 55, borderRadius: 28 }}
    />
  );
}
