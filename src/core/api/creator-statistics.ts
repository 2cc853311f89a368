/** All figures here come as texts, ready to show: counts ("940"), changes ("+12", "0") and shares ("-3.0%"). */
type Figures<Name extends string> = Partial<Record<`${Name}_str`, string>>;

/** `num`: the total. `inc`: gained in the week. `cent`: growth against the week before. */
export type CreatorOverview = Figures<
  'rank' | 'week_range_short' | `${'follower' | 'role' | 'chat'}_${'num' | 'inc' | 'cent'}`
>;

export const METRIC_STEMS = ['favourite', 'follower', 'chat', 'user', 'role', 'view'] as const;
export type MetricStem = (typeof METRIC_STEMS)[number];

export interface TopRole extends Figures<`${'chat' | 'favourite'}_${'num' | 'inc'}`> {
  role_id: string;
  role_name: string;
  role_avatar_full: string;
}

/** `over_cent`: the share of all users that the creator is ahead of. */
export interface WeeklyReport extends Figures<
  'week_range_short' | `${MetricStem}_${'over_cent' | 'inc' | 'cent'}` | `trend_chat_${'num' | 'over_cent'}`
> {
  /** The best one first. */
  top3_roles?: TopRole[];
  /** Empty in a week without a new public character. */
  trend_role_id?: string;
  trend_role_name?: string;
  trend_role_avatar_full?: string;
}

export interface ReportWeek {
  week_range_str: string;
  week_start: string;
}
