/*
 * Walks the user through a report, with the chosen problem itself as the step: while it is empty
 * the problems are listed, and once it is set the surfaces and a text box take their place. Going
 * back clears it. The choices, the text and the role id are submitted together.
 */
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';

import { SURVEY_TYPE } from '@/core/codes';
import { goBack } from '@/core/navigation';
import { sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Field } from '@/ui/form/field';
import { Press } from '@/ui/press';
import { SpiltLine } from '@/ui/split-line';
import { Font } from '@/ui/text/font';

import { Chevron } from '../chevron';
import { Choices } from './choices';
import { SubmitButton, SURVEY_STYLE, SurveyCard, SurveyPage } from './survey-page';
import { useSurveySubmit } from './use-survey-submit';

/**
 * A fixed English text, which does not pass through localize.
 */
const NO_SURFACE = 'Please fill out all required fields.';

/** Reports a character in two steps: what the problem is, then where it shows. */
export function Report({ roleId }: { roleId?: string }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { busy, submit } = useSurveySubmit(SURVEY_TYPE.report, goBack);
  const [problem, setProblem] = useState('');
  // Going back clears neither this nor the text, so both are still there after another problem is
  // picked.
  const [surface, setSurface] = useState('');
  const [content, setContent] = useState('');

  // `problem` is still this render's value after the setter call. On the second step the result is
  // thus false, with the step back already made here; on the first it is true.
  const onBack = async () => {
    setProblem('');
    return !problem;
  };
  // Only the surface is checked. The button is not drawn without a problem, and the text may stay
  // empty.
  const send = () => (surface ? submit(() => ({ roleId, content, problem, surface })) : sayError(NO_SURFACE));

  return (
    <SurveyPage
      title={localize('report.pageTitle.label')}
      onBack={onBack}
      busy={busy}
      footer={
        !!problem && (
          <SubmitButton title={localize('report.submitButton.label')} isReady={!!surface} onPress={send} />
        )
      }
    >
      <Font accessibilityRole="header" style={[theme.font.font16, theme.fontWeight.semibold]}>
        {localize(problem ? 'report.surfaceLabel' : 'report.problemLabel')}
      </Font>
      {problem ? (
        <SurveyCard>
          <Choices options={localize('report.surfaces')} chosen={[surface]} onPress={setSurface} />
          <Field
            multiline
            placeholder={localize('report.content.placeholder')}
            value={content}
            onChangeText={setContent}
            style={SURVEY_STYLE.text}
          />
        </SurveyCard>
      ) : (
        <SurveyCard>
          {localize('report.problems').map(({ label, value }, index) => (
            <Fragment key={value}>
              {index > 0 && <SpiltLine />}
              <Press hitSlop={14} onPress={() => setProblem(value)} style={styles.problem}>
                <Font style={[theme.font.font14, styles.name]}>{label}</Font>
                <Chevron />
              </Press>
            </Fragment>
          ))}
        </SurveyCard>
      )}
    </SurveyPage>
  );
}

/**
 * With the hitSlop of 14 above and below, a row 24 high takes touches over 52.
 */
const styles = StyleSheet.create({
  problem: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
