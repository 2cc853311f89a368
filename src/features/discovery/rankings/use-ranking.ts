/*
 * Keeps the chosen kind and tab of the popular rankings, fetches their rows and tells the list
 * which phase it is in. Each request goes through `load`, whether it comes from a tab, a reload or
 * the page coming into view. `KINDS` maps a kind to its request, first tab and events, and the two
 * fetchers bring both replies into the shape of `Ranking`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import type { CreatorRankEntry } from '@/core/api/creator-records';
import { getRoleRankingApi } from '@/core/api/role';
import type { RoleCard } from '@/core/api/role-records';
import { getUserRankingApi } from '@/core/api/user';
import {
  POPULAR_CHAR_CLICK,
  POPULAR_CHAR_TAB,
  POPULAR_CREATOR_CLICK,
  POPULAR_CREATOR_TAB,
  POPULAR_SWITCH_TAB,
} from '@/core/event-names';
import { useAppSelector } from '@/state/hooks';
import { HOME_PAGE } from '@/state/new-search';
import { useLoadOnDemand } from '@/ui/lists/use-load';
import type { ListPhase } from '@/ui/lists/use-paged-list';

/** A row says itself what it is, so no reply can be drawn as the other kind. The first `place` is 1. */
export type RankRow = { id: string; place: number } & ({ role: RoleCard } | { creator: CreatorRankEntry });

interface Ranking {
  rows: readonly RankRow[];
  /** Where the user stands among the creators. */
  self?: CreatorRankEntry;
}

/**
 * One shared object, so `rows` stays the same array from render to render while there is no data,
 * and effects that depend on it do not run again.
 */
const NONE: Ranking = { rows: [] };

/**
 * A code other than 0 gives undefined, which keeps a failure apart from an empty ranking with its
 * empty `rows`. The place comes from the order of the reply: index 0 becomes place 1.
 */
async function characterRanking(time: string): Promise<Ranking | undefined> {
  const { code, data } = await getRoleRankingApi({ time, userId: currentUserId() });
  if (code !== 0) return undefined;
  return { rows: (data?.items ?? []).map((role, index) => ({ id: role.id, place: index + 1, role })) };
}

async function creatorRanking(type: string): Promise<Ranking | undefined> {
  const { code, data } = await getUserRankingApi({ type });
  if (code !== 0) return undefined;
  const rows = (data?.items ?? []).map((creator, index) => ({ id: creator.id, place: index + 1, creator }));
  return { rows, self: data?.self };
}

/**
 * The tab value goes to the server as it is, as `time` for characters and as `type` for creators.
 */
const KINDS = {
  character: {
    get: characterRanking,
    firstTab: 'all',
    kindEvent: POPULAR_CHAR_CLICK,
    tabEvent: POPULAR_CHAR_TAB,
  },
  creator: {
    get: creatorRanking,
    firstTab: 'total_msg',
    kindEvent: POPULAR_CREATOR_CLICK,
    tabEvent: POPULAR_CREATOR_TAB,
  },
};

export type RankKind = keyof typeof KINDS;

interface Choice {
  kind: RankKind;
  tab: string;
}

/** Which ranking is chosen, and its rows. `onLoad` hears of every request before it goes out. */
export function useRanking(onLoad: () => void) {
  const [choice, setChoice] = useState<Choice>({ kind: 'character', tab: KINDS.character.firstTab });
  const ranking = useLoadOnDemand<Ranking>();
  const { rows, self } = ranking.data ?? NONE;

  // Entry and reload use the current choice. `chooseTab` has to pass its own, because `choice`
  // still holds the old value until the next render.
  const load = ({ kind, tab } = choice) => {
    onLoad();
    return ranking.run(() => KINDS[kind].get(tab));
  };
  useLoadOnEntry(choice.tab, load);

  // The old rows are cleared before the request, so they do not stand under the newly chosen tab
  // while it loads.
  const chooseTab = (tab: string, kind = choice.kind) => {
    void triggerEvent(KINDS[kind].tabEvent, { tabname: tab });
    setChoice({ kind, tab });
    ranking.clear();
    return load({ kind, tab });
  };
  // A change of kind always starts at that kind's first tab and sends three events: one for the
  // kind, one for the tab, and the last only once the load has ended.
  const chooseKind = async (kind: RankKind) => {
    const { kindEvent, firstTab } = KINDS[kind];
    void triggerEvent(kindEvent, { tabname: kind });
    await chooseTab(firstTab, kind);
    void triggerEvent(POPULAR_SWITCH_TAB, { tabname: firstTab });
  };

  const phase: ListPhase = PHASES[rows.length ? 'withRows' : 'withoutRows'][ranking.phase];
  return { ...choice, rows, self, phase, chooseKind, chooseTab, reload: async () => void (await load()) };
}

/**
 * With rows on screen a failed reload counts as idle and the rows stay; with none it becomes
 * 'firstFailed'. Likewise, loading is 'refreshing' or 'first'.
 */
const PHASES = {
  withoutRows: { idle: 'idle', loading: 'first', failed: 'firstFailed', loaded: 'idle' },
  withRows: { idle: 'idle', loading: 'refreshing', failed: 'idle', loaded: 'idle' },
} as const;

/** Loads when the page comes into view, unless it last came into view with this tab and language and got its rows. */
function useLoadOnEntry(tab: string, load: () => Promise<boolean>) {
  const isShown = useAppSelector((state) => state.newSearch.swiperIndex === HOME_PAGE.popular);
  const language = useAppSelector((state) => state.language.appLanguage);
  const loadedKey = useRef<string>(undefined);

  // As an effect event this reads the latest tab without making the effect run on a change of tab,
  // for which `chooseTab` loads already. The key is emptied before loading and set only after
  // success within the same visit. If the user leaves halfway, the next visit therefore loads
  // again.
  const enter = useEffectEvent(async (visit: { isOver: boolean }) => {
    const key = `${tab}|${language}`;
    if (key === loadedKey.current) return;
    loadedKey.current = undefined;
    if ((await load()) && !visit.isOver) loadedKey.current = key;
  });
  useEffect(() => {
    const visit = { isOver: false };
    if (isShown) void enter(visit);
    return () => {
      visit.isOver = true;
    };
  }, [isShown, language]);
}
