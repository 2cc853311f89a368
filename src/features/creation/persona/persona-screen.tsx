/*
 * Shows the form that creates a persona, or edits one when personaId is given. PersonaScreen first
 * settles what the form starts from: an empty persona, the row of the last loaded list, or one
 * fetched by loadPersonas. Form is mounted only when that is known and copies it into its own
 * state, where all edits stay until the save. Saving waits for the avatar, sends the whole form
 * through savePersona and leaves the screen only on success.
 */
import { randomUUID } from 'expo-crypto';
import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { PersonaForm } from '@/core/api/persona-records';
import { appEvents } from '@/core/app-events';
import { goBack, useLeaveIfOpen } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { SQUARE_CROP } from '@/core/pick-image';
import { useLocalize } from '@/i18n/use-localize';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Chips } from '@/ui/form/chips';
import { Field } from '@/ui/form/field';
import { Label } from '@/ui/form/label';
import { Radio } from '@/ui/form/radio';
import { LoadFailed } from '@/ui/lists/load-failed';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { AvatarButton } from '@/ui/pictures/avatar-button';
import { usePictureUpload } from '@/ui/pictures/use-picture-upload';
import { useBusy } from '@/ui/use-busy';

import { AboutMe } from './about-me';
import { checkParams, listedPersona, loadPersonas, savePersona } from './personas';

/**
 * Has empty strings instead of missing fields, because checkParams and savePersona call trim and
 * length on them.
 */
const NOBODY: PersonaForm = {
  persona_name: '',
  persona_avatar: '',
  persona_gender: '',
  persona_prompt: '',
  is_default: false,
};

/**
 * With neither a persona nor a failure the screen is loading. A failure is set only when no
 * persona was found, so just one of form, failure notice and spinner shows at a time.
 */
export function PersonaScreen({ personaId, isRefresh }: RouteParams<'/create-persona'>) {
  const localize = useLocalize();
  // Looks the row up once, on the first render. An unknown id, or a list that belongs to another
  // user, gives undefined and so starts the load below.
  const [persona, setPersona] = useState(() => (personaId ? listedPersona(personaId) : NOBODY));
  const [hasFailed, setFailed] = useState(false);

  // Opened by its address: there was no list before. An empty form in its place would overwrite the persona.
  useEffect(() => {
    // Retrying only clears hasFailed. That changes a dependency, so the effect runs again and
    // loads once more.
    if (persona || hasFailed) return;
    void loadPersonas().then((list) => {
      // A failed call gives no list, and a persona that no longer exists gives no row. Both end as
      // the same failure.
      const found = list?.rows.find(({ id }) => id === personaId);
      setPersona(found);
      setFailed(!found);
    });
  }, [persona, hasFailed, personaId]);

  const title = localize(personaId ? 'persona.editTitle.label' : 'persona.createTitle.label');
  return (
    <>
      <Navigation title={title} bottomLine={false} />
      <View style={styles.page}>
        {persona && <Form before={persona} personaId={personaId} isRefresh={isRefresh} />}
        {hasFailed && <LoadFailed onRetry={() => setFailed(false)} />}
        <Loading visible={!persona && !hasFailed} />
      </View>
    </>
  );
}

function Form({ before, personaId, isRefresh }: RouteParams<'/create-persona'> & { before: PersonaForm }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  const { bottom } = useSafeAreaInsets();
  // Made once for each mounted form, so a second try after a failed save carries the same id as
  // the first.
  const [formId] = useState(randomUUID);
  // Takes `before` only when mounting; a later value of the prop would not reach the form.
  const [form, setForm] = useState(before);
  const avatar = usePictureUpload('persona_avatar', SQUARE_CROP);
  const [saving, run] = useBusy();
  // Merges into the newest state and not into the one of this render, so changes that come close
  // together do not undo each other.
  const change = (fields: Partial<PersonaForm>) => setForm((now) => ({ ...now, ...fields }));

  const save = async () => {
    Keyboard.dismiss();
    // Awaited before anything is sent, because the picture becomes part of the request. If it
    // failed, nothing is saved and the form stays open with its input.
    const { picture, failed } = await avatar.settled();
    // Stays undefined without a new picture. Spreading undefined adds nothing, so the form then
    // sends the avatar fields it began with.
    const newAvatar = picture && { persona_avatar: picture.fullPath, persona_avatar_full: picture.url };
    if (failed || !(await savePersona({ ...form, ...newAvatar, formId }, personaId))) return;
    // Comes after the successful save, so that listeners do not fetch the persona as it was
    // before.
    if (isRefresh === 'Y') appEvents.emit('refresh-persona');
    leaveIfOpen(goBack);
  };

  // checkParams runs before run(save), so a missing name or gender, or a text over the limit,
  // starts no save and shows no spinner. The avatar button prefers the newly picked picture and
  // falls back to the stored one.
  return (
    <>
      <KeyboardAwareScrollView
        bottomOffset={260}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.form, { paddingBottom: bottom + 16 }]}
      >
        <Card required label={localize('persona.name.label')}>
          <Field
            accessibilityLabel={localize('persona.name.label')}
            value={form.persona_name}
            onChangeText={(persona_name) => change({ persona_name })}
          />
        </Card>
        <Card label={localize('persona.avatar.label')}>
          <AvatarButton
            label={localize('persona.avatar.label')}
            address={avatar.picture?.url ?? form.persona_avatar_full}
            uploading={avatar.uploading}
            onPress={avatar.choose}
          />
        </Card>
        <Card required label={localize('persona.gender.label')}>
          <Chips
            look="outlined"
            rows={localize('common.gender').filter(({ value }) => value !== 'All')}
            isChosen={({ value }) => value === form.persona_gender}
            onPress={({ value }) => change({ persona_gender: value })}
          />
        </Card>
        <Card label={localize('persona.prompt.label')}>
          <AboutMe value={form.persona_prompt} onChange={(persona_prompt) => change({ persona_prompt })} />
        </Card>
        <View style={styles.footer}>
          <Radio
            label={localize('persona.setDefault')}
            labelStyle={styles.radio}
            activeColor={theme.colors.brand}
            inActiveColor={theme.colors.muted}
            checked={form.is_default}
            onChecked={(is_default) => change({ is_default })}
          />
          <Button
            title={localize(personaId ? 'persona.submitButton3.label' : 'persona.submitButton2.label')}
            onPress={() => checkParams(form) && run(save)}
          />
        </View>
      </KeyboardAwareScrollView>
      <Loading visible={saving} />
    </>
  );
}

/**
 * Gathers label and required into one object for Label, and keeps children apart to draw them
 * below it.
 */
function Card({ children, ...label }: { label: string; required?: boolean; children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.card, theme.background.background1]}>
      <Label {...label} wrapStyle={styles.label} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { padding: 15, gap: 12 },
  card: { padding: 15, borderRadius: 16 },
  label: { paddingBottom: 10 },
  footer: { paddingTop: 6, gap: 16 },
  radio: { paddingLeft: 8 },
});
