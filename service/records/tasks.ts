/*
 * Works out what a user can earn hearts with: tasks, ads and the daily check-in. Nothing is paid
 * here; whether something was claimed is read from the ledger by key, and daily keys carry the day
 * number, so they lapse by themselves. A task counts as finished either through its own progress
 * function or through a mark set with `finishTask`.
 */
import type { TaskItem } from '../../src/core/api/hearts-records';
import type { UserCall } from '../http/answer';
import { dayNumber } from '../rules/days';
import { isBooked, rowsOf } from '../rules/ledger';
import { table } from '../state';
import { conversations } from './conversations';
import { roles } from './roles';

export const AD = { hearts: 20, perDay: 5 };
const MESSAGES_PER_DAY = 5;

/** A task whose hearts are claimed once it is finished; a daily one each day anew. */
export interface Task extends Pick<TaskItem, 'id' | 'category' | 'title' | 'subtitle' | 'num'> {
  isDaily?: boolean;
  /** How far somebody is, where the service can count it. */
  progress?: (call: UserCall) => [done: number, needed: number];
}

/**
 * Takes at most the last five user messages of each conversation, which is enough to reach the
 * goal. Several conversations add up, so the result can exceed five: two busy ones give ten.
 */
function messagesToday(call: UserCall) {
  const today = dayNumber(call);
  return [...conversations(call.state).values()]
    .filter(({ userId, last_at }) => userId === call.user.id && dayNumber(call, last_at) === today)
    .flatMap(({ messages }) => messages.filter(({ role }) => role === 'user').slice(-MESSAGES_PER_DAY))
    .filter(({ at }) => dayNumber(call, at) === today).length;
}

export const TASKS: Task[] = [
  {
    id: 'daily_chat',
    category: 'every day',
    title: 'Keep the talk going',
    subtitle: `Send *${MESSAGES_PER_DAY} messages* to any character.`,
    num: 30,
    isDaily: true,
    progress: (call) => [messagesToday(call), MESSAGES_PER_DAY],
  },
  {
    id: 'create_post',
    category: 'every day',
    title: 'Share a moment',
    subtitle: 'Write *one post* and see who answers.',
    num: 20,
    isDaily: true,
  },
  {
    id: 'create_role',
    category: 'achievements',
    title: 'Bring somebody to life',
    subtitle: 'Create your *first character*.',
    num: 100,
    // Counts every stored row of the creator, also characters whose status is "deleted".
    progress: ({ state, user }) => [
      [...roles(state).values()].filter(({ creator_id }) => creator_id === user.id).length,
      1,
    ],
  },
  {
    id: 'user_survey',
    category: 'achievements',
    title: 'Tell us what you think',
    subtitle: 'A few questions, about *two minutes*.',
    num: 50,
  },
  {
    id: 'discord',
    category: 'with friends',
    title: 'Join us on Discord',
    subtitle: 'Meet other storytellers and *hear news first*.',
    num: 50,
  },
  {
    id: 'x',
    category: 'with friends',
    title: 'Follow us on X',
    subtitle: 'New characters and *gift codes* every week.',
    num: 50,
  },
];

/** Tasks that something else has declared finished, under "user>key". */
const finished = table<{ userId: string }>('finished-tasks');

type Caller = Pick<UserCall, 'state' | 'user' | 'now' | 'timeZone'>;

/**
 * On day 20000 the daily chat has the key "task:daily_chat:20000" and a new one the day after. A
 * task that is not daily keeps one key, so it can be booked once for good.
 */
export const taskKey = (call: Caller, { id, isDaily }: Task) =>
  isDaily ? `task:${id}:${dayNumber(call)}` : `task:${id}`;

/**
 * Repeating it changes nothing, as the same key is set again. For a daily task the mark holds for
 * the current day only.
 */
export const finishTask = (call: Caller, task: Task) =>
  finished(call.state).set(`${call.user.id}>${taskKey(call, task)}`, { userId: call.user.id });

/**
 * "done" means claimed, "check" finished but unclaimed, "go" still open. The ledger is asked
 * first, so a claimed task stays "done" whatever its progress says later.
 */
export function taskStatus(call: UserCall, task: Task) {
  const key = taskKey(call, task);
  if (isBooked(call.state, call.user.id, key)) return 'done';
  // Without a progress function 0 of 1 never suffices, which leaves the mark from `finishTask` to
  // decide.
  const [done, needed] = task.progress?.(call) ?? [0, 1];
  return done >= needed || finished(call.state).has(`${call.user.id}>${key}`) ? 'check' : 'go';
}

export function adsToday(call: UserCall) {
  // The closing colon keeps day 12 from also matching the keys of day 123.
  const start = `ad:${dayNumber(call)}:`;
  return rowsOf(call.state, call.user.id).filter(({ key }) => key.startsWith(start)).length;
}

export const checkInKey = (day: number) => `checkin:${day}`;

/** Where today stands in the run of seven days, which begins anew after the seventh and after a missed one. */
export function checkInRun(call: UserCall) {
  const today = dayNumber(call);
  const cameOn = (day: number) => isBooked(call.state, call.user.id, checkInKey(day));
  let before = 0;
  // Counts back from yesterday, so claiming today does not move the position. Three days in a row
  // up to yesterday give 3, seven give 0 again, and a missed yesterday gives 0 at once.
  while (cameOn(today - before - 1)) before++;
  return { position: before % 7, isClaimed: cameOn(today) };
}
