/*
 * Shows a question mark button and, after a press, a bubble with the explaining text. The press
 * event is turned into a point, which is the only state here and is handed to the anchored bubble;
 * closing clears it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { Icon312 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';

import { IconButton } from '../button';
import { Font } from '../text/font';
import { Anchored, pointOf, type Point } from './anchored';

/** A question mark that explains what stands beside it. */
export function HelpTip({ text, size = 20 }: { text: string; size?: number }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Doubles as the open flag: undefined before the first press and again after closing, so no
  // separate boolean can disagree with it.
  const [at, setAt] = useState<Point>();
  return (
    <>
      <IconButton label={localize('common.spoken.help')} onPress={(event) => setAt(pointOf(event))}>
        <Icon312 width={size} height={size} color={theme.colors.muted} />
      </IconButton>
      <Anchored at={at} onClose={() => setAt(undefined)} pointer style={styles.bubble}>
        <Font style={[theme.font.font14, styles.text]}>{text}</Font>
      </Anchored>
    </>
  );
}

const styles = StyleSheet.create({
  bubble: { width: '90%', padding: 16 },
  text: { lineHeight: 21 },
});
