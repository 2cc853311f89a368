/*
 * Draws the frame around one section of the weekly report: a pressable heading, the section's own
 * content and a dialog with explanatory texts. The section's name picks a row of `RULES`, which
 * gives both the group of translations to look up and the order in which to lay them out. Whether
 * the dialog is open is local state, so each card opens and closes its own.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { CREATORRULE_CLICK } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { Icon430 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Dialog } from '@/ui/popups/dialog';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/** The texts that explain each part of the report, in reading order. */
const RULES = {
  overview: ['overviewPopup', 'content1 label1 content2 label2 content3 content4 label3 content5'],
  top3: ['top3CharactersPopup', 'content1 label1 content2 label2 content3'],
  trending: ['trendingCharactersPopup', 'content1 label1 content2 label2 content3 label3 content4'],
} as const;

interface ReportCardProps {
  name: keyof typeof RULES;
  title: string;
  children: ReactNode;
}

/** One part of the report. Its heading opens the rules behind its figures. */
export function ReportCard({ name, title, children }: ReportCardProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [isOpen, setOpen] = useState(false);
  // `order` holds keys of `texts` separated by spaces; for `top3` it splits into content1, label1,
  // content2, label2, content3. A key must not occur twice in one row, since it is also the React
  // key, and a key starting with `label` gets the bold style with extra space around it.
  const [popup, order] = RULES[name];
  const texts: Record<string, string> = localize(`creatorPoster.${popup}`);
  const close = () => setOpen(false);
  const explain = () => {
    // The event is not awaited, so the dialog opens without waiting for the report of the click.
    void triggerEvent(CREATORRULE_CLICK, { name });
    setOpen(true);
  };
  return (
    <View style={[styles.card, theme.background.background1]}>
      <Press onPress={explain} style={[styles.heading, theme.borderColor.borderColor13]}>
        <Font style={[theme.font.font16, theme.fontWeight.semibold, styles.title]}>{title}</Font>
        <Icon430 width={16} height={16} color={theme.colors.muted} />
      </Press>
      {children}
      <Dialog visible={isOpen} hasOwnScroll title={texts.title} onClose={close} onCloseMark={close}>
        <ScrollView persistentScrollbar style={styles.rules}>
          {order.split(' ').map((key) => (
            <Font
              key={key}
              style={[
                theme.font.font14,
                styles.rule,
                key.startsWith('label') ? [theme.fontWeight.semibold, styles.label] : theme.fontColor.color6,
              ]}
            >
              {texts[key]?.trim()}
            </Font>
          ))}
        </ScrollView>
      </Dialog>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, paddingBottom: 12, borderRadius: 16 },
  heading: {
    minHeight: 48,
    marginBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  title: { flexShrink: 1 },
  rules: { maxHeight: 360 },
  rule: { lineHeight: 22 },
  label: { marginTop: 10, marginBottom: 5 },
});
