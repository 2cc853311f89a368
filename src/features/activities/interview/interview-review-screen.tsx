/*
 * Lets the user choose a character and open its interview, generating one first if there is none.
 * The first candidate loaded becomes the choice, which is held in the load data but drawn from the
 * store's row when the list there has it. The main button opens an interview that already exists
 * or runs the paid generation and opens its result. While that runs, the busy flag disables both
 * the button and the change of character, and it also decides the answer of the back handler.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { track } from '@/core/analytics';
import type { InterviewCandidate } from '@/core/api/activity-records';
import { VALENTINE_INTERVIEW_CLICK, VALENTINE_RULE_CLICK } from '@/core/event-names';
import { openPage, useLeaveIfOpen } from '@/core/navigation';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { HelpIcon } from '@/icons/ui-icons';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';
import { Button, IconButton } from '@/ui/button';
import { EmptyState } from '@/ui/lists/empty-state';
import { useLoad } from '@/ui/lists/use-load';
import { Navigation } from '@/ui/navigation-bar';
import { Illustration } from '@/ui/pictures/illustration';
import { PriceTag } from '@/ui/price-tag';
import { useBusy } from '@/ui/use-busy';

import { PendingPage } from '../pending-page';
import { fetchInterviewCandidates, generateInterview, getInterviewStatus } from './interview-actions';
import { FestivalPopup, InterviewCandidateSheet } from './interview-popups';
import { Interviewee, Street } from './street';

/**
 * Both requests run at once, but only the candidates decide the outcome. Their failure gives
 * undefined, which leads to the page with a retry, while an empty first page gives an object
 * without a choice, which leads to the empty card. The status goes to the store, where the price
 * tag reads it.
 */
async function loadFirstChoice(): Promise<{ choice?: InterviewCandidate } | undefined> {
  const [first] = await Promise.all([fetchInterviewCandidates(1), getInterviewStatus()]);
  return first && { choice: first.items[0] };
}

const openTranscript = (interviewId: string) => openPage('/activity-festival', { interviewId });

export function InterviewReviewScreen() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  // A single value keeps the two popups from being open together; undefined means neither is.
  const [popup, setPopup] = useState<'rules' | 'candidates'>();
  const [busy, run] = useBusy();
  const { data, phase, reload, change } = useLoad({
    of: useAppSelector(selectUserId),
    load: loadFirstChoice,
  });
  // The stored row is the newest word on a character. The copy serves while the list does not hold it.
  const choice = useAppSelector(
    ({ interview }) =>
      interview.interviewCandidatesData.items.find(({ role_id }) => role_id === data?.choice?.role_id) ??
      data?.choice,
  );
  // Replaces only the copy in the load data; the store's list is not touched.
  const choose = (candidate: InterviewCandidate) => change(() => ({ choice: candidate }));
  const close = () => setPopup(undefined);

  // A candidate with an id is opened directly, without a paid call. An empty id counts as none
  // here, so that candidate goes through generation again.
  const onGenerateOrView = (candidate: InterviewCandidate) => {
    if (candidate.interview_id) {
      void track(VALENTINE_INTERVIEW_CLICK);
      return openTranscript(candidate.interview_id);
    }
    run(async () => {
      const interview_id = await generateInterview(candidate.role_id);
      // Undefined alone marks a failure. A test for a falsy value would also stop on the empty id
      // of a call that succeeded.
      if (interview_id === undefined) return;
      // Puts the id on the copy as well, for a character the store's list does not hold. Without
      // it the fallback choice would have no id, and the next press would generate again.
      choose({ ...candidate, interview_id });
      leaveIfOpen(() => openTranscript(interview_id));
    });
  };

  const openRules = () => {
    void track(VALENTINE_RULE_CLICK);
    setPopup('rules');
  };

  return (
    <>
      <Navigation
        title={localize('activityFestival.pageTitle')}
        bottomLine={false}
        onBack={async () => !busy}
        right={
          <IconButton label={localize('common.spoken.help')} onPress={openRules} style={styles.help}>
            <HelpIcon width={24} height={24} color={theme.colors.brand} />
          </IconButton>
        }
      />
      {!data && <PendingPage hasFailed={phase === 'failed'} onRetry={reload} />}
      {data && !choice && <NobodyToInterview />}
      {choice && (
        <>
          <Street>
            <Interviewee candidate={choice} disabled={busy} onChange={() => setPopup('candidates')} />
          </Street>
          <ViewButton
            isPaidFor={!!choice.interview_id}
            busy={busy}
            onPress={() => onGenerateOrView(choice)}
          />
          <InterviewCandidateSheet
            visible={popup === 'candidates'}
            activeValue={choice}
            onConfirm={choose}
            onCancel={close}
          />
        </>
      )}
      <FestivalPopup visible={popup === 'rules'} onClose={close} />
      <MsgLimitPopup />
    </>
  );
}

/**
 * Shown when loading succeeded but gave no candidate. Group 'B' reads the text for an active
 * event; any other value, a missing user included, reads the one for an ended event.
 */
function NobodyToInterview() {
  const localize = useLocalize();
  const isRunning = useAppSelector(({ user }) => user.user?.newyear_group === 'B');
  return (
    <Street>
      <EmptyState
        picture={<Illustration name="activity" />}
        text={localize(isRunning ? 'activityFestival.activityActive' : 'activityFestival.activityEnd')}
      />
    </Street>
  );
}

/**
 * isPaidFor is split off so that the rest can be spread onto the button. It decides only whether
 * the price tag is drawn.
 */
function ViewButton({ isPaidFor, ...button }: { isPaidFor: boolean; busy: boolean; onPress: () => void }) {
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  // Comes from the store, so a status refresh changes the tag without a new prop.
  const { is_free, price } = useAppSelector(({ interview }) => interview.interview);
  return (
    <View style={[styles.view, { marginBottom: bottom + 20 }]}>
      <Button {...button} title={localize('activityFestival.view')} disabled={button.busy} />
      {!isPaidFor && (
        <PriceTag cost={price} free={is_free ? `${localize('createPost.free')}(0/1)` : undefined} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  help: { minWidth: 50, paddingRight: 6 },
  view: { marginHorizontal: 24, marginTop: 16 },
});
