/*
 * Fills the free space with one pressable area holding a drawing and two lines of text, and passes
 * a press on to `onRetry` through `useBusy`. `PagedList` shows it when loading failed and there
 * are no rows, with `reload` as the retry; below existing rows its own foot offers `loadMore`
 * instead.
 */
import { StyleSheet } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';

import { Illustration } from '../pictures/illustration';
import { Press } from '../press';
import { Font } from '../text/font';
import { useBusy } from '../use-busy';

/** The page did not come. A tap anywhere on it asks again. */
export function LoadFailed({ onRetry }: { onRetry: () => unknown }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [, run] = useBusy();
  return (
    <Press onPress={() => run(onRetry)} style={styles.centre}>
      <Illustration name="offline" />
      <Font style={[theme.font.font14, theme.fontColor.color6, styles.text]}>
        {localize('createPost.label1')}
      </Font>
      <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color1]}>
        {localize('dream.tryAgain')}
      </Font>
    </Press>
  );
}

const styles = StyleSheet.create({
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  text: { maxWidth: 280, textAlign: 'center', lineHeight: 20 },
});
