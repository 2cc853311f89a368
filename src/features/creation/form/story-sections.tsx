/*
 * Builds the form's sections for long texts: one kind that can be filled from a template, and the
 * opening dialogue. The texts live in the form store, which the cards read and write by field
 * name, so a section holds little more than its layout. Applying a template writes to that same
 * store, and the card below shows the new text without being told.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { fillAvatar } from '@/core/default-avatar';
import {
  BASICTEMPLATE_PERSONALITY_APPLY,
  BASICTEMPLATE_PUBLICINFO_APPLY,
  DETAILEDTEMPLATE_PERSONALITY_APPLY,
  DETAILEDTEMPLATE_PUBLICINFO_APPLY,
  TEMPLATE_CLICK,
} from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { Icon440, Icon442, Icon443 } from '@/icons/icon-set';
import { Avatar } from '@/ui/pictures/avatar';

import { FieldLabelComp, TextSwitch } from './field-label';
import { useField, useForm, useFormStore } from './form-store';
import { mainImage } from './images';
import { Section } from './section';
import { TemplateComp } from './templates';
import { LabelledText, TextAreaCard } from './text-area-card';

/**
 * Each key does three jobs: it is the form field that a template fills, a part of the translation
 * keys, and an allowed unikey. A new entry therefore needs a field and texts of the same name.
 */
const TEMPLATE_EVENTS = {
  public_info: {
    source: 'publicinfo',
    basic: BASICTEMPLATE_PUBLICINFO_APPLY,
    detailed: DETAILEDTEMPLATE_PUBLICINFO_APPLY,
  },
  personality: {
    source: 'personality',
    basic: BASICTEMPLATE_PERSONALITY_APPLY,
    detailed: DETAILEDTEMPLATE_PERSONALITY_APPLY,
  },
};

/** A section of one long text that can start from a template. */
export function TemplateSection({ unikey, step }: { unikey: keyof typeof TEMPLATE_EVENTS; step: number }) {
  const localize = useLocalize();
  const form = useFormStore();
  // Kept outside the children of Section, so a list left open is still open after the card is
  // folded and unfolded.
  const [isListOpen, setListOpen] = useState(false);
  const { source, basic, detailed } = TEMPLATE_EVENTS[unikey];
  // This key yields a list of templates and not a single string. The list serves both the rows
  // here and the card, which passes it on to the editor.
  const items = localize(`ugc.${unikey}.templates`);
  // Reports closing the list as well as opening it.
  const toggle = () => {
    setListOpen(!isListOpen);
    void triggerEvent(TEMPLATE_CLICK, { source });
  };
  // Replaces the whole text of the field, including anything already written. The event goes by
  // position: index 0 is reported as basic, and 1 or higher as detailed, so the order of the
  // translated list matters.
  const apply = (text: string, index: number) => {
    form.change({ [unikey]: text });
    setListOpen(false);
    void triggerEvent(index ? detailed : basic);
  };
  return (
    <Section title={localize(`ugc.${unikey}.label`)} step={step} isRequired>
      <View style={styles.switch}>
        <TextSwitch title={localize('ugc.template')} Icon={Icon440} onPress={toggle} />
      </View>
      {isListOpen && <TemplateComp items={items} onApply={apply} />}
      <TextAreaCard unikey={unikey} placeholder={localize(`ugc.${unikey}.placeholder`)} items={items} />
    </Section>
  );
}

/**
 * The step is fixed at 4, so moving this section in the form means changing it here. The first
 * message sits beside the main picture, like a line in a chat.
 */
export function OpeningDialogue() {
  const localize = useLocalize();
  // Undefined without a main picture, which fillAvatar is left to deal with. During an upload it
  // is the device's own file, so the face changes as soon as a picture is picked.
  const face = useForm(({ images }) => mainImage(images)?.uri);
  const [position, setPosition] = useField('status_position');
  // Only "bottom" counts as after; any other value, a missing one included, shows as before. The
  // switch writes the opposite, so from an unset value the first tap stores "bottom".
  const isAfter = position === 'bottom';
  return (
    <Section title={localize('ugc.opening_dialogue.label')} step={4} isRequired>
      <LabelledText
        unikey="back_story"
        placeholder={localize('ugc.opening_dialogue.backstory.placeholder')}
      />
      <FieldLabelComp label={localize('ugc.opening_dialogue.first_message.label')} required />
      <View style={styles.message}>
        <Avatar source={{ uri: fillAvatar(face) }} style={styles.face} />
        <View style={styles.bubble}>
          <TextAreaCard
            unikey="first_message"
            placeholder={localize('ugc.opening_dialogue.first_message.placeholder')}
          />
        </View>
      </View>
      <LabelledText
        unikey="status_bar"
        placeholder={localize('ugc.opening_dialogue.status_bar.placeholder')}
        tips={{
          title: localize('ugc.opening_dialogue.status_bar.popup_title'),
          text: localize('ugc.opening_dialogue.status_bar.popup_content'),
        }}
        right={
          <TextSwitch
            title={localize(`ugc.opening_dialogue.status_bar.${isAfter ? 'label2' : 'label1'}`)}
            Icon={isAfter ? Icon442 : Icon443}
            onPress={() => setPosition(isAfter ? 'top' : 'bottom')}
          />
        }
      />
    </Section>
  );
}

/**
 * The bubble takes the width that the 36 point face and the gap of 10 leave over.
 */
const styles = StyleSheet.create({
  switch: { alignItems: 'flex-end', marginVertical: 12 },
  message: { flexDirection: 'row', gap: 10 },
  face: { width: 36, height: 36, borderRadius: 18 },
  bubble: { flex: 1 },
});
