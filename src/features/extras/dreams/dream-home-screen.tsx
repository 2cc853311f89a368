/*
 * Shows the entry screen for dreams, with the draw button and the way to the history. A single
 * check of free draws feeds both the loading layer and the button, so the two agree on when the
 * count is ready. The conversation comes from the route and is passed on unchanged to the draw and
 * to the history.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { openPage, useRouteParams } from '@/core/navigation';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { Press } from '@/ui/press';

import { DrawControl } from './draw-control';
import { PICTURES } from './dream-look';
import { DreamScreen } from './dream-screen';
import { HistoryPill } from './gilded';
import { useFreeDraws } from './use-free-draws';

export function DreamHomeScreen() {
  const { convId = '', roleId = '' } = useRouteParams<'/dream-index'>();
  const place = { convId, roleId };
  const localize = useLocalize();
  // The buttons keep at least 42 from the bottom edge: an inset of 0 gives 42, an inset of 34
  // gives 46.
  const { bottom } = useSafeAreaInsets();
  // The detail screen runs the same check without the resume option.
  const freeDraws = useFreeDraws(place, { resumes: true });

  const toHistory = () => {
    void triggerEvent('dream_history_click');
    openPage('/dream-history', place);
  };

  return (
    <>
      <DreamScreen
        picture={PICTURES.home}
        title={localize('dream.home_title')}
        hasStars
        isLoading={freeDraws.isChecking}
        onIntro={() => void triggerEvent('dream_guide_click')}
      >
        <View style={[styles.buttons, { marginBottom: Math.max(42, bottom + 12) }]}>
          <DrawControl host="home" place={place} freeDraws={freeDraws} />
          <Press onPress={toHistory} style={styles.history}>
            <HistoryPill title={localize('dream.home_history_btn')} />
          </Press>
        </View>
      </DreamScreen>
      <MsgLimitPopup />
    </>
  );
}

/**
 * The automatic top margin pushes the buttons to the bottom, which leaves the picture above them
 * free.
 */
const styles = StyleSheet.create({
  buttons: { alignSelf: 'center', width: 336, maxWidth: '88%', marginTop: 'auto', gap: 26 },
  history: { alignSelf: 'center', maxWidth: '100%', minHeight: 44, justifyContent: 'center' },
});
