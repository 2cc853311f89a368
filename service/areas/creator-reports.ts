/*
 * Counts how a creator's characters are doing, in total and week by week. `allGains` supplies the
 * gains for one request, and `tally` turns them into a function that gives the figures of a user
 * or character id for a span of weeks. Weeks are plain numbers; `reportedWeeks` decides which of
 * them have a report, and both the list of ranges and the lookup of a single report go by it.
 * `weekReport` relies on that choice, because a reported week implies that the user has a public
 * character.
 */
import { METRIC_STEMS, type TopRole, type WeeklyReport } from '../../src/core/api/creator-statistics';
import { getOverviewRangeApi, getUserOverviewApi, getWeekReportApi } from '../../src/core/api/user';
import type { Area } from '../area';
import { answer, type UserCall } from '../http/answer';
import { text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { roles, type Role } from '../records/roles';
import { followers } from '../records/users';
import { compact } from '../rules/counts';
import { allGains, capped, growth, tally, type Figures } from '../rules/creator-figures';
import { DAY, dayOf, weekOf, weekStart } from '../rules/days';
import { addSampleCharacters, addShowcase } from '../sample/showcase';
import { userNamed } from '../testing/test-door';
import { ranking } from './creators';

const MOST_WEEKS = 52;

const weekMade = (role: Role) => weekOf(Date.parse(role.created_at));
const isPublic = (role: Role) => role.role_status === 'public';

const ownRoles = ({ state, user }: UserCall) =>
  [...roles(state).values()].filter((role) => role.creator_id === user.id && role.role_status !== 'deleted');

/** The finished weeks after that of the first public character, newest first. */
function reportedWeeks(call: UserCall): number[] {
  const last = weekOf(call.now) - 1;
  // `last` takes part in the minimum so that no public character, or one made this week, gives no
  // weeks instead of an infinite or negative number. In week 100, a first character of week 96
  // gives 99, 98 and 97.
  const first = Math.min(last, ...ownRoles(call).filter(isPublic).map(weekMade));
  return Array.from({ length: Math.min(last - first, MOST_WEEKS) }, (_, index) => last - index);
}

const dateOf = (week: number) => dayOf(weekStart(week), 'UTC');

/** "Dec 14 – Dec 20", on request with the year of its end. */
function rangeOf(week: number, year?: 'numeric') {
  // Fixed to UTC, since the server's own zone could shift the day. An undefined `year` leaves the
  // year out.
  const day = (at: number, more = {}) =>
    new Date(at).toLocaleDateString('en', { timeZone: 'UTC', month: 'short', day: 'numeric', ...more });
  return `${day(weekStart(week))} – ${day(weekStart(week) + 6 * DAY, { year })}`;
}

const signed = (count: number) => (count ? `+${compact(count)}` : '0');

/**
 * Rounds down, so 2 of 3 gives 66%. `all` must not be zero; in `weekReport` the user's own public
 * character ensures that.
 */
const percent = (part: number, all: number) => `${Math.floor((100 * part) / all)}%`;

function topRole(role: Role, total: Figures, gained: Figures, { picture }: UserCall): TopRole {
  return {
    role_id: role.id,
    role_name: role.role_name,
    role_avatar_full: picture(role.pictures[0]),
    chat_num_str: capped(total.chat),
    chat_inc_str: signed(gained.chat),
    favourite_num_str: capped(total.favourite),
    favourite_inc_str: signed(gained.favourite),
  };
}

function weekReport(call: UserCall, week: number): WeeklyReport {
  const { state, user, picture } = call;
  const gains = allGains(call);
  // The third argument is the earliest week counted, so `total` holds everything up to and
  // including this week, but nothing later.
  const [gained, before, total] = [tally(gains, week), tally(gains, week - 1), tally(gains, week, -Infinity)];
  const shown = [...roles(state).values()].filter(isPublic);
  const creators = [...new Set(shown.map(({ creator_id }) => creator_id))];

  const metrics = METRIC_STEMS.flatMap((stem) => {
    const own = gained(user.id)[stem];
    // Strictly less counts, so the user is not among them and the best of four creators gets 75%.
    const behind = creators.filter((id) => gained(id)[stem] < own);
    return [
      [`${stem}_over_cent_str`, percent(behind.length, creators.length)],
      [`${stem}_inc_str`, signed(own)],
      [`${stem}_cent_str`, growth(own, before(user.id)[stem])],
    ];
  });

  const score = ({ id }: Role) => total(id).chat + total(id).favourite;
  const best = ownRoles(call)
    .filter((role) => weekMade(role) <= week)
    .sort((a, b) => score(b) - score(a));

  const newcomers = shown
    .filter((role) => weekMade(role) === week)
    .sort((a, b) => gained(b.id).chat - gained(a.id).chat);
  // The newcomers are in order of that week's chats, so this finds the user's best one. Without
  // one, `place` is -1, `trending` is undefined and the trend texts are blank. The third of eight
  // has index 2 and reads 25%.
  const place = newcomers.findIndex(({ creator_id }) => creator_id === user.id);
  const trending = newcomers[place];

  return {
    ...Object.fromEntries(metrics),
    week_range_short_str: rangeOf(week),
    top3_roles: best.slice(0, 3).map((role) => topRole(role, total(role.id), gained(role.id), call)),
    trend_role_id: trending?.id ?? '',
    trend_role_name: trending?.role_name ?? '',
    trend_role_avatar_full: picture(trending?.pictures[0]),
    trend_chat_num_str: trending ? compact(gained(trending.id).chat) : '',
    // The share that is ahead of it, which reads as "Top 1%" for the best one.
    trend_chat_over_cent_str: trending ? `${Math.max(1, Math.round((100 * place) / newcomers.length))}%` : '',
  };
}

/** How a creator's characters are doing, counted from the records whenever somebody asks. */
export const creatorReports: Area = {
  answers: [
    answer(getUserOverviewApi, (_body, call) => {
      const [week] = reportedWeeks(call);
      // Users without a public character, or not authenticated, are not ranked and have no `self`;
      // they get a dash.
      const rank = ranking(call, 'total_msg').self?.rank_str;
      const { id } = call.user;
      const gains = allGains(call);
      const totals = {
        rank_str: rank ? `No. ${rank}` : '-',
        follower_num_str: compact(followers(call.state, call.user)),
        role_num_str: compact(ownRoles(call).length),
        chat_num_str: compact(tally(gains, Infinity, -Infinity)(id).chat),
      };
      if (week === undefined) return { ...totals, week_range_short_str: '' };
      // The week before may be one without a report, such as that in which the first character was
      // made. It still serves as the base for growth.
      const [gained, before] = [tally(gains, week)(id), tally(gains, week - 1)(id)];
      const changes = (['follower', 'role', 'chat'] as const).flatMap((stem) => [
        [`${stem}_inc_str`, signed(gained[stem])],
        [`${stem}_cent_str`, growth(gained[stem], before[stem])],
      ]);
      return { ...totals, ...Object.fromEntries(changes), week_range_short_str: rangeOf(week) };
    }),

    answer(getOverviewRangeApi, (_body, call) => ({
      items: reportedWeeks(call).map((week) => ({
        week_range_str: rangeOf(week, 'numeric'),
        week_start: dateOf(week),
      })),
    })),

    answer(getWeekReportApi, (body, call) => {
      const date = text(body.date);
      // Weeks come newest first, so without a date the first match is the latest report. An
      // unknown date is refused below, while no date and no reports give an empty reply.
      const week = reportedWeeks(call).find((one) => !date || dateOf(one) === date);
      if (week !== undefined) return weekReport(call, week);
      return date ? refuse(400, 'There is no report for that week.') : {};
    }),
  ],

  sample: addSampleCharacters,

  seeds: {
    /** Gives `userId` the characters and drafts of the sample creator, with `count` weeks of reports. */
    weeks: (body, service, call) =>
      addShowcase({ ...call, user: userNamed(body, service) }, whole(body.count, 1)),
  },
};
