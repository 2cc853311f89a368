import type { TopRole, WeeklyReport } from '@/core/api/creator-statistics';

/** In the order of the radar's axes: the name in the catalogue and in events, and the one in the report. */
const METRICS = [
  ['favorites', 'favourite'],
  ['follower', 'follower'],
  ['chats', 'chat'],
  ['users', 'user'],
  ['chars', 'role'],
  ['views', 'view'],
] as const;

export const metricsOf = (report: WeeklyReport) =>
  METRICS.map(([key, stem]) => {
    const gained = report[`${stem}_inc_str`];
    return {
      key,
      /** The share of all users that the creator is ahead of. */
      value: report[`${stem}_over_cent_str`] ?? '0%',
      delta: gained === '0' ? '+0' : (gained ?? '0'),
      cent_str: report[`${stem}_cent_str`],
    };
  });

export type ReportMetric = ReturnType<typeof metricsOf>[number];

const NOBODY: TopRole = {
  role_id: '',
  role_name: '',
  role_avatar_full: '',
  chat_num_str: '0',
  favourite_num_str: '0',
};

/** The podium from left to right: second, first, third. */
export const formatTop3Roles = (roles: WeeklyReport['top3_roles']) =>
  ([2, 1, 3] as const).map((rank) => ({ rank, role: (Array.isArray(roles) && roles[rank - 1]) || NOBODY }));
