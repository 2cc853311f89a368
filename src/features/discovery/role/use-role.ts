import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { triggerEvent } from '@/core/analytics';
import type { CreatorProfile } from '@/core/api/creator-records';
import { getRoleInfoApi } from '@/core/api/role';
import { getUserProfileInfoApi } from '@/core/api/user';
import { CHARACTER_DETAIL_VIEW, ROLE_DETAIL } from '@/core/event-names';
import { store } from '@/state/store';

import { characterParams } from '../cards/card-source';
import { CREATOR_DELETED, picturesOf, type RoleRecord } from './role-record';

export type RolePhase = 'loading' | 'ready' | 'offline';

async function loadCreator(creatorId = ''): Promise<CreatorProfile | undefined> {
  const userId = store.getState().user.user?.id ?? '';
  const { code, data } = await getUserProfileInfoApi({ userId, targetUserId: creatorId });
  return code === 0 && data ? data : undefined;
}

/**
 * The character of one page, and its creator. Nothing is taken over from the character that the app knew last: it
 * would stand here under the new one's id whenever a load fails.
 */
export function useRole(roleId: string, source: string | undefined) {
  const [role, setRole] = useState<RoleRecord>({ id: roleId });
  const [creator, setCreator] = useState<CreatorProfile>();
  const [phase, setPhase] = useState<RolePhase>('loading');
  const newest = useRef(0);

  const load = async (id: string, from = source) => {
    const run = ++newest.current;
    void triggerEvent(ROLE_DETAIL, { source: from });
    const { code, data } = await getRoleInfoApi({ roleId: id, with_similar_roles: true });
    if (run !== newest.current) return;
    if (code === -1) return setPhase('offline');
    if (code !== 0 || !data) {
      setRole((shown) => ({ ...shown, role_status: CREATOR_DELETED }));
      setCreator(undefined);
      return setPhase('ready');
    }
    void triggerEvent(CHARACTER_DETAIL_VIEW, characterParams(data));
    const profile = await loadCreator(data.creator_id);
    if (run !== newest.current) return;
    setRole({ ...data, role_avatar_full_list: picturesOf(data) });
    setCreator((shown) => profile ?? (shown?.id === data.creator_id ? shown : undefined));
    setPhase('ready');
  };

  const open = useEffectEvent(load);
  useEffect(() => {
    // Nothing is written before the reply is there.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    void open(roleId);
  }, [roleId]);

  /** Goes on to another character on the same page. */
  const turnTo = (next: RoleRecord) => {
    setRole(next);
    setPhase('loading');
    return load(next.id, 'chat_detail_foru');
  };
  const reload = () => {
    setPhase('loading');
    return load(role.id);
  };
  return { role, setRole, creator, setCreator, phase, turnTo, reload };
}

export type RolePage = ReturnType<typeof useRole>;
