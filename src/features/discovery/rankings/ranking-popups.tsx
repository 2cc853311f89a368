/*
 * Shows the two popups that explain the rankings, one for characters and one for creators. Both
 * take the same props, so the page can swap one for the other by kind, and both hand their text to
 * `Frame`, which draws the title and the dialog around it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { withoutIndent } from '@/core/text/without-indent';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Dialog } from '@/ui/popups/dialog';
import { Font } from '@/ui/text/font';

interface PopupProps {
  visible: boolean;
  onClose: () => void;
}

/**
 * `as const` keeps each name a literal, so the text keys built from them can be checked by type.
 * The order here is the order on screen.
 */
const SCHEDULE = ['label1', 'label2', 'label3', 'label4'] as const;

/** When the rankings of the characters are counted anew. */
export function PopupBanner(props: PopupProps) {
  const localize = useLocalize();
  return (
    <Frame {...props} title={localize('square.popupBanner.title')}>
      <View style={styles.lines}>
        {SCHEDULE.map((line) => (
          <Font key={line} style={styles.text}>
            {localize(`square.popupBanner.${line}`)}
          </Font>
        ))}
      </View>
    </Frame>
  );
}

/** What puts a creator into the rankings. */
export function RankRulePopup(props: PopupProps) {
  // The text brings its own ScrollView of at most 360 in height, and `hasOwnScroll` tells the
  // dialog so.
  const localize = useLocalize();
  return (
    <Frame {...props} hasOwnScroll title={localize('square.rankRules.title')}>
      <ScrollView persistentScrollbar style={styles.rules}>
        <Font style={styles.text}>{withoutIndent(localize('square.rankRules.content'))}</Font>
      </ScrollView>
    </Frame>
  );
}

interface FrameProps extends PopupProps {
  title: string;
  children: ReactNode;
  hasOwnScroll?: boolean;
}

/**
 * `popup` gathers what is left of the props, `visible`, `onClose` and `hasOwnScroll`, and passes
 * it on to the dialog. The close mark gets the same handler as `onClose`.
 */
function Frame({ title, children, ...popup }: FrameProps) {
  const { theme } = useTheme();
  return (
    <Dialog {...popup} onCloseMark={popup.onClose}>
      <Font
        accessibilityRole="header"
        style={[theme.font.font16, theme.fontWeight.semibold, theme.fontColor.color1, styles.title]}
      >
        {title}
      </Font>
      {children}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 20, marginBottom: 8, textAlign: 'center' },
  lines: { gap: 8 },
  rules: { maxHeight: 360 },
  text: { fontSize: 14, lineHeight: 19 },
});
