/*
 * Builds the typed calls for the account, other people, creator figures, rewards and feedback.
 * Each `post` binds a path to a body type and a reply type, and a request leaves only when the
 * resulting function is called, through the sender installed with `setSender`. The types exist at
 * compile time only: a reply is not checked against them, and its `data` may be null. Bodies go
 * out as given, except where `inThisZone` is passed as the `body` option.
 */
import { timeZone } from '@/platform/time-zone';

import type { UserInfo } from '../cached-user';
import { post } from '../endpoint';
import type { CreatorProfile, CreatorRankEntry, CreatorRow } from './creator-records';
import type { CreatorOverview, ReportWeek, WeeklyReport } from './creator-statistics';
import type { ByUser, Items, NoFields, Paging, Zoned } from './fields';
import type { CheckInProgress, HistoryRow, Rebates, StoreItem, TaskItem } from './hearts-records';
import type { RoleCard } from './role-records';

/**
 * Both forms are allowed, as in `UserInfo.user_gender`, so a strict comparison treats 1 and '1' as
 * different.
 */
type Gender = string | number;

/**
 * Required in full by `createKivoUserApi`, optional field by field in `updateUserInfoApi`. The
 * `timezone` here is a separate field from the `userTimeZone` that `inThisZone` writes.
 */
interface DeviceFacts {
  device: string;
  timezone: string;
  language: string;
}

/** The service counts days by the device's own zone, whatever the caller says. */
const inThisZone = (given: object) => ({ ...given, userTimeZone: timeZone() });

// The account
export const getUserInfoApi = post<ByUser & { email?: string }, UserInfo>('/api/app/user/getUserInfoApi');
/**
 * The zone is read at each call and written after the spread, so it wins. If the caller gives
 * `userTimeZone: 'UTC'` and `timeZone()` returns 'Europe/Berlin', 'Europe/Berlin' goes out. That
 * is why the caller may omit it.
 */
export const getUserMealApi = post<
  ByUser & Partial<Zoned>,
  Pick<UserInfo, 'meal_status' | 'messages' | 'percentage' | 'text' | 'time'>
>('/api/app/user/getUserMealApi', { body: inThisZone });
export const getUserProfileInfoApi = post<ByUser & { targetUserId: string }, CreatorProfile>(
  '/api/app/user/getUserProfileInfoApi',
);
/** Takes the account's record of the hosted sign-in as well, which is why further fields are welcome. */
export const createKivoUserApi = post<DeviceFacts & { id: string; email?: string; [field: string]: unknown }>(
  '/api/app/user/createKivoUserApi',
);
/**
 * Everything besides `ByUser` is optional, so a caller can send just the fields that changed; no
 * defaults are filled in for the others.
 */
export const updateUserInfoApi = post<
  ByUser &
    Partial<DeviceFacts> & {
      userName?: string;
      userGender?: Gender;
      userAvatar?: string;
      userIntro?: string;
      userPrompt?: string;
    }
>('/api/app/user/updateUserInfoApi');
/** May this address sign in or register? */
export const checkUserStatusApi = post<{ user_email: string }>('/api/app/user/allowRegisterApi');
/**
 * The address travels as `email` here but as `user_email` in `checkUserStatusApi`, and neither
 * call renames fields. Without a second type argument the reply's data is `unknown` and must be
 * narrowed before use.
 */
export const getUserByEmailApi = post<{ email: string }>('/api/app/user/getUserByEmail');
/**
 * Unlike `updateUserInfoApi`, this takes all its answers at once: leaving one out does not
 * compile. An empty array still satisfies the two lists.
 */
export const setOnboardingApi = post<
  ByUser & {
    userAge: number;
    userName: string;
    userGender: Gender;
    interestGender: Gender[];
    interestTags: string[];
  }
>('/api/app/user/setOnboardingApi');
/**
 * Sends the whole list and, unlike its neighbours, no `ByUser` fields.
 */
export const updateInterestGenderApi = post<{ interestGender: Gender[] }>(
  '/api/app/user/updateInterestGender',
);
export const updateUserAgeApi = post<ByUser & { userAge: number }>('/api/app/user/updateUserAgeApi');
export const setAppLanguageApi = post<ByUser & { appLanguage: string }>('/api/app/user/setAppLanguageApi');
export const deleteUserApi = post<ByUser>('/api/app/user/deleteUserApi');
export const updateCurrentAppVersionApi = post<ByUser & { currentAppVersion: string }>(
  '/api/app/user/updateCurrentAppVersionApi',
);

// Other people
export const followUserApi = post<ByUser & { targetUserId: string; action: 'follow' | 'unfollow' }>(
  '/api/app/user/appFollowApi',
);
/**
 * The type admits 'block' alone, whereas `followUserApi` carries both directions in its `action`.
 */
export const blockUserApi = post<ByUser & { blockUserId: string; action: 'block' }>(
  '/api/app/user/blockUser',
);
export const getFollowedCreatorListApi = post<ByUser & Paging, Items<CreatorRow>>(
  '/api/go/user/get_followed_creator_list',
);
export const getUserProfileRoleCardListApi = post<
  ByUser & Paging & { targetUserId: string; type: 'role-created' | 'role-collected' },
  Items<RoleCard>
>('/api/app/user/getUserProfileRoleCardListApi');
/**
 * `self` stands beside the items and is optional, so a caller must cope with a ranking that lacks
 * it.
 */
export const getUserRankingApi = post<
  { type: string },
  Items<CreatorRankEntry> & { self?: CreatorRankEntry }
>('/api/go/user/get_user_ranking');

// The creator's own figures
export const getUserOverviewApi = post<NoFields, CreatorOverview>('/api/go/user/get_user_overview');
export const getOverviewRangeApi = post<NoFields, Items<ReportWeek>>('/api/go/user/get_overview_range');
export const getWeekReportApi = post<{ date: string }, WeeklyReport>('/api/go/user/get_week_report');

// Hearts, tasks and rewards
export const getKivoHistoryApi = post<
  ByUser & Paging & { type: 'earned' | 'usage' },
  { kivo_history?: HistoryRow[] }
>('/api/app/user/getKivoHistory');
/**
 * `Zoned` is mandatory because no `body` option fills it in: the zone that the caller passes is
 * the one sent. The two task calls below work the same way.
 */
export const getUserMessagesDetailApi = post<ByUser & Zoned, { details?: StoreItem[] }>(
  '/api/app/user/getUserMessagesDetailApi',
);
/**
 * Both `data` and `kivoNum` can be missing, so the total has to be read through optional access.
 */
export const claimMonthlyPassApi = post<ByUser, { kivoNum?: { total: number } }>(
  '/api/app/user/claimMonthlyPassApi',
);
export const getUserTasksDetailApiV2 = post<ByUser & Zoned, { details?: TaskItem[] }>(
  '/api/app/user/getUserTasksDetailApiV2',
);
export const checkUserTaskApiV3 = post<ByUser & Zoned & { taskType: string }, { total?: number }>(
  '/api/app/user/checkUserTaskApiV3',
);
export const getContinuousLoginStatusApi = post<ByUser & Partial<Zoned>, CheckInProgress>(
  '/api/app/user/getContinuousLoginStatusApi',
  { body: inThisZone },
);
/**
 * The two task types are the values of `TASK_SCHEME.daily_login_50` and
 * `TASK_SCHEME.daily_login_100`. The reply has the same shape as that of
 * `getContinuousLoginStatusApi`, so one piece of state can hold either.
 */
export const checkContinuousLoginApi = post<
  ByUser & Partial<Zoned> & { taskType: 'daily_login_50' | 'daily_login_100' },
  CheckInProgress
>('/api/app/user/checkContinuousLoginApi', { body: inThisZone });
/** Credits a watched advertisement. */
export const checkAdCallback = post<
  (ByUser & { key: string }) | undefined,
  { claimNum?: number; msg?: string }
>('/api/app/user/ad-webhook');
/**
 * `total` may arrive as text; convert it before adding, since '50' + 1 gives '501'.
 */
export const comfirmGiftCodeApi = post<
  ByUser & { giftCode: string },
  { status?: string; total?: number | string }
>('/api/app/user/comfirmGiftCodeApi');
/**
 * `string & {}` keeps the two named literals visible to editors while still accepting other
 * strings; plain `string` would absorb them.
 */
export const comfirmInvitationApi = post<
  ByUser & { invitationCode: string },
  /** Any other `status` is an accepted code; `total` is the new balance. */
  { status: 'invalid' | 'invited' | (string & {}); toast_string: string; total?: number | string }
>('/api/app/user/comfirmInvitationApi');
export const getRebateApi = post<NoFields, Rebates>('/api/app/user/getRebateApi');
/**
 * Because the body type includes `undefined`, the argument may be left out, and the endpoint then
 * sends an empty object.
 */
export const comfirmRebateApi = post<{ level: number | string } | undefined, { total?: number }>(
  '/api/app/user/comfirmRebateApi',
);

// What users tell the makers
/** `detail` is the JSON text of `content` and `tags`. */
export const scoreApi = post<ByUser & { score: string; convId: string; detail: string }>(
  '/api/app/user/scoreApi',
);

/** Draws the chosen messages as one picture to share. */
export const createPosterApi = post<
  { lists: object[]; type: 'chat-history'; isDarkTheme: boolean },
  { url: string }
>('/create', { server: 'poster' });
