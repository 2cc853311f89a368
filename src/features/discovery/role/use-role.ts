import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import type { CreatorProfile } from '@/core/api/creator-records';
import { getRoleInfoApi } from '@/core/api/role';
import type { RoleCard } from '@/core/api/role-records';
import { getUserProfileInfoApi } from '@/core/api/user';
import { CHARACTER_DETAIL_VIEW, ROLE_DETAIL } from '@/core/event-names';

import { characterParams } from '../cards/card-source';
import { CREATOR_DELETED, type RoleRecord } from './role-record';

type RolePhase = 'loading' | 'ready' | 'offline';

async function loadCreator(creatorId = ''): Promise<CreatorProfile | undefined> {
  const { code, data } = await getUserProfileInfoApi({ userId: currentUserId(), targetUserId: creatorId });
  return code === 0 && data ? { ...data, id: creatorId } : undefined;
}

/**
 * The character of one page, and its creator. Nothing is taken over from the character that the app knew last: it
 * would stand here under the new one's id whenever a load fails.
 */
export function useRole(roleId: string, source: string | undefined) {
  const [role, setRole] = useState<RoleRecord>({ id: roleId });
  const [profile, setCreator] = useState<CreatorProfile>();
  const [phase, setPhase] = useState<RolePhase>('loading');
  const newest = useRef(0);
  const cameFrom = useRef(source);

  const load = async (id: string) => {
    const run = ++newest.current;
    void triggerEvent(ROLE_DETAIL, { source: cameFrom.current });
    const { code, data } = await getRoleInfoApi({ roleId: id, with_similar_roles: true });
    if (run !== newest.current) return;
    if (code === -1) return setPhase('offline');
    if (code !== 0 || !data) {
      setRole((shown) => ({ ...shown, role_status: CREATOR_DELETED }));
      return setPhase('ready');
    }
    void triggerEvent(CHARACTER_DETAIL_VIEW, characterParams(data));
    const loaded = await loadCreator(data.creator_id);
    if (run !== newest.current) return;
    setRole(data);
    if (loaded) setCreator(loaded);
    setPhase('ready');
  };

  const open = useEffectEvent(load);
  useEffect(() => {
    // Nothing is written before the reply is there.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    void open(roleId);
  }, [roleId]);

  /** Goes on to another character on the same page. */
  const turnTo = (card: RoleCard) => {
    cameFrom.current = 'chat_detail_foru';
    setRole({ role_status: role.role_status, ...card });
    setPhase('loading');
    return load(card.id);
  };
  const reload = () => {
    setPhase('loading');
    return load(role.id);
  };
  // The follow button must never show one creator's state and act on another.
  const creator = profile?.id === role.creator_id ? profile : undefined;
  return { role, setRole, creator, setCreator, phase, turnTo, reload };
}

export type RolePage = ReturnType<typeof useRole>;
