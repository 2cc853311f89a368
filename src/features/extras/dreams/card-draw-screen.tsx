/*
 * Leads through three steps: a spread of cards, the picked card with its back up, and the card
 * turned over. Any card of the spread leads to the same big card; its first press turns it and the
 * next one leaves for the dream's page. The route's params pass through to that page, and the
 * system's back button does nothing while this screen has focus.
 */
import { Image } from 'expo-image';
import { useFocusEffect } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { replacePage, useLeaveIfOpen, useRouteParams } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { onSystemBack } from '@/platform/system-back';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { BigCard } from './big-card';
import { CardSpread } from './card-spread';
import { DIMMED, PICTURES, VEIL, WHITE } from './dream-look';
import { NightSky } from './night-sky';
import { FEATHER_SIZE, StarComp } from './sky-layers';

/** The reveal between catching a dream and reading it. The service has chosen the kind; the picked card decides nothing. */
export function CardDrawScreen() {
  const { dreamType, id = '', roleId = '', convId = '' } = useRouteParams<'/dream-start'>();
  const { theme } = useTheme();
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  const [, once] = useBusy();
  // Moves forward only, which suits BigCard, as that has no way to turn back.
  const [step, setStep] = useState<'spread' | 'picked' | 'flipped'>('spread');
  // Returning true marks the press as handled. What onSystemBack returns becomes the cleanup of
  // the focus effect, so the handler goes when the screen loses focus; without that it would block
  // back on the pages that follow.
  useFocusEffect(() => onSystemBack(() => true));

  // Hands on the dream as the route gave it, with needGenerate fixed to 'Y'. A missing id travels
  // as empty text, a missing dreamType as undefined.
  const toDetail = () =>
    leaveIfOpen(() => replacePage('/dream-detail', { dreamType, id, needGenerate: 'Y', roleId, convId }));
  const isFlipped = step === 'flipped';
  // Used twice, as the line under the card and as the card's spoken label, so both change when it
  // turns.
  const hint = localize(isFlipped ? 'dream.draw_step_two_tips2' : 'dream.draw_step_two_tips1');
  const heading = [theme.font.font16, theme.fontWeight.semibold, WHITE, styles.text];

  return (
    <NightSky picture={PICTURES.night}>
      <View style={styles.veil}>
        {isFlipped && <StarComp />}
        {step === 'spread' ? (
          <>
            <Image source={PICTURES.feather} style={FEATHER_SIZE} />
            <CardSpread onPick={() => setStep('picked')} />
            <View style={styles.tips}>
              <Font style={heading}>{localize('dream.draw_step_one_tips1')}</Font>
              <Font style={[theme.font.font14, DIMMED, styles.text]}>
                {localize('dream.draw_step_one_tips2')}
              </Font>
            </View>
          </>
        ) : (
          <>
            <BigCard
              dreamType={dreamType}
              isFlipped={isFlipped}
              label={hint}
              onPress={() => (isFlipped ? once(toDetail) : setStep('flipped'))}
            />
            <Font style={[heading, styles.hint]}>{hint}</Font>
          </>
        )}
      </View>
    </NightSky>
  );
}

/**
 * The veil fills the whole sky and also centres what lies on it.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: VEIL },
  tips: { gap: 6, marginTop: 32 },
  hint: { marginTop: 16 },
  text: { marginHorizontal: 24, textAlign: 'center' },
});
