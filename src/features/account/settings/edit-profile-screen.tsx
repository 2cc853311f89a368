/*
 * Edits the profile in local state that is filled once from the store. On a press, save checks the
 * fields and send does the slow part: it waits for a running upload, reads the user again, calls
 * the service and then copies the new values to the store and to any onboarding answers that still
 * wait. The picture takes its own path: AvatarPicker puts it into the store, and send picks it up
 * there. If the service refuses, the form stays open as typed.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { patchUser } from '@/actions/user';
import { updateUserInfoApi } from '@/core/api/user';
import { goBack, leaveToLogin, useLeaveIfOpen } from '@/core/navigation';
import { sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Chips } from '@/ui/form/chips';
import { Label } from '@/ui/form/label';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { useBusy } from '@/ui/use-busy';

import { CountedField } from '@/ui/form/counted-field';
import { amendAnswers } from '../onboarding/onboarding-answers';
import { AvatarPicker } from './avatar-picker';

/**
 * The names are also parts of translation keys such as editProfile.nickname.label, so renaming one
 * needs a matching text. Lengths count UTF-16 units: 21 emoji of two units each make 42 and are
 * too long for a nickname.
 */
const LONGEST = { nickname: 40, introduction: 500 };

export function EditProfileScreen() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  const { bottom } = useSafeAreaInsets();
  // Read once and not subscribed, so a new picture in the store does not touch what is being
  // typed.
  const [before] = useState(() => store.getState().user.user);
  const [nickname, setNickname] = useState(before?.user_name ?? '');
  const [introduction, setIntroduction] = useState(before?.user_intro ?? '');
  // The chips compare through Number, so a gender stored as '1' still marks the row with value 1.
  const [pronoun, setPronoun] = useState(before?.user_gender ?? 0);
  const [saving, run] = useBusy();
  // A ref, because a new upload needs no redraw and send must see the latest one. It is undefined
  // until a picture is picked, and awaiting that passes straight on.
  const upload = useRef<Promise<void>>(undefined);

  // Tells the person itself when the text is too long, so the caller only has to stop. The limit
  // is included: 40 characters pass, 41 do not.
  const isShortEnough = (field: keyof typeof LONGEST, text: string) => {
    if (text.length <= LONGEST[field]) return true;
    const params = { field: localize(`editProfile.${field}.label`), length: LONGEST[field] };
    sayError(localize('editProfile.fieldMaxLength', params));
    return false;
  };

  const send = async (userId: string) => {
    Keyboard.dismiss();
    // A picture that is still on its way belongs to what is saved.
    await upload.current;
    // Read after the wait, as the upload has put the new picture into the store by then; the user
    // in before would still carry the old one.
    const { user } = store.getState().user;
    // Somebody may have signed out or changed accounts during the wait. Then nothing is sent, or
    // the form would land on the wrong account.
    if (user?.id !== userId) return;
    // The spread comes first so that the named fields win over it.
    const { code } = await updateUserInfoApi({
      ...user,
      userId,
      userName: nickname,
      userAvatar: user.user_avatar ?? '',
      userGender: pronoun,
      userIntro: introduction,
      userPrompt: user.user_prompt ?? '',
    });
    if (code !== 0) return;
    // The picture is left out here because the upload has already patched it.
    patchUser(userId, { user_name: nickname, user_gender: pronoun, user_intro: introduction });
    // Has no effect unless answers wait. The introduction is missing because onboarding does not
    // send one.
    amendAnswers({ userName: nickname, userGender: pronoun });
    leaveIfOpen(goBack);
  };

  // Trimming serves the check alone: a name of three spaces is refused, but ' Ann' is sent with
  // its space.
  const save = () => {
    if (!before?.id) return leaveToLogin();
    if (!nickname.trim()) {
      const field = localize('editProfile.nickname.label');
      return sayError(localize('ugc.errorToast', { field }));
    }
    // The nickname is checked first, and if it is too long the introduction is not looked at, so
    // one message shows at a time. The busy state spans all of send, the wait for the picture
    // included.
    if (isShortEnough('nickname', nickname) && isShortEnough('introduction', introduction))
      run(() => send(before.id));
  };

  return (
    <>
      <Navigation
        title={localize('editProfile.pageTitle.label')}
        bottomLine={false}
        navigationStyle={theme.background.background37}
      />
      <KeyboardAwareScrollView
        bottomOffset={100}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.form}
      >
        <View>
          <Label required label={localize('editProfile.nickname.label')} wrapStyle={styles.label} />
          <CountedField
            longest={LONGEST.nickname}
            placeholder={localize('editProfile.nickname.placeholder')}
            value={nickname}
            onChangeText={setNickname}
            style={styles.name}
          />
        </View>
        <View>
          <Label label={localize('editProfile.avatar.label')} wrapStyle={styles.label} />
          <AvatarPicker
            onUpload={(running) => {
              // Keeping one promise is enough, since AvatarPicker starts no second upload while
              // one is running.
              upload.current = running;
            }}
          />
        </View>
        <View>
          <Label label={localize('editProfile.gender.label')} wrapStyle={styles.label} />
          <Chips
            look="outlined"
            rows={localize('common.sex')}
            isChosen={({ value }) => value === Number(pronoun)}
            onPress={({ value }) => setPronoun(value)}
          />
        </View>
        <View>
          <Label label={localize('editProfile.introduction.label')} wrapStyle={styles.label} />
          <CountedField
            multiline
            longest={LONGEST.introduction}
            placeholder={localize('editProfile.introduction.placeholder')}
            value={introduction}
            onChangeText={setIntroduction}
          />
        </View>
      </KeyboardAwareScrollView>
      <Button
        title={localize('editProfile.submitButton.label')}
        onPress={save}
        style={[styles.button, { marginBottom: bottom + 20 }]}
      />
      <Loading visible={saving} bgConfig={theme.background.background37} />
    </>
  );
}

const styles = StyleSheet.create({
  form: { padding: 15, gap: 24 },
  label: { paddingBottom: 12 },
  name: { height: 55 },
  button: { minHeight: 54, borderRadius: 27, marginHorizontal: 15, marginTop: 12 },
});
