import { useRef } from 'react';

import { sayRefused } from '@/core/toast';

import { sendFollow } from '../follow';
import type { FollowedCreator } from './creator-card';

/**
 * The follow button of a list's rows: it waits for the service, and takes no second tap meanwhile. `change` lays
 * fields over the row of that creator.
 */
export function useRowFollow(change: (creatorId: string, fields: Partial<FollowedCreator>) => void) {
  const running = useRef(new Set<string>());
  return async ({ creator_id, is_followed }: FollowedCreator) => {
    if (running.current.has(creator_id)) return;
    running.current.add(creator_id);
    change(creator_id, { isLoading: true });
    const { code } = await sendFollow(creator_id, !is_followed);
    running.current.delete(creator_id);
    change(creator_id, { isLoading: false, ...(code === 0 && { is_followed: !is_followed }) });
    if (code !== 0) sayRefused();
  };
}
