/*
 * Shows a rating sheet over the chat while a flag in the chat slice is set. Star taps and reason
 * chips write to the shared comment form, and the sheet reads that form back to decide what to
 * show. More than three stars are sent at once; one to three bring up the reasons, from where the
 * user either sends or goes on to the `/conversation` page. Once sending has resolved, the chat is
 * left by going back.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { goBack, openPage, useLeaveIfOpen } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon55 } from '@/icons/icon-set';
import { updateShowModelScorePopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { LoadingOverlay } from '@/ui/loading';
import { Sheet } from '@/ui/popups/sheet';
import { useBusy } from '@/ui/use-busy';

import { changeRating, LOW_RATING, OTHER_TAGS, sendRating } from './rating';
import { RateComp, ReasonChip, Reasons } from './rating-form';

/** Asks how the talk went, on the way out of the chat. Without an answer only the system's back leaves. */
export function ModelScorePopup() {
  const localize = useLocalize();
  const { colors } = useTheme().theme;
  const leaveIfOpen = useLeaveIfOpen();
  const visible = useAppSelector(({ chat }) => chat.showPopups.showModelScorePopup);
  const convId = useAppSelector(({ chat }) => chat.convId);
  const { rateNum, tags } = useAppSelector(({ comment }) => comment.formData);
  const [sending, run] = useBusy();
  // Each conversation starts from an empty form, and so does the first mount. With 0 stars the
  // reasons stay hidden.
  useEffect(() => void changeRating({ rateNum: 0, tags: [], content: '' }), [convId]);

  // `sendRating` clears the popup flag itself, so only the navigation is left to do here. If it
  // rejects, `then` is skipped and the page stays.
  const send = () => run(() => sendRating().then(() => leaveIfOpen(goBack)));
  const toOtherReasons = () => {
    // The form is not reset on this way, so the stars and tags chosen so far are still in the
    // store for the next page.
    openPage('/conversation', { convId });
    store.dispatch(updateShowModelScorePopup(false));
  };

  // Without a reason the button can still be pressed, but the press does nothing; its colours show
  // the difference.
  const hasReason = tags.length > 0;
  return (
    <>
      <Sheet visible={visible} onBack={goBack} height="auto" style={styles.sheet}>
        <ScrollView contentContainerStyle={styles.content}>
          <RateComp onRated={(stars) => stars > LOW_RATING && send()} />
          {rateNum > 0 && rateNum <= LOW_RATING && (
            <Reasons>
              <ReasonChip text={OTHER_TAGS} onPress={toOtherReasons} />
              <IconButton
                label={localize('common.spoken.sendRating')}
                onPress={() => hasReason && send()}
                style={[styles.send, { backgroundColor: hasReason ? colors.brandFill : colors.strong }]}
              >
                <Icon55 width={24} height={24} color={hasReason ? colors.onBrand : colors.muted} />
              </IconButton>
            </Reasons>
          )}
        </ScrollView>
      </Sheet>
      <LoadingOverlay visible={sending} />
    </>
  );
}

const styles = StyleSheet.create({
  // On a small phone it grows with the reasons, or the button that sends them would be out of sight.
  sheet: { minHeight: '60%' },
  content: { padding: 20, paddingTop: 48, gap: 16 },
  send: { width: 45, height: 45, borderRadius: 23 },
});
