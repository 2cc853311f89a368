import { useRef, useState } from 'react';

import type { CreatorRow } from '@/core/api/creator-records';
import { getFollowedCreatorRoleListApi } from '@/core/api/role';
import { getFollowedCreatorListApi } from '@/core/api/user';
import { useAppSelector } from '@/state/hooks';
import { pageOfReply } from '@/ui/lists/page-of-reply';
import { usePagedList } from '@/ui/lists/use-paged-list';

import { cardId } from '../cards/water-fall';
import type { FollowedCreator } from '../creator/creator-card';
import { useRowFollow } from '../creator/use-row-follow';

const PAGE_SIZE = 20;

/** The followed creators, their characters in pages, and whom to follow next. A failed call changes none of them. */
export function useFollowing() {
  const userId = useAppSelector((state) => state.user.user?.id ?? '');
  const [followedCreators, setFollowedCreators] = useState<readonly CreatorRow[]>([]);
  const [suggestions, setSuggestions] = useState<readonly FollowedCreator[]>([]);
  const [isAtEnd, setAtEnd] = useState(false);
  const newest = useRef(0);

  const list = usePagedList({
    idOf: cardId,
    load: async (page) => {
      const run = ++newest.current;
      const paging = { userId, page, pageSize: PAGE_SIZE };
      if (page === 1) {
        const { code, data } = await getFollowedCreatorListApi(paging);
        if (code === 0 && run === newest.current) setFollowedCreators(data?.items ?? []);
      }
      const reply = await getFollowedCreatorRoleListApi(paging);
      const isShort = (reply.data?.items?.length ?? 0) < PAGE_SIZE;
      if (reply.code === 0 && run === newest.current) {
        setSuggestions(reply.data?.recommends ?? []);
        setAtEnd(isShort);
      }
      return pageOfReply(reply, isShort);
    },
  });

  const onUpdateFollow = useRowFollow((creatorId, fields) =>
    setSuggestions((rows) => rows.map((row) => (row.creator_id === creatorId ? { ...row, ...fields } : row))),
  );

  return { list, followedCreators, suggestions, isAtEnd, onUpdateFollow };
}
