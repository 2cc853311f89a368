/*
 * Draws the scene of the interview screen: a street picture that follows the theme, a card laid
 * over it, and the chosen character for that card. The frame takes any children, so an empty state
 * can use it as well. The character part holds no state and reports a press on its button to the
 * parent, which decides what follows.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getAffinityLabelByScore } from '@/core/affinity';
import type { InterviewCandidate } from '@/core/api/activity-records';
import { useLocalize } from '@/i18n/use-localize';
import { IconUser } from '@/icons/ui-icons';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Face } from '@/ui/pictures/face';
import { Font } from '@/ui/text/font';

/**
 * Both paths are written out because the bundler resolves require calls at build time; a path put
 * together from the theme at run time would not be found.
 */
const STREETS = {
  light: require('@assets/activity/street-light.png'),
  dark: require('@assets/activity/street-dark.png'),
};

/** The festival's picture, with a card laid over its lower part. */
export function Street({ children }: { children: ReactNode }) {
  const { theme, isDarkTheme } = useTheme();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Image source={STREETS[isDarkTheme ? 'dark' : 'light']} style={styles.street} />
      <View style={[styles.card, theme.background.background1]}>{children}</View>
    </ScrollView>
  );
}

interface IntervieweeProps {
  candidate: InterviewCandidate;
  /**
   * Blocks only the change button; the face, name and label are drawn the same either way.
   */
  disabled: boolean;
  onChange: () => void;
}

/**
 * Returns a fragment, so the heading row and the character become direct children of the card
 * around them.
 */
export function Interviewee({ candidate, disabled, onChange }: IntervieweeProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <>
      <View style={styles.head}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color6, styles.label]}>
          {localize('activityFestival.interviewee')}
        </Font>
        <IconButton
          label={localize('activityFestival.selectCharacter')}
          disabled={disabled}
          onPress={onChange}
          style={[styles.change, theme.background.background18]}
        >
          <IconUser color={theme.colors.brand} />
        </IconButton>
      </View>
      <View testID="interviewee" style={styles.guest}>
        <View style={[styles.ring, theme.borderColor.borderColor2]}>
          <Face address={candidate.role_avatar_full} size={112} />
        </View>
        <Font numberOfLines={1} style={[theme.font.font18, theme.fontWeight.semibold]}>
          {candidate.role_name}
        </Font>
        <Font style={[theme.font.font14, theme.fontColor.color1]}>
          {getAffinityLabelByScore(candidate.total_score, localize)}
        </Font>
      </View>
    </>
  );
}

/**
 * At a width of 375 the picture is 391 high and the card's top margin is -90, so the card starts
 * at 301 and covers the lowest 90. Both follow the width, so the proportion holds on other
 * screens. The ring is a circle because its radius is half its size: 112 for the face plus twice 4
 * of padding and twice 2 of border makes 124, and half of that is 62. A change to the face's size
 * needs a new radius.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  street: { width: '100%', aspectRatio: 375 / 391 },
  // A margin in percent goes by the width, as the picture's height does.
  card: {
    marginTop: '-24%',
    marginHorizontal: 24,
    borderRadius: 24,
    boxShadow: '0 8px 24px rgba(60,16,36,0.14)',
  },
  head: { flexDirection: 'row', alignItems: 'center', padding: 12, paddingLeft: 20, paddingBottom: 0 },
  label: { flex: 1 },
  change: { borderRadius: 22 },
  guest: { alignItems: 'center', gap: 4, paddingHorizontal: 20, paddingBottom: 28 },
  ring: { padding: 4, borderWidth: 2, borderRadius: 62, marginBottom: 8 },
});
