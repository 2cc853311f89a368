/*
 * Shows the standing of the user's persona and the character in a sheet: faces, level, days
 * connected and score. ConnectedPopup opens by a store flag, which the affinity strip raises, and
 * Standing fills it from the store and useAffinity. The whole content is one press target that
 * leads on to the page with the levels.
 */
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { AFFINITYLEVEL_DETAIL } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { updateShowConnectedPopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Sheet } from '@/ui/popups/sheet';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { AffinityBar } from './affinity-bar';
import { Couple } from './couple';
import { useAffinity } from './use-affinity';

/**
 * Used both by the sheet itself and on the way to the levels page.
 */
const close = () => void store.dispatch(updateShowConnectedPopup(false));

/**
 * Lowers the flag before the page opens; otherwise it would still be up, and the sheet would count
 * as visible when the user comes back.
 */
function toAffinityLevel() {
  void triggerEvent(AFFINITYLEVEL_DETAIL);
  close();
  openPage('/afinity-level');
}

/** Where the two stand with each other. A press leads to all the levels. */
export function ConnectedPopup() {
  const visible = useAppSelector(({ chat }) => chat.showPopups.showConnectedPopup);
  return (
    <Sheet visible={visible} onClose={close} height="auto" style={styles.sheet}>
      <Standing />
    </Sheet>
  );
}

function Standing() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const days = useAppSelector(({ chat }) => chat.connectedDays);
  // The level may be undefined for a score outside the known ranges; icon and label3 then render
  // as nothing, while the score and the bar still show.
  const { level, scoreText, bar } = useAffinity();
  const warm = [theme.font.font14, theme.fontColor.color1];
  const strong = [theme.font.font16, theme.fontWeight.semibold, theme.fontColor.color1];
  return (
    <Press onPress={toAffinityLevel} style={styles.standing}>
      <Couple>
        <View style={[styles.disc, theme.background.background18]}>
          <Font style={theme.font.font18}>{level?.icon}</Font>
        </View>
        <Font style={strong}>{level?.label3}</Font>
      </Couple>
      <Font style={theme.font.font14}>
        {localize('afinityLevel.connected')} <Font style={strong}>{days}</Font>{' '}
        {localize('afinityLevel.days')}
      </Font>
      <View style={styles.affection}>
        <View style={styles.ends}>
          <Font style={warm}>{localize('afinityLevel.affection')}</Font>
          <Font style={warm}>{scoreText}</Font>
        </View>
        <AffinityBar {...bar} />
      </View>
    </Press>
  );
}

/**
 * The radius of 19 is just over half of 37, which makes the disc a full circle. The score block
 * fills the width up to 260 and stays centred beyond that.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: '40%' },
  standing: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 22, padding: 28 },
  disc: { width: 37, height: 37, borderRadius: 19, alignItems: 'center', justifyContent: 'center' },
  affection: { width: '100%', maxWidth: 260, gap: 12 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
