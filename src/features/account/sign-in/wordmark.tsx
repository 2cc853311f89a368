/*
 * Draws the app mark and the name in one row, which a screen reader meets as a single labelled
 * image.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { AppMark } from '@/ui/app-mark';
import { Font } from '@/ui/text/font';

/** The same in every language. */
const NAME = 'Kivotalk';

/** The app's sign beside its name. */
export function Wordmark({ height }: { height: number }) {
  const { theme } = useTheme();
  // Gap and letters follow from `height`, so the proportions hold at every size: 40 gives a gap of
  // 10 and a font size of 27.2.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={NAME}
      style={[styles.row, { gap: height / 4 }]}
    >
      <AppMark size={height} />
      <Font
        style={[
          theme.fontWeight.semibold,
          theme.fontColor.color2,
          { fontSize: height * 0.68, letterSpacing: -0.5 },
        ]}
      >
        {NAME}
      </Font>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
