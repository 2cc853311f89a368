/*
 * Draws the toast for a special diary page: an icon for the diary's type, two fixed localized
 * lines and a label that looks like a button. The whole frame is the one press target and runs
 * `toDetail`; the label has no handler of its own. Only the icon depends on the data.
 */
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';

import { IconCrush, IconLover, IconNormal, IconPartner } from '../diary-icons';
import { Font } from '../text/font';
import { Answer } from './answer';

/**
 * The type must match exactly. An unknown or absent one gives null, and the texts then start at
 * the left without a gap, since a gap only stands between drawn children.
 */
function LevelIcon({ type }: { type?: string }) {
  const { theme } = useTheme();
  const size = { width: 24, height: 24 };
  if (type === 'normal') return <IconNormal {...size} color={theme.fontColor.color1.color} />;
  if (type === 'crush') return <IconCrush {...size} />;
  if (type === 'lover') return <IconLover {...size} />;
  if (type === 'partner') return <IconPartner {...size} />;
  return null;
}

/** A character has left a special diary page for the user. */
export function SpecialDiaryToast({ diary_type, toDetail }: { diary_type?: string; toDetail?: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Answer onPress={toDetail} style={[styles.frame, theme.background.background4]}>
      <View style={[styles.panel, theme.background.background1]}>
        <View style={styles.message}>
          <LevelIcon type={diary_type} />
          <View style={styles.texts}>
            <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color1]}>
              {localize('diaryDetail.congratulations')}
            </Font>
            <Font style={theme.fontColor.color6}>{localize('diaryDetail.specialDiaryTips')}</Font>
          </View>
        </View>
        <View style={[styles.check, theme.background.background4]}>
          <Font style={[theme.font.font10, theme.fontWeight.semibold, theme.fontColor.color8]}>
            {localize('diaryDetail.check')}
          </Font>
        </View>
      </View>
    </Answer>
  );
}

/**
 * The frame's own background shows around the panel as its border: 1 at the top and sides and 4 at
 * the bottom, because `paddingBottom` wins over `padding`. `flex: 1` gives the message the width
 * that the label leaves over, and `flexShrink` lets its texts wrap beside the icon.
 */
const styles = StyleSheet.create({
  frame: {
    width: '90%',
    maxWidth: 330,
    padding: 1,
    paddingBottom: 4,
    borderRadius: 12,
    boxShadow: '0 0 10px rgba(93,93,93,0.25)',
  },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 16,
    paddingHorizontal: 24,
    borderRadius: 12,
  },
  message: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flexShrink: 1, gap: 2 },
  check: { padding: 10, borderRadius: 8 },
});
