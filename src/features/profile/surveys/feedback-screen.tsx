/*
 * Collects a feedback: a tag, a reason, pictures and, if a reply is wanted, a way to reach the
 * sender. The texts and choices share one state object, while the pictures have their own. A press
 * on the button first checks the required fields; only then are the pictures uploaded, and their
 * URLs join the form in what is submitted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { currentUserId } from '@/actions/user';
import { SURVEY_TYPE } from '@/core/codes';
import { returnToTabs } from '@/core/navigation';
import { sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import type { PickedImage } from '@/platform/image-picker';
import { Field } from '@/ui/form/field';
import { Label } from '@/ui/form/label';
import { useUpload } from '@/ui/pictures/use-picture-upload';
import { Press } from '@/ui/press';
import { Tag } from '@/ui/tag';
import { useDelayedPress } from '@/ui/use-delayed-press';

import { Attachments } from './attachments';
import { Choices } from './choices';
import { SubmitButton, SURVEY_STYLE, SurveyCard, SurveyPage } from './survey-page';
import { useSurveySubmit } from './use-survey-submit';

const PRESS_DELAY_MS = 500;

export function FeedbackScreen() {
  const localize = useLocalize();
  const upload = useUpload('attachment');
  const { busy, submit } = useSurveySubmit(SURVEY_TYPE.message_us, returnToTabs);
  // With feedback at 'no' the contact field is hidden and not required. The empty reason and tag
  // hold back a submission until both are filled.
  const [form, setForm] = useState({ reason: '', contact: '', feedback: 'no', tag: '' });
  // Kept apart from the form because Attachments changes it with updater functions, which this
  // setter accepts as they are.
  const [images, setImages] = useState<readonly PickedImage[]>([]);
  // Merges into the latest form, so a change to one field keeps the others, even when two changes
  // come before the next render.
  const change = (fields: Partial<typeof form>) => setForm((now) => ({ ...now, ...fields }));
  const wantsReply = form.feedback === 'yes';

  // The uploads run side by side, yet the URLs keep the order of the pictures. One missing URL
  // turns the whole result into undefined, so no feedback is made up with only some of its
  // pictures. Without pictures, every() is true on the empty list and attachmentUrl is [].
  const withAttachments = async () => {
    const attachmentUrl = await Promise.all(images.map(async (image) => (await upload(image))?.url));
    return attachmentUrl.every(Boolean) ? { ...form, attachmentUrl } : undefined;
  };
  // A contact counts as missing only when a reply is wanted: reason and tag filled with an empty
  // contact passes at 'no' and gives the toast at 'yes'. Without a current user id nothing is
  // submitted. withAttachments is handed over uncalled, so failed checks never start an upload.
  const send = useDelayedPress(() => {
    if (!form.reason || !form.tag || (wantsReply && !form.contact)) sayError(localize('survey.errorToast1'));
    else if (currentUserId()) submit(withAttachments);
  }, PRESS_DELAY_MS);

  return (
    <SurveyPage
      title={localize('survey.pageTitle.label')}
      busy={busy}
      footer={<SubmitButton title={localize('survey.submitButton.label')} onPress={send} />}
    >
      <View style={styles.tags}>
        {localize('survey.tab2s').map(({ label, value }) => (
          <Press
            key={value}
            aria-pressed={value === form.tag}
            hitSlop={4}
            onPress={() => change({ tag: value })}
          >
            <Tag text={label} checked={value === form.tag} style={styles.tag} />
          </Press>
        ))}
      </View>
      <SurveyCard>
        <Label label={localize('survey.reason.label')} wrapStyle={styles.label} />
        <Field
          multiline
          placeholder={localize('survey.reason.placeholder')}
          value={form.reason}
          onChangeText={(reason) => change({ reason })}
          style={SURVEY_STYLE.text}
        />
      </SurveyCard>
      <SurveyCard>
        <Label label={localize('survey.attachment.label')} wrapStyle={styles.label} />
        <Attachments images={images} onChange={setImages} />
      </SurveyCard>
      <SurveyCard>
        <Label label={localize('survey.feedback.label')} wrapStyle={styles.label} />
        <Choices
          inRow
          options={localize('survey.tabs')}
          chosen={[form.feedback]}
          onPress={(feedback) => change({ feedback })}
        />
        {wantsReply && (
          <>
            <Label label={localize('survey.info.label')} wrapStyle={styles.label} />
            <Field
              // One line to write, but its hint takes two.
              multiline
              submitBehavior="blurAndSubmit"
              autoCapitalize="none"
              placeholder={localize('survey.feedback.placeholder')}
              value={form.contact}
              onChangeText={(contact) => change({ contact })}
              style={styles.contact}
            />
          </>
        )}
      </SurveyCard>
    </SurveyPage>
  );
}

/**
 * A tag's radius of 17 is half its height of 34, which makes the ends fully round; change the two
 * together.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: { height: 34, paddingHorizontal: 9, marginRight: 0, marginBottom: 0, borderRadius: 17 },
  label: { paddingBottom: 0 },
  contact: { minHeight: 64 },
});
