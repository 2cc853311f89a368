/*
 * Draws two parts of the weekly report: a podium of the best three characters, and the trending
 * one. Both take the whole report and hold no state. Podium leaves the order and the filling of
 * empty places to formatTop3Roles, so three steps appear even when the report has no characters.
 * Trending instead shows a notice when there is nobody to name.
 */
import { StyleSheet, View } from 'react-native';

import type { WeeklyReport } from '@/core/api/creator-statistics';
import { fillAvatar } from '@/core/default-avatar';
import { useLocalize } from '@/i18n/use-localize';
import { Icon427, Icon428 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Illustration } from '@/ui/pictures/illustration';
import { Font } from '@/ui/text/font';

import { CompChange } from '../center/comp-change';
import { formatTop3Roles } from './metrics';

/** Gold, silver and bronze. */
const MEDALS = { 1: '#F4C65A', 2: '#CBD2DE', 3: '#E6B08A' };

/**
 * The ranks come as 2, 1, 3, which puts the winner in the middle. A place without a character gets
 * an empty name and zeros. The rank serves as the key because the ids of such places are all the
 * same empty string.
 */
export function Podium({ report }: { report: WeeklyReport }) {
  const { theme } = useTheme();
  // The steps are aligned at the bottom, and the first has 18 below its medal where the others
  // have 8. With otherwise equal content it therefore stands 10 higher.
  return (
    <View style={styles.podium}>
      {formatTop3Roles(report.top3_roles).map(({ rank, role }) => (
        <View key={rank} testID="podium" style={[styles.step, { borderColor: MEDALS[rank] }]}>
          <View style={[styles.medal, { backgroundColor: MEDALS[rank] }, rank === 1 && styles.taller]}>
            <Font
              style={[theme.font.font10, theme.fontWeight.semibold, styles.onMedal]}
            >{`TOP ${rank}`}</Font>
          </View>
          <Avatar source={{ uri: fillAvatar(role.role_avatar_full) }} style={styles.face} />
          <View style={styles.name}>
            <Font numberOfLines={2} style={[theme.fontWeight.semibold, styles.nameText]}>
              {role.role_name}
            </Font>
          </View>
          <Count Icon={Icon427} total={role.chat_num_str} change={role.chat_inc_str} />
          <Count Icon={Icon428} total={role.favourite_num_str} change={role.favourite_inc_str} />
        </View>
      ))}
    </View>
  );
}

/**
 * Takes both figures as ready strings. On an empty podium place total is '0' and change is
 * undefined, which CompChange receives as it is.
 */
function Count({ Icon, total, change }: { Icon: typeof Icon427; total?: string; change?: string }) {
  const { theme } = useTheme();
  return (
    <View style={styles.count}>
      <Icon width={14} height={14} color={theme.colors.muted} />
      <Font style={[theme.font.font10, styles.total]}>{total}</Font>
      <CompChange type="num" numString={change} textStyle={theme.font.font10} />
    </View>
  );
}

/** The creator's best newcomer of the week. */
export function Trending({ report }: { report: WeeklyReport }) {
  // Both hooks stand before the early return, as React needs the same hooks in the same order on
  // each render.
  const { theme } = useTheme();
  const localize = useLocalize();
  // The id alone decides: when it is missing or empty, the other trend fields are not read.
  if (!report.trend_role_id)
    return (
      <View style={styles.nobody}>
        <Illustration name="trending" size={96} />
        <Font style={[theme.fontColor.color6, styles.nameText]}>{localize('creatorPoster.notrending')}</Font>
      </View>
    );
  // The number is nested in the label's Font, so both run on as one text and only weight and
  // colour change. The space between them sits inside the template string, because JSX drops white
  // space at the end of a line.
  return (
    <View style={styles.trending}>
      <Avatar source={{ uri: fillAvatar(report.trend_role_avatar_full) }} style={styles.square} />
      <View style={styles.about}>
        <Font numberOfLines={1} style={[theme.font.font14, theme.fontWeight.semibold]}>
          {report.trend_role_name}
        </Font>
        <Font style={theme.fontColor.color6}>
          {`${localize('creatorPoster.chats.label')} `}
          <Font style={[theme.fontWeight.semibold, theme.fontColor.color1]}>{report.trend_chat_num_str}</Font>
        </Font>
      </View>
      <View style={styles.top}>
        <Font style={theme.fontColor.color6}>Top</Font>
        <Font style={[theme.font.font20, theme.fontWeight.semibold, theme.fontColor.color1]}>
          {report.trend_chat_over_cent_str}
        </Font>
      </View>
    </View>
  );
}

/**
 * The name box is 40 high, enough for two lines of 17, so short and long names leave the counts at
 * the same height. The medal's top margin of -1 lays it over the step's border, which has the same
 * colour. The text on it has a fixed dark colour because the medals do not follow the theme
 * either.
 */
const styles = StyleSheet.create({
  podium: { flexDirection: 'row', alignItems: 'flex-end', gap: 6 },
  step: {
    flex: 1,
    paddingHorizontal: 3,
    paddingBottom: 8,
    borderWidth: 1,
    borderRadius: 12,
    alignItems: 'center',
  },
  medal: {
    width: 64,
    height: 18,
    marginTop: -1,
    marginBottom: 8,
    borderBottomLeftRadius: 9,
    borderBottomRightRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  taller: { marginBottom: 18 },
  onMedal: { color: '#3A2A1A' },
  face: { width: 64, height: 64, borderRadius: 32 },
  name: { height: 40, justifyContent: 'center' },
  nameText: { textAlign: 'center', lineHeight: 17 },
  count: {
    alignSelf: 'stretch',
    paddingHorizontal: 2,
    flexDirection: 'row',
    // On a narrow phone the change goes below.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 2,
  },
  total: { flexGrow: 1 },
  nobody: { alignItems: 'center', gap: 4, paddingBottom: 8 },
  trending: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  square: { width: 64, height: 64, borderRadius: 8 },
  about: { flex: 1, gap: 4 },
  top: { alignItems: 'center', paddingHorizontal: 8 },
});
