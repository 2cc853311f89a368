import type { RoleDetail } from '@/core/api/role-records';

/** What the page shows of a character; until it is loaded only the id is certain. */
export type RoleRecord = Partial<RoleDetail> & { id: string };

/** Besides those of the service: the character could not be had, most likely since the viewer blocked its maker. */
export const CREATOR_DELETED = 'creator_deleted';

export const isCollected = (role: RoleRecord) => role.collect_status === 'collect';

/** The main picture first, none of them twice. */
export const picturesOf = ({ role_avatar_full, role_avatar_full_list }: Partial<RoleDetail>) => [
  role_avatar_full ?? '',
  ...(role_avatar_full_list ?? []).filter((address) => address !== role_avatar_full),
];

/** An abbreviated count ("2.4K") has no room for one more, and what is no number stays as it came. */
function countWith(likes: number | string | undefined, change: 1 | -1): number | string {
  const count = Number(likes ?? 0);
  return Number.isFinite(count) ? Math.max(0, count + change) : likes!;
}

/** The character with the viewer's wish laid over it. */
export function withCollect(role: RoleRecord, isOn: boolean): RoleRecord {
  if (isCollected(role) === isOn) return role;
  return {
    ...role,
    collect_status: isOn ? 'collect' : 'uncollect',
    like_num: countWith(role.like_num, isOn ? 1 : -1),
  };
}
