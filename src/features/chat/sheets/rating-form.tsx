/*
 * Holds the parts of the rating form that the chat's sheet and the rating page share. The stars
 * and the reasons both read the comment form from the store and write to it through
 * `changeRating`, so the two places show the same answer without passing it along. What differs
 * between them comes in as props: a callback after a star tap, and extra children in the row of
 * chips.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { Icon78, Icon79 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Press } from '@/ui/press';
import { Tag } from '@/ui/tag';
import { Font } from '@/ui/text/font';

import { CharacterFace } from '../character-face';
import { nameRegularizer, SHOWN_NAME } from '../name-regularizer';
import { changeRating, RATE_TAGS } from './rating';

/**
 * These are the ratings themselves and not indexes. They start at 1 because 0 in the form stands
 * for no rating yet.
 */
const STARS = [1, 2, 3, 4, 5];

/** Whom the talk was with, and the stars for it. */
export function RateComp({ onRated }: { onRated?: (stars: number) => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const name = useAppSelector(({ role }) => role.roleInfo?.role_name);
  // Each star up to this number is drawn in the brand colour: with 3, stars 1 to 3 are coloured
  // and 4 and 5 are faint.
  const rateNum = useAppSelector(({ comment }) => comment.formData.rateNum);
  return (
    <View style={styles.centre}>
      <CharacterFace size={70} />
      <Font style={[theme.font.font14, theme.fontColor.color6]}>{nameRegularizer(name, SHOWN_NAME)}</Font>
      <Font style={[theme.font.font18, theme.fontWeight.semibold, styles.question]}>
        {localize('chat.score.label1')}
      </Font>
      <View style={styles.stars}>
        {STARS.map((star) => (
          <IconButton
            key={star}
            label={localize('common.spoken.stars', { count: star })}
            onPress={() => {
              // The store must be written before the callback runs, because `sendRating` reads the
              // stars from there. A tap on 5 in the chat's sheet sends at once, and in the other
              // order it would send the number from before the tap.
              changeRating({ rateNum: star });
              onRated?.(star);
            }}
          >
            {star <= rateNum ? <Icon78 color={theme.colors.brand} /> : <Icon79 color={theme.colors.faint} />}
          </IconButton>
        ))}
      </View>
    </View>
  );
}

/** What was wrong. The children follow the chips in their row. */
export function Reasons({ children }: { children?: ReactNode }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const tags = useAppSelector(({ comment }) => comment.formData.tags);
  // Builds a new array each time, as the one in the store must not be changed in place. From
  // `['App']`, a press on `App` gives `[]` and a press on `Character` gives `['App',
  // 'Character']`, so the tags stand in the order of the taps.
  const toggle = (tag: string) =>
    changeRating({ tags: tags.includes(tag) ? tags.filter((other) => other !== tag) : [...tags, tag] });
  return (
    <View style={styles.centre}>
      <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.question]}>
        {localize('chat.score.label2')}
      </Font>
      <View style={styles.chips}>
        {RATE_TAGS.map(({ tag, label }) => (
          <ReasonChip key={tag} text={label} checked={tags.includes(tag)} onPress={() => toggle(tag)} />
        ))}
        {children}
      </View>
    </View>
  );
}

/**
 * Everything except `onPress` goes on to `Tag`. A chip without `checked` leaves `aria-pressed`
 * undefined, so one that only leads elsewhere is not presented as a toggle.
 */
export function ReasonChip({ onPress, ...tag }: { text: string; checked?: boolean; onPress: () => void }) {
  // A slop of 4 on each side turns the chip's height of 36 into a target of 44, and with gaps of
  // 10 neighbouring targets still stay 2 apart.
  return (
    <Press aria-pressed={tag.checked} hitSlop={4} onPress={onPress}>
      <Tag {...tag} style={styles.chip} />
    </Press>
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: 'center', gap: 10 },
  question: { paddingTop: 10, textAlign: 'center' },
  stars: { flexDirection: 'row', gap: 4 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 10 },
  chip: { height: 36, paddingHorizontal: 16, marginRight: 0, marginBottom: 0, borderRadius: 18 },
});
