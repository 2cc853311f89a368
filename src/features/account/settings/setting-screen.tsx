/*
 * Lists the account's data in groups and leads on to the pages that edit it. The rows read the
 * user from the store, so local state only says which overlay is open and whether an age is being
 * saved. The age is the one value edited on this screen itself: it is shown at once and put back
 * if the save fails.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { optimistic } from '@/actions/optimistic';
import { patchUser } from '@/actions/user';
import { updateUserAgeApi } from '@/core/api/user';
import { openPage } from '@/core/navigation';
import { sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { APP_VERSION } from '@/platform/settings';
import { AGE_LIST } from '@/state/boarding';
import { useAppSelector } from '@/state/hooks';
import { SquarePicker } from '@/ui/form/square-picker';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { SettingGroup } from '@/ui/setting-group';
import { useBusy } from '@/ui/use-busy';
import { useCopy } from '@/ui/use-copy';

import { amendAnswers } from '../onboarding/onboarding-answers';
import { DeleteAccountDialog } from './delete-account-dialog';

/**
 * Cuts only what exceeds the limit, and the dots come on top of it: 24 characters stay whole,
 * while 30 become the first 24 plus three dots, 27 in all. An undefined value counts as empty
 * text.
 */
const displayMsg = (text = '', length = 24) => (text.length > length ? `${text.slice(0, length)}...` : text);

/** Who is signed in, what the account holds, and its end. */
export function SettingScreen() {
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const user = useAppSelector((state) => state.user.user);
  const { toClipboard } = useCopy({});
  const [isDeleting, setDeleting] = useState(false);
  const [isPickingAge, setPickingAge] = useState(false);
  const [isSavingAge, run] = useBusy();

  const saveAge = (age: number | '') => {
    setPickingAge(false);
    // An empty choice, an age of 0 or a missing user ends here, with the picker closed and the
    // record untouched.
    if (!age || !user) return;
    // The old age is read before the change, because the undo step needs it.
    const { id, age: before } = user;
    // The user record and the onboarding answers both carry the age. One function writes both, for
    // the change and for the undo, so that they do not drift apart.
    const setAge = (userAge?: number) => {
      patchUser(id, { age: userAge });
      amendAnswers({ userAge });
    };
    // The steps go in this order: local change, request, undo, message. Going from 25 to 30, the
    // row shows 30 at once, and a failed request puts 25 back and reports the error. run drives
    // isSavingAge, which shows the loading cover meanwhile.
    run(() =>
      optimistic(
        () => setAge(age),
        () => updateUserAgeApi({ userAge: age, userId: id }),
        () => setAge(before),
        () => sayError(localize('role.idCardModal.toastSaveErrorTitle')),
      ),
    );
  };

  return (
    <>
      <Navigation title={localize('settings.pageTitle.label')} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        <SettingGroup
          rows={[
            {
              title: localize('settings.email.label'),
              value: displayMsg(user?.user_email),
              // Copies the full address, not the shortened one in the row.
              onPress: () => toClipboard(user?.user_email ?? ''),
            },
            {
              title: localize('settings.userId.label'),
              value: displayMsg(user?.id),
              onPress: () => toClipboard(user?.id ?? ''),
            },
          ]}
        />
        <SettingGroup
          rows={[
            {
              title: localize('settings.userName.label'),
              value: user?.user_name,
              leads: true,
              onPress: () => openPage('/edit-profile'),
            },
            { title: localize('persona.pageTitle.label'), leads: true, onPress: () => openPage('/persona') },
            {
              title: localize('settings.age.label'),
              value: String(user?.age || 0),
              leads: true,
              onPress: () => setPickingAge(true),
            },
            {
              title: localize('settings.genderPreference.label'),
              leads: true,
              onPress: () => openPage('/gender-preference'),
            },
          ]}
        />
        <SettingGroup
          rows={[{ title: localize('settings.delete.label'), leads: true, onPress: () => setDeleting(true) }]}
        />
        <SettingGroup rows={[{ title: localize('settings.version.label'), value: APP_VERSION }]} />
      </ScrollView>
      <SquarePicker
        visible={isPickingAge}
        items={AGE_LIST}
        selectedValue={user?.age ? [user.age] : []}
        onConfirm={saveAge}
        onCancel={() => setPickingAge(false)}
      />
      <DeleteAccountDialog visible={isDeleting} onAction={() => setDeleting(false)} />
      <Loading visible={isSavingAge} />
    </>
  );
}

const styles = StyleSheet.create({ content: { padding: 16, gap: 16 } });
