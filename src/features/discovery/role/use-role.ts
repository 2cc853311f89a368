import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import type { CreatorProfile } from '@/core/api/creator-records';
import { getRoleInfoApi } from '@/core/api/role';
import type { RoleCard } from '@/core/api/role-records';
import { getUserProfileInfoApi } from '@/core/api/user';
import { CODES } from '@/core/codes';
import { CHARACTER_DETAIL_VIEW, ROLE_DETAIL } from '@/core/event-names';
import { useLoadOnDemand } from '@/ui/lists/use-load';

import { characterParams } from '../cards/card-source';
import { CREATOR_DELETED, type RoleRecord } from './role-record';

async function loadCreator(creatorId = ''): Promise<CreatorProfile | undefined> {
  const { code, data } = await getUserProfileInfoApi({ userId: currentUserId(), targetUserId: creatorId });
  return code === 0 && data ? { ...data, id: creatorId } : undefined;
}

/** Without `role` when the service does not have it. */
interface RoleReply {
  role?: RoleRecord;
  creator?: CreatorProfile;
}

async function loadRole(
  roleId: string,
  source: string | undefined,
  isNewest: () => boolean,
): Promise<RoleReply | undefined> {
  void triggerEvent(ROLE_DETAIL, { source });
  const { code, data } = await getRoleInfoApi({ roleId, with_similar_roles: true });
  if (code === CODES.no_reply || !isNewest()) return undefined;
  if (code !== 0 || !data) return {};
  void triggerEvent(CHARACTER_DETAIL_VIEW, characterParams(data));
  return { role: data, creator: await loadCreator(data.creator_id) };
}

/**
 * The character of one page, and its creator. Nothing is taken over from the character that the app knew last: it
 * would stand here under the new one's id whenever a load fails.
 */
export function useRole(roleId: string, source: string | undefined) {
  const [role, setRole] = useState<RoleRecord>({ id: roleId });
  const [profile, setCreator] = useState<CreatorProfile>();
  const { phase, run } = useLoadOnDemand<RoleReply>();
  const cameFrom = useRef(source);

  const show = (loaded: RoleReply) => {
    setRole((shown) => loaded.role ?? { ...shown, role_status: CREATOR_DELETED });
    if (loaded.creator) setCreator(loaded.creator);
  };
  const load = (id: string) => run((isNewest) => loadRole(id, cameFrom.current, isNewest), show);
  const open = useEffectEvent(load);
  useEffect(() => void open(roleId), [roleId]);

  /** Goes on to another character on the same page. Its card stands in until the full record is there. */
  const turnTo = (card: RoleCard) => {
    cameFrom.current = 'chat_detail_foru';
    setRole({ role_status: role.role_status, ...card });
    void load(card.id);
  };
  const reload = () => load(role.id);
  // The follow button must never show one creator's state and act on another.
  const creator = profile?.id === role.creator_id ? profile : undefined;
  return { role, setRole, creator, setCreator, phase, turnTo, reload };
}

export type RolePage = ReturnType<typeof useRole>;
