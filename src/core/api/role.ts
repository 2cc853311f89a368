/*
 * Declares the typed calls for characters: finding them, writing them, entering them on event
 * pages and interviewing them. An editor loads a character or a draft as a `LoadedRole`, fills the
 * gaps to get a full `RoleDefinition`, and saves that through the create, update, audit or draft
 * call. Three calls pass a `body` function, which decides what is sent when the caller gives no
 * argument.
 */
import { post } from '../endpoint';
import type {
  BannerPage,
  InterviewCandidate,
  InterviewStatus,
  InterviewTranscript,
  SubmissionRecord,
} from './activity-records';
import type { CreatorRow } from './creator-records';
import type { ByUser, Items, NoFields, Paging } from './fields';
import type { ForumRole } from './forum-records';
import type { Banner, FavoriteRole, RoleCard, RoleDetail } from './role-records';

// Lists and searches
export const getRoleInfoApi = post<
  { roleId: string; userId?: string; with_similar_roles?: boolean },
  RoleDetail
>('/api/go/role/get_role_info');
/**
 * No filter is optional, so a search without tags still sends an empty `tags` list.
 */
export const searchRolesApi = post<
  ByUser &
    Paging & {
      searchContent: string;
      type: string;
      sort: string;
      tags: string[];
      source: 'square' | 'search';
      language: string;
    },
  Items<RoleCard> & { total: number }
>('/api/app/role/searchRolesApi');
export const searchMyRolesApi = post<
  ByUser & Paging & { searchContent: string },
  Items<RoleCard> & { total: number }
>('/api/app/role/searchMyRolesApi');
export const searchTalkedRoleApi = post<
  (ByUser & Paging & { searchContent: string }) | undefined,
  Items<ForumRole> & { total?: number }
>('/api/go/role/search_talked_role');
/**
 * `recommends` holds creators, not characters, so its rows cannot be shown as role cards.
 */
export const getFollowedCreatorRoleListApi = post<
  ByUser & Paging,
  Items<RoleCard> & { recommends?: CreatorRow[] }
>('/api/go/role/get_followed_creator_role_list');
/**
 * The reply is the bare array, without the `items` wrapper of the other lists here.
 */
export const getFavouriteRoleListApi = post<ByUser, FavoriteRole[]>('/api/app/role/getFavouriteRoleListApi');
export const getRoleRankingApi = post<ByUser & { time: string }, Items<RoleCard>>(
  '/api/go/role/get_role_ranking',
);
/**
 * The request type is `undefined`, so the body is made here, as an empty object.
 */
export const getKeywordConfigApi = post<undefined, { data: string[] }>('/api/app/role/getKeywordConfigApi', {
  body: () => ({}),
});
/**
 * The action is named instead of toggled, so repeating a call asks for the same state again.
 */
export const collectRoleApi = post<ByUser & { roleId: string; action: 'collect' | 'uncollect' }>(
  '/api/app/role/collectRoleApi',
);

// Creating and editing: only `roleId` tells an edit from a creation
export interface RoleEntry {
  name: string;
  content: string;
}

/**
 * Creating, editing and saving a draft all send this form whole. A new required field must
 * therefore be filled in for all of them.
 */
export interface RoleDefinition {
  role_name: string;
  gender: string;
  tag: string[];
  introduction: string;
  creator_note: string;
  public_info: string;
  personality: string;
  back_story: string;
  first_message: string;
  status_bar: string;
  status_position: string;
  npc: RoleEntry[];
  other_info: RoleEntry[];
  user_persona_content: string;
  speaking_style: string;
  life_experience: string;
  /** Stored paths; the `_full` fields are addresses to show. */
  role_avatar: string;
  role_avatar_full: string;
  role_avatar_list: string[];
  role_avatar_full_list: string[];
  role_status: string;
  edit_status: string;
  draftId?: string;
}

/** A row of the drafts. */
export interface RoleDraft {
  id: string;
  role_name?: string;
  role_avatar?: string;
  role_avatar_full?: string;
  introduction?: string;
  updated_at?: string;
  /** When it was saved, ready to show. */
  time?: string;
}

/**
 * An `Edited` value also fits `RoleDefinition`, so the compiler accepts one passed from a variable
 * to `createRoleApi`. The caller has to pick the right call itself.
 */
type Edited = RoleDefinition & { roleId: string };
type Saved = { role_id?: string };
/** Any field may be missing or null. */
export type LoadedRole = { [Field in keyof RoleDefinition]?: RoleDefinition[Field] | null };

export const createRoleApi = post<RoleDefinition, Saved>('/api/go/role/create_role');
export const updateRoleInfoApi = post<Edited, Saved>('/api/go/role/update_role');
/** Recommended characters change only after a review. */
export const createRoleEditAuditApi = post<Edited, Saved>('/api/go/role/create_update_role_audit');
/**
 * Give each field a default before sending the form back: an `npc` of null, for instance, has to
 * become an empty list to fit `RoleDefinition`.
 */
export const getRoleBackfillApi = post<{ roleId: string }, LoadedRole>('/api/go/role/get_role_backfill');
export const deleteRoleApi = post<{ roleId: string }>('/api/go/role/delete_role');
/**
 * `draftId` inside the form is the one field that can name an existing draft; the draft's id comes
 * back as `id`, not as `role_id`.
 */
export const createUpdateRoleDraftApi = post<RoleDefinition, { id?: string }>(
  '/api/go/role/create_update_role_draft',
);
export const getRoleDraftListApi = post<ByUser | NoFields, Items<RoleDraft>>(
  '/api/go/role/get_role_draft_list',
);
export const getRoleDraftInfoApi = post<{ draftId: string }, LoadedRole>('/api/go/role/get_role_draft');
export const deleteRoleDraftApi = post<{ draftId: string }>('/api/go/role/delete_role_draft');

// Banners and event pages
interface BannerRoles extends Paging {
  bannerId: string;
  sort: string;
}

export const getBannerApi = post<NoFields, Items<Banner>>('/api/go/role/get_banner');
export const getBannerRoleApi = post<BannerRoles | undefined, BannerPage>('/api/go/role/get_banner_role');
/**
 * Differs from `getBannerRoleApi` in the required `tabType`; the reply has the same type.
 */
export const getBannerRoleV2Api = post<(BannerRoles & { tabType: string }) | undefined, BannerPage>(
  '/api/go/role/get_banner_role_v2',
);
export const submitBannerRoleApi = post<(SubmissionRecord & { roleId: string }) | undefined>(
  '/api/go/role/submit_banner_role',
);

// Interviews
export const getInterviewCandidatesApi = post<Paging, Items<InterviewCandidate> & { total: number }>(
  '/api/go/role/get_interview_candidate',
);
export const checkInterviewFreeApi = post<NoFields, InterviewStatus>('/api/go/role/check_interview_free');
export const generateInterviewApi = post<
  { roleId: string } | undefined,
  { interview_id?: string; remains?: number }
>('/api/go/role/generate_interview', {
  // `??` steps in for a missing argument alone: a given `{ roleId: '7' }` goes out as it is, and
  // without one the field is still present in the body.
  body: (given) => given ?? { roleId: '' },
});
export const getInterviewApi = post<{ interviewId: string } | undefined, InterviewTranscript>(
  '/api/go/role/get_interview',
  {
    // Same fallback as in `generateInterviewApi`. The id to pass is the `interview_id` from that
    // call's reply, which is optional and must be checked first.
    body: (given) => given ?? { interviewId: '' },
  },
);
