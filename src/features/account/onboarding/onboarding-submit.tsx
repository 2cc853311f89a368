import { patchUser } from '@/actions/user';
import { enterApp, openPage, useLeaveIfOpen } from '@/core/navigation';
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

/** Answers that cannot be sent count all the same: they follow at the next start. */
async function handInAnswers() {
  const { boarding, user } = store.getState();
  const { id = '', user_name = '' } = user.user ?? {};
  const userAge = boarding.age.value;
  const userGender = boarding.gender.value;
  // Few sign-in providers give a name; then the one that the account came with stays.
  const userName = boarding.name || user_name;
  storage.remove(ON_BOARDING_TEST, ON_BOARDING_APPLE_USERNAME);

  await sendAnswers({
    userId: id,
    userAge,
    userName,
    userGender,
    interestGender: boarding.interest_gender.map(({ value }) => value),
    interestTags: [],
  });
  patchUser(id, { user_gender: userGender, age: userAge, user_name: userName });
}

export function OnboardingSubmit() {
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();

  const submit = async () => {
    const hasSeenNotify = storage.get(ON_BOARDING_ENABLE_NOTIFICATION) !== null;
    await handInAnswers();
    // The call may have found the session ended: then the login screen is open, and stays.
    leaveIfOpen(hasSeenNotify ? enterApp : () => openPage('/boarding-notify'));
  };

  return (
    <Button
      title={localize('boarding.buttonStart')}
      onPress={submit}
      style={{ minHeight: 55, borderRadius: 28 }}
    />
  );
}
