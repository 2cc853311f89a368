/*
 * Loads the reward tasks, reports taps on them and carries out what a tap asks for. runTask
 * chooses by button_status: 'check' claims the hearts, 'go' and 'done' lead to the place where the
 * task is done, and another status does nothing. A claim that got a reply reloads the list through
 * the host and then refreshes the dots, in that order.
 */
import { currentUserId, setHearts } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import type { TaskItem } from '@/core/api/hearts-records';
import { checkUserTaskApiV3, getUserTasksDetailApiV2 } from '@/core/api/user';
import { BUTTON_STATUS, CODES } from '@/core/codes';
import * as EVENTS from '@/core/event-names';
import { openPage, returnToTabs } from '@/core/navigation';
import { localize } from '@/i18n/translator';
import { shareText } from '@/platform/share';
import { timeZone } from '@/platform/time-zone';

import { refreshDots, sayClaimLost, sayClaimError } from '../claims';
import { ERROR_MESSAGES, REWARD_TASK_IDS as TASK } from '../constants';

/** What only the tab can do for a task. */
export interface TaskHost {
  reloadTasks: () => Promise<void>;
  watchAd: () => void;
}

/** Nothing when the list did not come. */
export async function loadTasks(): Promise<TaskItem[] | undefined> {
  const { code, data } = await getUserTasksDetailApiV2({ userId: currentUserId(), userTimeZone: timeZone() });
  // Only a missing reply is reported here; other failures give undefined without a message. Code 0
  // without details is an empty list, which callers can tell apart from a failed load.
  if (code === CODES.no_reply) sayClaimError(ERROR_MESSAGES.FETCH_TASKS);
  return code === 0 ? (data?.details ?? []) : undefined;
}

/**
 * Events sent in addition to TASK_CLICK, which reportTap sends for each task. An id that is not
 * listed sends TASK_CLICK alone.
 */
const OWN_EVENTS: Partial<Record<string, string>> = {
  [TASK.GIFTCODE]: EVENTS.GIFTCODE_CLICK,
  [TASK.INVITE_NEW]: EVENTS.REWARD_INVITE,
  [TASK.WATCH_ADS]: EVENTS.REWARD_AD,
  share_post: EVENTS.REWARD_SHARING,
  recommend_character: EVENTS.REWARD_RECOMMEND,
};

export function reportTap({ id }: TaskItem) {
  const own = OWN_EVENTS[id];
  if (own) void triggerEvent(own);
  void triggerEvent(EVENTS.TASK_CLICK, { taskname: id });
}

export const onShare = (MYCODE: string) =>
  shareText(localize('task.shareInvitationLang', { MYCODE })).catch(() =>
    sayClaimError(ERROR_MESSAGES.PERFORM_TASK),
  );

/** Every tap may ask: the service credits a task once. */
async function claim(taskType: string, { reloadTasks }: TaskHost) {
  const userId = currentUserId();
  const { code, data } = await checkUserTaskApiV3({ userId, taskType, userTimeZone: timeZone() });
  // Without a reply the claim ends here. A refusal goes on to the reload below, so that the card
  // takes over the status the service now gives.
  if (code === CODES.no_reply) return sayClaimLost(userId);
  if (code === 0) setHearts(userId, data?.total);
  await reloadTasks();
  await refreshDots();
}

/** Leads to where the task is done. */
function perform({ id, button_status }: TaskItem, { watchAd }: TaskHost) {
  // The survey and the advertisement start only at 'go'. The other tasks that have a destination
  // can still be opened when they are done.
  const isOpen = button_status === BUTTON_STATUS.go;
  switch (id) {
    case TASK.CREATE_ROLE:
      return openPage('/ugc');
    case TASK.USER_SURVEY:
      return isOpen && openPage('/form');
    case TASK.DAILY_CHAT:
      return returnToTabs();
    case TASK.CREATE_POST:
      return returnToTabs('/community');
    case TASK.DAILY_LOGIN:
      // There is nowhere to go: the check-in stands in the task's own card.
      return;
    case TASK.WATCH_ADS:
      return isOpen && watchAd();
    default:
      return openPage('/custom-activity', { id });
  }
}

export async function runTask(task: TaskItem, host: TaskHost) {
  const status = task.button_status;
  try {
    // The status was read once above, so a claim is never followed by perform in the same tap,
    // even though the list has been reloaded meanwhile.
    if (status === BUTTON_STATUS.check) await claim(task.id, host);
    if (status === BUTTON_STATUS.go || status === BUTTON_STATUS.done) perform(task, host);
  } catch {
    sayClaimError(ERROR_MESSAGES.PERFORM_TASK);
  }
}
