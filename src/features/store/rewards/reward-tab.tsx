/*
 * Loads the tasks and shows them by section, with the top-up event above them for users of group
 * B. Tasks and levels are loaded separately, each into its own state, once there is a user id. A
 * notice, a pull, a finished advertisement or a return to the app with outdated progress loads the
 * tasks again. Cards receive reloadTasks and watchAd as their host, so a claim made in a card ends
 * in a new list here.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { Rebates, TaskItem } from '@/core/api/hearts-records';
import { appEvents } from '@/core/app-events';
import { REWARD_SHOW_REDDOT } from '@/core/storage-keys';
import { useSocket } from '@/features/shell/socket-provider';
import { onAppState } from '@/platform/app-state';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';

import { markSeen, refreshDots } from '../claims';
import { sectionsOf } from '../sections';
import { afterLoad, TabBody, TabSection, type Loaded } from '../tab-body';
import { areCurrent, refreshProgress } from './check-in-progress';
import { loadTasks } from './task-actions';
import { TaskCard } from './task-card';
import { TopUpEvent } from './top-up-event';
import { loadRebates } from './top-up-levels';
import { useRewardedAd } from './use-rewarded-ad';

/** The Reward tab: hearts that are earned. */
export function CompTask() {
  const userId = useAppSelector(selectUserId);
  const seesEvent = useAppSelector(({ user }) => user.user?.newyear_group === 'B');
  const [tasks, setTasks] = useState<Loaded<TaskItem>>('loading');
  const [rebates, setRebates] = useState<Rebates>();

  // Gives its promise back, because a claim and onNotice wait for the new list before they refresh
  // the dots.
  const reloadTasks = () => loadTasks().then((loaded) => setTasks(afterLoad(loaded)));
  // A failed load gives undefined, and the levels already shown are kept.
  const reloadRebates = () => void loadRebates().then((loaded) => loaded && setRebates(loaded));
  const reload = () => {
    void reloadTasks();
    void refreshProgress();
  };
  // Asks for the levels only while there are none; after a claim of a level, TopUpEvent calls
  // reloadRebates itself.
  const refresh = () => {
    reload();
    if (!rebates) reloadRebates();
    void refreshDots();
  };
  const watchAd = useRewardedAd(reload);

  // As an effect event it uses the values of the latest render without being a dependency, so the
  // effect below runs for a new user id and not after each render.
  const load = useEffectEvent(() => {
    markSeen(REWARD_SHOW_REDDOT);
    void reloadTasks();
    reloadRebates();
  });
  useEffect(() => {
    if (userId) load();
  }, [userId]);

  // A phone that was put down on this tab is picked up again the next morning.
  const wake = useEffectEvent(() => areCurrent() || refresh());
  useEffect(() => onAppState((isActive) => isActive && wake()), []);

  // Some tasks are finished by a review, of which a notice tells.
  const { socket } = useSocket();
  const onNotice = useEffectEvent(() => void reloadTasks().then(refreshDots));
  useEffect(() => {
    // One function for both sources. socket.off needs the same reference that socket.on was given,
    // and when the socket changes the cleanup takes it off the old one first.
    const listener = () => onNotice();
    const stop = appEvents.on('news-missed', listener);
    socket?.on('newNotification', listener);
    return () => {
      stop();
      socket?.off('newNotification', listener);
    };
  }, [socket]);

  return (
    <TabBody rows={tasks} onPull={refresh}>
      {(all) => (
        <>
          {seesEvent && all.length > 0 && <TopUpEvent data={rebates} onRefresh={reloadRebates} />}
          {sectionsOf(all).map(({ title, lists }) => (
            <TabSection key={title} title={title}>
              {lists.map((task) => (
                <TaskCard key={task.id} task={task} host={{ reloadTasks, watchAd }} onRefresh={refresh} />
              ))}
            </TabSection>
          ))}
        </>
      )}
    </TabBody>
  );
}
