import { useEffect, useEffectEvent, useState } from 'react';

import type { RoleCard } from '@/core/api/role-records';
import { getUserProfileRoleCardListApi } from '@/core/api/user';
import { appEvents } from '@/core/app-events';
import { cardId } from '@/features/discovery/cards/water-fall';
import { useAppSelector } from '@/state/hooks';
import type { ProfileTabType } from '@/state/profile';
import { selectUserId } from '@/state/user';
import { pageOfReply } from '@/ui/lists/page-of-reply';
import { usePagedList, type PagedRows } from '@/ui/lists/use-paged-list';

const PAGE_SIZE = 20;

export interface RolesListProps {
  isShown: boolean;
  /** Runs after each reload that the user asked for. */
  onRefresh: () => void;
}

/**
 * The cards of one grid; undefined until it is shown for the first time. It loads from the start, but a hidden
 * grid is handed nothing new: it would report the cards as seen and ask for further pages.
 */
export function useRolesList(
  type: ProfileTabType,
  { isShown, onRefresh }: RolesListProps,
): PagedRows<RoleCard> | undefined {
  const userId = useAppSelector(selectUserId);
  const list = usePagedList({
    of: userId,
    idOf: cardId,
    async load(page) {
      if (!userId) return { items: [], ended: true };
      const body = { userId, targetUserId: userId, page, pageSize: PAGE_SIZE, type };
      return pageOfReply(await getUserProfileRoleCardListApi(body));
    },
  });
  const refresh = useEffectEvent(() => void list.reload());
  useEffect(() => appEvents.on('refresh-drafts', () => refresh()), []);

  const { items, phase } = list;
  const [drawn, setDrawn] = useState<Pick<typeof list, 'items' | 'phase'>>();
  if (isShown && (drawn?.items !== items || drawn.phase !== phase)) setDrawn({ items, phase });

  return drawn && { ...list, ...drawn, reload: () => list.reload().then(onRefresh) };
}
