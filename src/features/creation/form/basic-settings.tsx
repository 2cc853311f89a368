/*
 * Draws the first section of the character form: name, pictures, gender, tags, two longer texts
 * and the choice of who may see the character. The small components here share no props; they meet
 * in the form store, where `useField` gives a value and its setter for one key of the role. Tags
 * need two pieces of that state, the confirmed list and the text still being typed, which
 * `form.addTag` joins. Whether the visibility choice appears depends on the user's account as well
 * as on the character.
 */
import { StyleSheet, View } from 'react-native';

import { ROLE_STATUS } from '@/core/codes';
import { MOST, TEXT_FIELDS } from '@/core/role-definition';
import { countCodePoints } from '@/core/text/code-points';
import { useLocalize } from '@/i18n/use-localize';
import { Icon224 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Chips } from '@/ui/form/chips';
import { CountedField } from '@/ui/form/counted-field';
import { Field } from '@/ui/form/field';
import { Pill } from '@/ui/pill';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { FieldLabelComp } from './field-label';
import { useField, useForm, useFormStore } from './form-store';
import { ImageGrid, useChooseImage } from './image-grid';
import { Section } from './section';
import { LabelledText } from './text-area-card';

/**
 * `isBanned` is about the user's account, as the form page reads it from the app's store. The
 * state of the character itself is checked inside `Privacy`.
 */
export function BasicSettings({ isBanned }: { isBanned: boolean }) {
  const localize = useLocalize();
  const chooseImage = useChooseImage();
  return (
    <Section title={localize('ugc.basicSettings.label')} step={1} isRequired>
      <Name />
      <FieldLabelComp
        label={localize('ugc.basicSettings.avatar.label')}
        required
        tips={{
          title: localize('ugc.basicSettings.avatar.popup_title'),
          text: localize('ugc.basicSettings.avatar.popup_content'),
        }}
      />
      <ImageGrid chooseImage={chooseImage} />
      <Gender />
      <Tags />
      <LabelledText
        unikey="introduction"
        placeholder={localize('ugc.basicSettings.introduction.placeholder')}
      />
      <LabelledText
        unikey="creator_note"
        placeholder={localize('ugc.basicSettings.creator_note.placeholder')}
      />
      {!isBanned && <Privacy />}
    </Section>
  );
}

/**
 * The text goes into the store exactly as typed, spaces included. The label is read once and used
 * twice, for the eye and for screen readers.
 */
function Name() {
  const localize = useLocalize();
  const [name, setName] = useField('role_name');
  const label = localize(TEXT_FIELDS.role_name.label);
  return (
    <>
      <FieldLabelComp label={label} required />
      <CountedField
        accessibilityLabel={label}
        placeholder={localize('ugc.basicSettings.name.placeholder')}
        value={name}
        onChangeText={setName}
        longest={TEXT_FIELDS.role_name.longest}
        lengthOf={countCodePoints}
      />
    </>
  );
}

/**
 * The rows come from a shared list that also has an 'All' entry, which is no gender a character
 * can have and is dropped here. While the stored value matches no row, no chip is marked.
 */
function Gender() {
  const localize = useLocalize();
  const [gender, setGender] = useField('gender');
  return (
    <>
      <FieldLabelComp label={localize('ugc.basicSettings.gender.label')} required />
      <Chips
        look="outlined"
        rows={localize('common.gender').filter(({ value }) => value !== 'All')}
        isChosen={({ value }) => value === gender}
        onPress={({ value }) => setGender(value)}
      />
    </>
  );
}

function Tags() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const form = useFormStore();
  const [tags, setTags] = useField('tag');
  // The unfinished tag lives in the store and not in local state, because `definitionOf` counts it
  // as a tag even when the user never confirms it.
  const tagInput = useForm((state) => state.tagInput);
  const label = localize('ugc.basicSettings.tag.label');
  const [, run] = useBusy();
  // Pills are keyed by position because a loaded list may hold the same tag twice. Removal goes by
  // text, so pressing either 'a' in ['a', 'a', 'b'] leaves ['b']. The input is offered only below
  // the limit. Both the done key and leaving the field call `addTag`; when one follows the other,
  // the second finds an empty input and leaves the list as it is.
  return (
    <>
      <FieldLabelComp label={label} required />
      <View style={styles.tags}>
        {tags.map((tag, place) => (
          <Pill
            key={place}
            accessibilityLabel={localize('common.spoken.removeNamed', { name: tag })}
            hitSlop={4}
            ground={theme.colors.brandSoft}
            onPress={() => run(() => setTags(tags.filter((other) => other !== tag)))}
            style={styles.tag}
          >
            <Font style={[theme.fontColor.color1, styles.tagText]}>{`#${tag}`}</Font>
            <Icon224 width={8} height={8} color={theme.colors.brand} />
          </Pill>
        ))}
        {tags.length < MOST.tags && (
          <Field
            accessibilityLabel={label}
            placeholder={localize('ugc.basicSettings.tag.placeholder')}
            returnKeyType="done"
            value={tagInput}
            onChangeText={(text) => form.set({ tagInput: text })}
            onSubmitEditing={form.addTag}
            onBlur={form.addTag}
            style={styles.tagInput}
          />
        )}
      </View>
    </>
  );
}

/** Not for a character under review or under a ban: the service decides about those. */
function Privacy() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [status, setStatus] = useField('role_status');
  // Selected as a boolean, so other changes to the role do not redraw this part.
  const isEditable = useForm(({ role }) => role.edit_status === 'edit');
  // This return has to stay below the hooks, which React needs to run in the same order at every
  // render.
  if (!isEditable || status === ROLE_STATUS.banned) return null;
  // A press changes the form only; the new status leaves the device with the rest of the
  // definition. The line below the chips explains the current choice, and any status other than
  // public gets the private wording.
  return (
    <>
      <FieldLabelComp
        label={localize('ugc.basicSettings.privacySetting.label')}
        required
        tips={{
          title: localize('ugc.basicSettings.role_status_popup.title'),
          text: localize('ugc.basicSettings.role_status_popup.content'),
        }}
      />
      <Chips
        look="outlined"
        rows={localize('ugc.basicSettings.privacySetting.tabs')}
        isChosen={({ value }) => value === status}
        onPress={({ value }) => setStatus(value)}
      />
      <Font style={[theme.fontColor.color6, styles.meaning]}>
        {localize(status === ROLE_STATUS.public ? 'ugc.publicSetting.public' : 'ugc.publicSetting.private')}
      </Font>
    </>
  );
}

/**
 * `maxWidth` on the pill and `flexShrink` on its text keep a long tag within the row. The input
 * asks for 140 and grows into what is left of the line; with less than 140 free it wraps to the
 * next one.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  tag: { minWidth: 0, maxWidth: '100%', paddingHorizontal: 12, gap: 6 },
  tagText: { flexShrink: 1 },
  tagInput: { flexGrow: 1, width: 140 },
  meaning: { marginTop: 10, lineHeight: 18 },
});
