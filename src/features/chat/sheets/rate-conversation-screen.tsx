/*
 * Shows the rating as a full page: stars, reason chips and a text field above one submit button.
 * All input goes into the shared comment form in the store, so what was chosen in the chat's sheet
 * is already set here. Submitting sends that form and, once this has resolved, leaves the page
 * together with the chat below it.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { enterApp, useLeaveIfOpen, useScreensBelow } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/button';
import { Field } from '@/ui/form/field';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { useBusy } from '@/ui/use-busy';

import { changeRating, sendRating } from './rating';
import { RateComp, Reasons } from './rating-form';

/** The rating that was begun in the chat, with room for reasons in the user's own words. */
export function RateConversationScreen() {
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  // Added to the button's bottom margin, which keeps it clear of the system's bar: an inset of 34
  // gives 54, no inset gives 20.
  const { bottom } = useSafeAreaInsets();
  // Either one tag or some text is enough to enable the submit button; with neither it stays
  // disabled.
  const { tags, content } = useAppSelector(({ comment }) => comment.formData);
  const [sending, run] = useBusy();
  // Called at the moment of leaving, so the stack is measured then and not at render. With two
  // screens below, two are dismissed, this page and the one under it; with one or none, `enterApp`
  // takes over.
  const screensBelow = useScreensBelow();
  // The user was on the way out of the chat below: it goes too.
  const leaveWithChat = () => (screensBelow().length > 1 ? router.dismiss(2) : enterApp());
  return (
    <>
      <Navigation
        title={localize('conversation.pageTitle.label')}
        bottomLine={false}
        left={<View />}
        right={<View />}
      />
      <KeyboardAwareScrollView
        bottomOffset={120}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.form}
      >
        <RateComp />
        <Reasons />
        <Field
          multiline
          placeholder={localize('conversation.reason.label')}
          value={content}
          onChangeText={(text) => changeRating({ content: text })}
          style={styles.reason}
        />
      </KeyboardAwareScrollView>
      <Button
        title={localize('conversation.submitButton.label')}
        disabled={!tags.length && !content}
        onPress={() => run(() => sendRating().then(() => leaveIfOpen(leaveWithChat)))}
        style={[styles.submit, { marginBottom: bottom + 20 }]}
      />
      <Loading visible={sending} />
    </>
  );
}

const styles = StyleSheet.create({
  form: { padding: 20, paddingTop: 32, gap: 20 },
  reason: { height: 120 },
  submit: { minHeight: 50, borderRadius: 25, marginHorizontal: 20, marginTop: 12 },
});
