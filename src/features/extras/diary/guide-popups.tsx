/*
 * Explains the diary in two dialogs: one pairs each calendar mark with its meaning, the other
 * lists the rules as short headed paragraphs. Both take their texts from the localization and keep
 * no state, so the caller decides when they show and must hide them when onClose is called.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { IconLockedDay, IconNormalDay, IconUnlockedDay } from '@/ui/diary-icons';
import { Dialog } from '@/ui/popups/dialog';
import { Font } from '@/ui/text/font';

interface PopupProps {
  visible: boolean;
  onClose: () => void;
}

/**
 * These numbers have to agree with the ids in the localized diaryGuide list, because the id alone
 * picks the icon. An id that is not listed here would show its texts with no icon above them.
 */
const DIARY_TYPE_IDS = { locked: 1, normal: 2, special: 3 };

/** What the marks of the calendar mean. */
export function TypePopup({ visible, onClose }: PopupProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const size = { width: 36, height: 36 };
  // Built on each render, since the colours come from the current theme. An entry with id 1 finds
  // the locked icon.
  const icons = {
    [DIARY_TYPE_IDS.locked]: <IconLockedDay {...size} color={theme.fontColor.color37.color} />,
    [DIARY_TYPE_IDS.normal]: <IconNormalDay {...size} color={theme.fontColor.color1.color} />,
    [DIARY_TYPE_IDS.special]: <IconUnlockedDay {...size} />,
  };
  return (
    <Dialog
      visible={visible}
      title={localize('diaryDetail.typeDiary')}
      onClose={onClose}
      onCloseMark={onClose}
    >
      {localize('diaryDetail.diaryGuide').map(({ id, title, label }) => (
        <View key={id} style={[styles.type, theme.background.background35]}>
          {icons[id]}
          <Font
            style={[theme.font.font16, theme.fontWeight.semibold, theme.fontColor.color1, styles.centred]}
          >
            {title}
          </Font>
          <Font style={[theme.fontColor.color6, styles.centred]}>{label}</Font>
        </View>
      ))}
    </Dialog>
  );
}

/**
 * Each number ends two text keys: 11 stands for label_11 and content_11. A new section therefore
 * needs both texts in the localization, and the order here is the order on screen.
 */
const SECTIONS = [11, 21, 31, 41, 51] as const;

/**
 * The dialog itself gets no onClose, unlike the one in TypePopup, so the button is what calls it.
 * It is passed apart from the scrolled rules and does not move with them.
 */
export function DiaryRulesPopup({ visible, onClose }: PopupProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Dialog
      visible={visible}
      hasOwnScroll
      title={localize('diaryDetail.diaryRules.title')}
      buttons={[{ title: localize('forum.forumGuidePopup.button'), onPress: onClose }]}
    >
      <ScrollView persistentScrollbar style={styles.rules} contentContainerStyle={styles.sections}>
        {SECTIONS.map((section) => (
          <View key={section} style={styles.section}>
            <Font style={[theme.font.font14, theme.fontWeight.semibold]}>
              {localize(`diaryDetail.diaryRules.label_${section}`)}
            </Font>
            <Font style={[theme.font.font14, theme.fontColor.color38, styles.rule]}>
              {localize(`diaryDetail.diaryRules.content_${section}`)}
            </Font>
          </View>
        ))}
      </ScrollView>
    </Dialog>
  );
}

/**
 * The rules take at most 300 in height and scroll beyond that; shorter texts take less.
 */
const styles = StyleSheet.create({
  type: { alignItems: 'center', gap: 4, padding: 14, borderRadius: 12 },
  centred: { textAlign: 'center' },
  rules: { maxHeight: 300 },
  sections: { gap: 14 },
  section: { gap: 4 },
  rule: { lineHeight: 22 },
});
