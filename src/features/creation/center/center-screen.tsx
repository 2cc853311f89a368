/*
 * Draws a creator's own page: the person with their totals, the gains of a week, and tiles that
 * lead to further pages. One request brings the figures, while name and picture come from the
 * store. The screen chooses its cards by the phase of the load and by whether a week range came
 * with the data. The cards share one row of cells, which asks a function for each figure; that
 * function builds the field name from a stem, so the table of stems and the fields of the overview
 * have to match.
 */
import { Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import type { CreatorOverview } from '@/core/api/creator-statistics';
import { getUserOverviewApi } from '@/core/api/user';
import { fillAvatar } from '@/core/default-avatar';
import { CREATE_CLICK, CREATORCOMMUNITY_CLICK, CREATORWEEK_CLICK, DRAFT_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { sayRefused } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { Icon422, Icon423, Icon424, Icon425, Icon426 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { EmptyState } from '@/ui/lists/empty-state';
import { LoadFailed } from '@/ui/lists/load-failed';
import { useLoad } from '@/ui/lists/use-load';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { Avatar } from '@/ui/pictures/avatar';
import { Illustration } from '@/ui/pictures/illustration';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { CompChange } from './comp-change';
import { CLEAR_BAR, Glow } from './glow';

/**
 * Undefined means a failure that has already been announced, and an empty object a success without
 * data. The screen relies on the difference: {} is truthy and leads to the empty card, undefined
 * to the retry.
 */
async function getUserOverview() {
  const { code, data } = await getUserOverviewApi({});
  if (code === 0) return data ?? {};
  sayRefused();
  return undefined;
}

export function CreatorCenterScreen() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  // Once the loading phase is over there are three outcomes: no data shows the retry, data without
  // a week range shows the empty card, and data with one shows the week and the tiles. Identity
  // stands above each of them, with an empty overview if the load failed.
  const { data, phase, reload } = useLoad<CreatorOverview>({ load: getUserOverview });
  return (
    <>
      <Glow />
      <Navigation title={localize('creatorCenter.pageTitle')} {...CLEAR_BAR} />
      <View style={styles.fill}>
        {phase !== 'loading' && (
          <ScrollView contentContainerStyle={[styles.column, { paddingBottom: bottom + 24 }]}>
            <Identity overview={data ?? {}} />
            {!data && <LoadFailed onRetry={reload} />}
            {data && !data.week_range_short_str && (
              <View style={[styles.card, theme.background.background1]}>
                <EmptyState
                  picture={<Illustration name="creator" />}
                  text={localize('creatorCenter.showCreator', { num1: 1 })}
                />
              </View>
            )}
            {!!data?.week_range_short_str && (
              <>
                <LastWeek overview={data} />
                <Tiles />
              </>
            )}
          </ScrollView>
        )}
        <Loading visible={phase === 'loading'} bgConfig={CLEAR_BAR.navigationStyle} />
      </View>
    </>
  );
}

/**
 * Its cells read follower_num_str, role_num_str and chat_num_str. No change function is passed, so
 * the cells come without change marks and without lines between them.
 */
function Identity({ overview }: { overview: CreatorOverview }) {
  const { theme } = useTheme();
  const user = useAppSelector((state) => state.user.user);
  return (
    <View style={[styles.card, styles.identity, theme.background.background1]}>
      <Avatar
        source={{ uri: fillAvatar(user?.user_avatar_full) }}
        style={[styles.avatar, { borderColor: theme.colors.card }]}
      />
      <Font numberOfLines={1} style={[theme.font.font18, theme.fontWeight.semibold]}>
        {user?.user_name}
      </Font>
      <View style={[styles.rank, theme.background.background18]}>
        <Icon422 width={16} height={16} color={theme.colors.brand} />
        <Font style={[theme.fontWeight.semibold, theme.fontColor.color1]}>{overview.rank_str}</Font>
      </View>
      <View style={[styles.divider, { backgroundColor: theme.colors.line }]} />
      <Cells figure={(stem) => overview[`${stem}_num_str`]} />
    </View>
  );
}

/**
 * Rendered only with a week range. For the stem "chat" the cell shows chat_inc_str, and under it
 * the change read from chat_cent_str.
 */
function LastWeek({ overview }: { overview: CreatorOverview }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const toPoster = () => {
    void triggerEvent(CREATORWEEK_CLICK);
    openPage('/creator-poster');
  };
  // The heading is a single line high, so hitSlop widens its tap area by 12 on each side.
  return (
    <View style={[styles.card, theme.background.background1]}>
      <Press hitSlop={12} onPress={toPoster} style={styles.heading}>
        <Font style={[theme.font.font16, theme.fontWeight.semibold, styles.overview]}>
          {localize('creatorCenter.overview')}
        </Font>
        <Font style={[theme.fontWeight.semibold, theme.fontColor.color1]}>
          {localize('creatorCenter.more')}
        </Font>
        <Icon426 width={16} height={16} color={theme.colors.brand} />
      </Press>
      <Font style={[theme.fontColor.color6, styles.week]}>{overview.week_range_short_str}</Font>
      <Cells
        figure={(stem) => overview[`${stem}_inc_str`]}
        change={(stem) => <CompChange type="cent" numString={overview[`${stem}_cent_str`]} />}
      />
    </View>
  );
}

/**
 * The first entry is a piece of a field name, not a text for the user. "as const" keeps it a
 * literal type, which lets the compiler check names such as `${stem}_num_str` against the
 * overview. A new row therefore needs its _num_str, _inc_str and _cent_str fields too.
 */
const CAPTIONS = [
  ['follower', 'creatorCenter.followers'],
  ['role', 'creatorCenter.characters'],
  ['chat', 'creatorCenter.chat'],
] as const;

/**
 * Maps a stem to what its cell shows, so Cells need not know whether it draws totals or gains.
 */
type OfStem<Value> = (stem: (typeof CAPTIONS)[number][0]) => Value;

/** Followers, characters and chats side by side; with their changes, lines stand between them. */
function Cells({ figure, change }: { figure: OfStem<string | undefined>; change?: OfStem<ReactNode> }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // A missing figure is drawn as a space, which keeps the height of its line and so the captions
  // level. The index test puts a line before each cell but the first: two lines for three cells.
  return (
    <View style={styles.cells}>
      {CAPTIONS.map(([stem, caption], index) => (
        <Fragment key={stem}>
          {change && index > 0 && <View style={[styles.between, { backgroundColor: theme.colors.line }]} />}
          <View style={styles.cell}>
            <Font style={[theme.font.font20, theme.fontWeight.semibold]}>{figure(stem) ?? ' '}</Font>
            {change?.(stem)}
            <Font style={[theme.fontColor.color6, styles.caption]}>{localize(caption)}</Font>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Parameters for the analytics events of the first two tiles; the community tile sends an empty
 * object.
 */
const FROM_HERE = { source: 'creatorcenter' };

/**
 * Read by position in Tiles: caption, icon, what opens, event, event parameters. The third entry
 * is a function, so that nothing opens before a tap. The source given to the drafts page is
 * spelled differently from the one in the events; they are separate values.
 */
const TILES = [
  ['creatorCenter.create', Icon423, () => openPage('/ugc'), CREATE_CLICK, FROM_HERE],
  [
    'creatorCenter.draft',
    Icon424,
    () => openPage('/role-drafts', { source: 'creator-center' }),
    DRAFT_CLICK,
    FROM_HERE,
  ],
  ['creatorCenter.community', Icon425, () => openPage('/creator-guide'), CREATORCOMMUNITY_CLICK, {}],
] as const;

/**
 * The icon is unpacked under a capitalised name because JSX takes a lowercase tag for a built-in
 * element.
 */
function Tiles() {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View style={styles.tiles}>
      {TILES.map(([caption, Icon, open, event, params]) => (
        <Press
          key={caption}
          onPress={() => {
            // The page opens first, and the event is sent without being awaited, so analytics
            // cannot delay the tap.
            open();
            void triggerEvent(event, params);
          }}
          style={[styles.tile, theme.background.background1]}
        >
          <Icon width={30} height={30} color={theme.colors.brand} />
          <Font style={[theme.fontWeight.semibold, styles.caption]}>{localize(caption)}</Font>
        </Press>
      ))}
    </View>
  );
}

/**
 * The identity card starts 46 lower and its picture is drawn up by the same 46, so that nearly
 * half of its 96 stands above the card's edge. Change the two margins together, and keep the
 * card's top padding at 0.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  overview: { flex: 1, textAlign: 'left' },
  column: { padding: 12, gap: 12 },
  card: { padding: 16, borderRadius: 16 },
  identity: { marginTop: 46, paddingTop: 0, alignItems: 'center', gap: 8 },
  avatar: { width: 96, height: 96, marginTop: -46, borderRadius: 48, borderWidth: 3 },
  rank: {
    height: 26,
    paddingHorizontal: 12,
    borderRadius: 13,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  divider: { alignSelf: 'stretch', height: StyleSheet.hairlineWidth, marginVertical: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  week: { marginTop: 2, marginBottom: 16 },
  cells: { alignSelf: 'stretch', flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', gap: 2 },
  between: { width: StyleSheet.hairlineWidth, marginVertical: 10 },
  caption: { textAlign: 'center' },
  tiles: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    paddingVertical: 18,
    paddingHorizontal: 6,
    borderRadius: 16,
    alignItems: 'center',
    gap: 8,
  },
});
