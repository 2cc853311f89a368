/*
 * Loads one interview by the id in the route and shows it as a conversation: facts first, then
 * questions and answers, then an afterword. The outer component deals with loading, failure and
 * retry, and mounts the transcript only once there is data. Questions get running numbers before
 * they are drawn, and the two kinds of bubble sit on opposite sides.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { InterviewTranscript } from '@/core/api/activity-records';
import { getInterviewApi } from '@/core/api/role';
import type { RouteParams } from '@/core/routes';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { useLoad } from '@/ui/lists/use-load';
import { Navigation } from '@/ui/navigation-bar';
import { Face } from '@/ui/pictures/face';
import { Font } from '@/ui/text/font';

import { PendingPage } from '../pending-page';
import { numbered } from './question-numbers';

/**
 * Used for the interviewer's picture and for the answering face, so both sides keep the same size.
 */
const FACE = 36;

/**
 * Code 0 without data gives an empty object, which is truthy, so the transcript is drawn with
 * blank values. Any other code gives undefined, which keeps the pending page up.
 */
async function getInterview(interviewId: string) {
  const { code, data } = await getInterviewApi({ interviewId });
  return code === 0 ? (data ?? {}) : undefined;
}

export function Festival({ interviewId = '' }: RouteParams<'/activity-festival'>) {
  const localize = useLocalize();
  const { data, phase, reload } = useLoad({ of: interviewId, load: () => getInterview(interviewId) });
  return (
    <>
      <Navigation title={localize('activityFestival.pageTitle')} bottomLine={false} />
      {data ? <Transcript {...data} /> : <PendingPage hasFailed={phase === 'failed'} onRetry={reload} />}
    </>
  );
}

/**
 * Must cope with each field missing, since an empty object may be spread into it: texts then stay
 * blank, and a missing qa becomes an empty list.
 */
function Transcript({ time, location, role_name, role_avatar_full, qa, afterword }: InterviewTranscript) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  // For a question, an answer and a second question the numbers are 1, 1 and 2. Only questions
  // print theirs, as Q1 and Q2. An item with some other role leaves an empty wrapper in the list.
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 32 }]}>
      <View style={[styles.card, theme.background.background1]}>
        <Wave />
        <View style={styles.facts}>
          <View style={styles.factRows}>
            <Fact label={localize('activityFestival.interviewTime')} value={time} />
            <Fact label={localize('activityFestival.interviewLocation')} value={location} />
            <Fact label={localize('activityFestival.interviewInterviewee')} value={role_name} />
            <Image source={require('@assets/activity/wave-line.png')} style={styles.waveLine} />
          </View>
          <Image source={require('@assets/activity/microphone.png')} style={styles.microphone} />
        </View>
        <View style={styles.exchanges}>
          {numbered(qa).map(({ role, content, number }, index) => (
            <View key={index}>
              {role === 'question' && <Interviewer label={`Q${number}`} text={content} />}
              {role === 'answer' && <Answer avatar={role_avatar_full} text={content} />}
            </View>
          ))}
        </View>
        <Wave />
      </View>
      <Font accessibilityRole="header" style={[theme.font.font16, theme.fontWeight.semibold]}>
        {localize('activityFestival.afterword')}
      </Font>
      <Interviewer text={afterword} />
      <Image source={require('@assets/activity/logo.png')} style={styles.logo} />
    </ScrollView>
  );
}

/**
 * Closes the card at its top and its bottom, and relies on the card's hidden overflow to be cut to
 * size.
 */
const Wave = () => <Image source={require('@assets/activity/wave.png')} style={styles.wave} />;

/**
 * The label is nested in the outer text, so label and value flow as one paragraph and a long value
 * wraps beneath the label. The explicit space is needed because JSX drops the line break between
 * them.
 */
function Fact({ label, value }: { label: string; value?: string }) {
  const { theme } = useTheme();
  return (
    <Font style={[theme.font.font14, styles.text]}>
      <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color1]}>{label}</Font>{' '}
      {value}
    </Font>
  );
}

/**
 * Serves numbered questions with a label and the afterword without one; the label's text is then
 * left out, so no blank line stands above the words.
 */
function Interviewer({ label, text }: { label?: string; text?: string }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.row, styles.asking]}>
      <Image source={require('@assets/activity/interviewer.png')} style={styles.face} />
      <View style={[styles.bubble, styles.question, theme.background.background6]}>
        {!!label && <Font style={[theme.fontWeight.semibold, theme.fontColor.color1]}>{label}</Font>}
        <Font style={[theme.font.font14, theme.fontWeight.italic, styles.text]}>{text}</Font>
      </View>
    </View>
  );
}

/**
 * Mirrors the interviewer's row: the bubble comes first, the face after it, and the row is pushed
 * to the right.
 */
function Answer({ avatar, text }: { avatar?: string; text: string }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.row, styles.answering]}>
      <View style={[styles.bubble, styles.answer, theme.background.background18]}>
        <Font style={[theme.font.font14, styles.text]}>{text}</Font>
      </View>
      <Face address={avatar} size={FACE} />
    </View>
  );
}

/**
 * On a screen 375 wide the page padding leaves a card of 343. The wave strip starts at -25 and
 * ends at 697, so it fills the card from edge to edge. Each bubble has one square corner at the
 * top, on the side of its face, and flexShrink makes a long text wrap instead of pushing the face
 * out of the row.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  // Cuts the wave strips, which are wider than any phone.
  card: { borderRadius: 20, paddingVertical: 8, gap: 12, overflow: 'hidden' },
  wave: { width: 722, height: 36, marginLeft: -25 },
  facts: { flexDirection: 'row', paddingLeft: 16, paddingRight: 8 },
  factRows: { flex: 1, gap: 6 },
  microphone: { width: 66, height: 76 },
  waveLine: { width: 150, height: 20, marginTop: 4 },
  exchanges: { paddingHorizontal: 12, gap: 14 },
  row: { flexDirection: 'row', gap: 8 },
  asking: { paddingRight: 24 },
  answering: { justifyContent: 'flex-end', paddingLeft: 24 },
  face: { width: FACE, height: FACE },
  bubble: { flexShrink: 1, gap: 2, paddingVertical: 10, paddingHorizontal: 14, borderRadius: 16 },
  question: { borderTopLeftRadius: 0 },
  answer: { borderTopRightRadius: 0 },
  text: { lineHeight: 21 },
  logo: { width: 116, height: 24, alignSelf: 'center', marginTop: 12 },
});
