/*
 * Gathers the data of the following tab: followed creators, pages of their characters, and
 * suggestions for the end of the list. The load of a page drives it all: page 1 first reads the
 * creators, and each character reply also yields the footer. The hook returns empty lists until
 * something has arrived, so its caller need not check for undefined.
 */
import type { CreatorRow } from '@/core/api/creator-records';
import { getFollowedCreatorRoleListApi } from '@/core/api/role';
import { getFollowedCreatorListApi } from '@/core/api/user';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { pageOfReply } from '@/ui/lists/page-of-reply';
import { useLoadOnDemand } from '@/ui/lists/use-load';
import { usePagedList } from '@/ui/lists/use-paged-list';

import { cardId } from '../cards/water-fall';
import type { FollowedCreator } from '../creator/creator-card';
import { useRowFollow } from '../creator/use-row-follow';

/**
 * The size asked for and the size that isShort compares with have to be the same, or the end of
 * the list would be misjudged.
 */
const PAGE_SIZE = 20;

/** What stands below the characters. It comes with each page of them. */
interface Footer {
  suggestions: readonly FollowedCreator[];
  isAtEnd: boolean;
}

type PageReply = Awaited<ReturnType<typeof getFollowedCreatorRoleListApi>>;

/**
 * A reply with 20 items is taken to have more behind it, one with 19 ends the list. Missing data
 * counts as 0 items and so as short.
 */
const isShort = ({ data }: PageReply) => (data?.items?.length ?? 0) < PAGE_SIZE;

/**
 * Undefined stands for a failed call, which keeps its missing items from being read as the end of
 * the list.
 */
const footerOf = (reply: PageReply): Footer | undefined =>
  reply.code === 0 ? { suggestions: reply.data?.recommends ?? [], isAtEnd: isShort(reply) } : undefined;

async function loadCreators(userId: string) {
  const { code, data } = await getFollowedCreatorListApi({ userId, page: 1, pageSize: PAGE_SIZE });
  return code === 0 ? (data?.items ?? []) : undefined;
}

/** The followed creators, their characters in pages, and whom to follow next. A failed call changes none of them. */
export function useFollowing() {
  const userId = useAppSelector(selectUserId);
  const creators = useLoadOnDemand<readonly CreatorRow[]>();
  const footer = useLoadOnDemand<Footer>();

  const readPage = async (page: number) => {
    // The creators are read before the characters, and only with page 1. They are a single page,
    // so at most 20 of them are asked for.
    if (page === 1) await creators.run(() => loadCreators(userId));
    return getFollowedCreatorRoleListApi({ userId, page, pageSize: PAGE_SIZE });
  };
  const list = usePagedList({
    idOf: cardId,
    load: async (page) => {
      // The one request is kept as a promise and awaited twice, for the footer and for the list,
      // so the service is asked once.
      const call = readPage(page);
      await footer.run(() => call.then(footerOf));
      const reply = await call;
      return pageOfReply(reply, isShort(reply));
    },
  });

  // Merges the changed fields into the row with that creator's id and leaves the other rows and
  // isAtEnd as they are.
  const onUpdateFollow = useRowFollow((creatorId, fields) =>
    footer.change((now) => ({
      ...now,
      suggestions: now.suggestions.map((row) => (row.creator_id === creatorId ? { ...row, ...fields } : row)),
    })),
  );

  const { suggestions = [], isAtEnd = false } = footer.data ?? {};
  return { list, followedCreators: creators.data ?? [], suggestions, isAtEnd, onUpdateFollow };
}
