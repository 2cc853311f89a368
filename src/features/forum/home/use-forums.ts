/*
 * Loads the user's forums page by page and decides what a refused reply means for the screen. It
 * also listens to app events: a changed topic is written into the loaded row, while a new forum
 * causes a reload, put off until the screen has focus.
 */
import { useNavigation } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent, useRef } from 'react';

import { getForumListApi } from '@/core/api/forum';
import type { Forum } from '@/core/api/forum-records';
import { appEvents } from '@/core/app-events';
import { CODES } from '@/core/codes';
import { openPage } from '@/core/navigation';
import { sayFailed } from '@/core/toast';
import { usePagedList } from '@/ui/lists/use-paged-list';

import { forumPage, pageRequest } from '../paging';

/** The user's forums, kept in step with what the editor does. */
export function useForums() {
  const navigation = useNavigation();
  // A ref, so that load sees whether rows are on screen when the reply arrives, not when the
  // request began.
  const hasRows = useRef(false);

  const load = async (page: number) => {
    const reply = await getForumListApi(pageRequest(page));
    appEvents.emit('forum-content-loaded');
    if (reply.code === 0 || !navigation.isFocused()) return forumPage(page, reply);
    // With rows on screen a failure is only a toast, and undefined is returned in place of a page.
    if (hasRows.current) return void sayFailed();
    if (page > 1 || reply.code === CODES.no_reply || reply.code === CODES.no_login) return undefined;
    // The backend may answer "no forums yet" with a refusal.
    openPage('/forum-options');
    return { items: [], ended: true };
  };
  const list = usePagedList<Forum>({ load, idOf: (forum) => forum.forum_id });
  useEffect(() => {
    hasRows.current = list.items.length > 0;
  }, [list.items]);

  const reload = useEffectEvent(() => void list.reload());
  // Effect events read the latest list without being dependencies. The subscriptions below
  // therefore outlive renders, and isStale is not reset by them.
  const rename = useEffectEvent((forumId: string, topic: string) => list.change(forumId, { topic }));
  useEffect(() => {
    let isStale = false;
    const reloadIfDue = () => {
      if (!isStale || !navigation.isFocused()) return;
      // Cleared before reloading, so two forums created while the screen is out of focus cost one
      // reload on return, and later focuses cost none.
      isStale = false;
      reload();
    };
    const stops = [
      appEvents.on('forum-lists-refresh', ({ forumId, topic }) => rename(forumId, topic)),
      appEvents.on('forum-created', () => {
        isStale = true;
        reloadIfDue();
      }),
      navigation.addListener('focus', reloadIfDue),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);

  return list;
}
