/*
 * Loads a questionnaire, lets the user fill it in and submits the answers. There is no separate
 * state for answers: each one is written back into the loaded fields, so drawing, checking and
 * sending all read the same list. The button follows the loading phase and serves as a retry after
 * a failure.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getFormConfigApi, type FormField } from '@/core/api/support';
import { SURVEY_TYPE } from '@/core/codes';
import { returnToTabs } from '@/core/navigation';
import { sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { LoadFailed } from '@/ui/lists/load-failed';
import { useLoad } from '@/ui/lists/use-load';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { Html } from '@/ui/text/html';

import { answersOf, isComplete, isDrawn } from './answers';
import { Question } from './question';
import { SubmitButton, SURVEY_STYLE } from './survey-page';
import { useSurveySubmit } from './use-survey-submit';

/** The questions come from the service; answering them earns a reward. */
export function QuestionnaireForm() {
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const { busy, submit } = useSurveySubmit(SURVEY_TYPE.user_survey, returnToTabs);
  // A body without data becomes undefined, also when the service sends null.
  const { data, phase, reload, change } = useLoad({
    load: async () => (await getFormConfigApi()).data?.data ?? undefined,
  });
  const fields = data?.options ?? [];

  // Swaps the field by its formkey, so the keys must be unique: two fields with the same key would
  // both be replaced by the answered one.
  const answer = (field: FormField) =>
    change((now) => ({
      ...now,
      options: now.options?.map((old) => (old.formkey === field.formkey ? field : old)),
    }));
  // Before the data arrives `fields` is empty, and isComplete is true for an empty list; the phase
  // therefore has to be checked first. Fields that are not drawn are still sent: one preset to '1'
  // and '2' goes out as "1,2".
  const send = () => {
    if (phase === 'loading') return;
    // An empty questionnaire would use up the only try.
    if (phase === 'failed') void reload();
    else if (isComplete(fields)) submit(() => answersOf(fields));
    else sayError(localize('form.errorToast1'));
  };

  return (
    <>
      <Navigation title={localize('form.pageTitle.label')} bottomLine={false} />
      <KeyboardAwareScrollView
        bottomOffset={100}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[SURVEY_STYLE.form, { paddingBottom: bottom + 20 }]}
      >
        {phase === 'failed' && <LoadFailed onRetry={reload} />}
        {!!data?.intro && <Html source={{ html: data.intro }} colors="theme" />}
        {fields.filter(isDrawn).map((field) => (
          <Question key={field.formkey} field={field} onChange={answer} />
        ))}
        <SubmitButton
          title={localize('form.submitButton.label')}
          isReady={phase !== 'loading'}
          onPress={send}
        />
      </KeyboardAwareScrollView>
      <Loading visible={busy} />
    </>
  );
}
