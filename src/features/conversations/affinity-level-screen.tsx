/*
 * Lists the affinity levels of the localized table and outlines the one that the open chat's total
 * score falls in. Score and table meet only through the label: the score is turned into a label,
 * and each row compares its own with that. No state is kept here, so a new score or language shows
 * with the next render.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getAffinityLabelByScore, getLanguageAffinityTypes } from '@/core/affinity';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Navigation } from '@/ui/navigation-bar';
import { Font } from '@/ui/text/font';

/** All levels of affinity, with that of the open conversation outlined. */
export function AffinityLevelScreen() {
  const { theme, isDarkTheme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const totalScore = useAppSelector(({ chat }) => chat.totalScore);
  // This must use the same `localize` as the table below: a label in another language would match
  // no row, and none would be outlined. The labels are the rows' keys too, so they have to differ
  // from each other.
  const current = getAffinityLabelByScore(totalScore, localize);
  // In the dark theme the sign of `min` picks the ground: a level from 0 up gets `brandSoft`, one
  // from -10 gets `soft`.
  const { brandSoft, soft, brand, brandFill } = theme.colors;
  const text = [theme.font.font16, theme.fontWeight.semibold, theme.fontColor.color1];

  return (
    <>
      <Navigation title={localize('afinityLevel.pageTitle.label')} shadow bottomLine={false} />
      <ScrollView
        style={!isDarkTheme && theme.background.background1}
        contentContainerStyle={[styles.levels, { paddingBottom: bottom + 20 }]}
      >
        {getLanguageAffinityTypes(localize).map(({ icon, label, label2, label3, min, bgColor }) => (
          <View
            key={label}
            testID="level"
            aria-selected={label === current}
            style={[
              styles.level,
              // The table's grounds are pale: the dark theme's text could not be read on them.
              { backgroundColor: isDarkTheme ? (min >= 0 ? brandSoft : soft) : bgColor },
              label === current && { borderColor: isDarkTheme ? brand : brandFill },
            ]}
          >
            <Font style={theme.font.font24}>{icon}</Font>
            <Font style={[text, styles.name]}>{label3}</Font>
            <Font style={text}>{label2}</Font>
          </View>
        ))}
      </ScrollView>
    </>
  );
}

/**
 * The level's border is there from the start, transparent, so the outline changes a colour and
 * moves no content.
 */
const styles = StyleSheet.create({
  levels: { padding: 20, gap: 12 },
  level: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    borderRadius: 16,
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  name: { flex: 1 },
});
