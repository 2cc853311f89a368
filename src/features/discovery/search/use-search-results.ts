import { useEffect, useEffectEvent, useRef } from 'react';

import { triggerEvent } from '@/core/analytics';
import { searchRolesApi } from '@/core/api/role';
import { SEARCH_CHAR } from '@/core/event-names';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { pageOfReply } from '@/ui/lists/page-of-reply';
import { usePagedList } from '@/ui/lists/use-paged-list';

import { cardId } from '../cards/water-fall';

const PAGE_SIZE = 20;

interface Question {
  searchContent: string;
  sort: string;
  tags: string[];
}

/**
 * Searches at once, and again when a filter changes. A first page asks what stands on the screen now; further
 * pages go on with the question that the shown cards answer, whatever was typed since.
 */
export function useSearchResults(now: Question) {
  const userId = useAppSelector(selectUserId);
  const asked = useRef(now);
  const answered = useRef(now);

  const list = usePagedList({
    idOf: cardId,
    load: async (page) => {
      if (page === 1) asked.current = { ...now };
      const question = page === 1 ? asked.current : answered.current;
      void triggerEvent(SEARCH_CHAR, { searchcontent: question.searchContent });
      const reply = await searchRolesApi({
        ...question,
        page,
        pageSize: PAGE_SIZE,
        type: '',
        source: 'search',
        language: 'all',
        userId,
      });
      if (reply.code === 0 && question === asked.current) answered.current = question;
      return pageOfReply(reply, page * PAGE_SIZE >= (reply.data?.total ?? 0));
    },
  });

  const { sort, tags } = now;
  const reload = useEffectEvent(list.reload);
  useEffect(() => {
    if (sort !== asked.current.sort || tags !== asked.current.tags) void reload();
  }, [sort, tags]);

  return list;
}
