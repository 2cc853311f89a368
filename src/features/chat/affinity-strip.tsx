/*
 * Shows the affinity of the open conversation in one row that can be pressed. The values come from
 * useAffinity, which the connected popup uses too, so both show the same standing. A press raises
 * a flag in the store, and ConnectedPopup opens by reading it.
 */
import { StyleSheet } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { AFFINITYLEVEL_SHOW } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { updateShowConnectedPopup } from '@/state/chat';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { AffinityBar } from './affinity/affinity-bar';
import { useAffinity } from './affinity/use-affinity';

const STRIP_HEIGHT = 34;

/** How close the character feels: level, way to the next one, score. */
export function AffinityStrip() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The level is undefined when no range holds the score. Its label then stays empty and scoreText
  // is the bare number.
  const { score, level, scoreText, bar } = useAffinity();
  const text = [theme.font.font14, theme.fontColor.color1];
  return (
    <Press
      accessibilityLabel={localize('common.spoken.affinity', { score })}
      testID="affinity"
      onPress={() => {
        void triggerEvent(AFFINITYLEVEL_SHOW);
        store.dispatch(updateShowConnectedPopup(true));
      }}
      style={styles.strip}
    >
      <Font style={[text, theme.fontWeight.semibold]}>{level?.label}</Font>
      <AffinityBar {...bar} style={styles.bar} />
      <Font style={text}>{scoreText}</Font>
    </Press>
  );
}

/**
 * The bar takes the width that the label and the score leave free.
 */
const styles = StyleSheet.create({
  strip: {
    height: STRIP_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    paddingBottom: 4,
  },
  bar: { flex: 1 },
});
