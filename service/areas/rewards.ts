/*
 * Lists and pays out the hearts a user can earn: tasks, check-ins, videos, gift codes and top-up
 * rewards. A claim first works out from the records whether something is due, then books it
 * through `give` under a key that names the reward. That key is also the memory of what was
 * claimed: gift codes and rebates look it up with `isBooked`, and the check-in goes by whether the
 * booking succeeded. Changing the form of a key would therefore make claimed rewards look open
 * again.
 */
import { sendAdErrorApi } from '../../src/core/api/ads';
import type { RebateLevel, TaskItem } from '../../src/core/api/hearts-records';
import {
  checkAdCallback,
  checkContinuousLoginApi,
  checkUserTaskApiV3,
  comfirmGiftCodeApi,
  comfirmRebateApi,
  getContinuousLoginStatusApi,
  getRebateApi,
  getUserTasksDetailApiV2,
} from '../../src/core/api/user';
import type { Area } from '../area';
import { answer, type UserCall } from '../http/answer';
import { text } from '../http/input';
import { refuse } from '../http/refusal';
import { PACKS } from '../records/goods';
import { boughtBy } from '../records/sales';
import {
  AD,
  adsToday,
  checkInKey,
  checkInRun,
  finishTask,
  taskKey,
  TASKS,
  taskStatus,
  type Task,
} from '../records/tasks';
import { dayNumber } from '../rules/days';
import { balance, credit, hearts, isBooked } from '../rules/ledger';
import { userNamed } from '../testing/test-door';

/** The app's setting of the same name. Anybody can read it out of the app, hence the daily limit. */
const AD_CLAIM_KEY = process.env.AD_CLAIM_KEY || 'local-ad-claim-1';

/** `most`: how many people may use it. */
const GIFT_CODES = [
  { code: 'WELCOME', hearts: 100, most: Infinity },
  { code: 'FIRSTONE', hearts: 300, most: 1 },
  { code: 'SUMMER', hearts: 100, most: Infinity, isOver: true },
];

/** Hearts to buy, and the bonus for it. */
const LEVELS = [
  [800, 80],
  [1800, 180],
  [3400, 350],
  [8400, 900],
  [16000, 1800],
  [26800, 3200],
] as const;

/**
 * The keys are the task statuses, so a new status needs a label here as well.
 */
const BUTTONS = { go: 'Go', check: 'Claim', done: 'Done' };

const total = ({ state, user }: UserCall) => balance(state, user.id);
/**
 * Hands on the result of `credit`, which is falsy when nothing was booked. The check-in depends on
 * that.
 */
const give = ({ state, user, now }: UserCall, key: string, amount: number, reason: string) =>
  credit(state, user.id, { key, amount, reason, at: now });

/**
 * An unknown id ends the call with a 404, so callers can use the result without checking it.
 */
const taskNamed = (id: unknown) => TASKS.find((task) => task.id === id) ?? refuse(404, 'No such task.');

function taskItem(call: UserCall, task: Task): TaskItem {
  // `isDaily` and `progress` are taken out because the rest is sent to the app as it stands, and
  // `progress` is a function.
  const { isDaily: _, progress, ...shown } = task;
  const status = taskStatus(call, task);
  // A task without `progress` counts as a single step: 0/1 while it is open and 1/1 afterwards.
  const [done, needed] = progress?.(call) ?? [0, 1];
  // Past 'go' the full number is shown whatever `progress` says. With 2 of 3 steps done an open
  // task reads 2/3, a finished one 3/3.
  const detail = `${status === 'go' ? done : needed}/${needed}`;
  return { ...shown, detail, button_status: status, btn_text: BUTTONS[status] };
}

/** Tasks that are not claimed with their button: their hearts come by a call of their own. */
function ongoingItems(call: UserCall): TaskItem[] {
  // `position` counts from 0, so the seventh day is 6; the text adds 1.
  const { position, isClaimed } = checkInRun(call);
  const watched = adsToday(call);
  // Spread first in the entries below, so that they can override it, as the 500 hearts for a
  // recommendation do.
  const withFriends = { category: 'with friends', detail: '', num: 100, button_status: 'go' };
  return [
    {
      id: 'daily_login',
      category: 'every day',
      title: 'Daily check-in',
      detail: `Day ${position + 1} of 7`,
      subtitle: 'Come back seven days in a row: the last one brings *twice as much*.',
      num: 50,
      btn_text: '',
      button_status: isClaimed ? 'done' : 'check',
    },
    {
      id: 'watch_ads',
      category: 'every day',
      title: 'Watch a short video',
      detail: `${watched}/${AD.perDay}`,
      subtitle: `Up to *${AD.perDay} times* a day.`,
      num: AD.hearts,
      btn_text: watched < AD.perDay ? 'Watch' : BUTTONS.done,
      button_status: watched < AD.perDay ? 'go' : 'done',
    },
    {
      ...withFriends,
      id: 'invite_new',
      title: 'Invite a friend',
      subtitle: `You both get hearts when a friend enters your code *${call.user.invite_code}*.`,
      btn_text: 'Invite',
    },
    {
      ...withFriends,
      id: 'giftcode',
      title: 'Redeem a gift code',
      subtitle: 'New here? Try *WELCOME*.',
      btn_text: 'Enter',
      links: [`${call.origin}/en/community`, `${call.origin}/en/news`],
    },
    {
      ...withFriends,
      id: 'share_post',
      title: 'Share a post',
      subtitle: 'Tell others about us: *up to 800 hearts* a post.',
      btn_text: BUTTONS.go,
    },
    {
      ...withFriends,
      id: 'recommend_character',
      title: 'Get recommended',
      subtitle: 'Show our editors *your best character*.',
      num: 500,
      btn_text: BUTTONS.go,
    },
  ];
}

function checkInProgress(call: UserCall) {
  const { position, isClaimed } = checkInRun(call);
  const today = isClaimed ? 'done' : 'check';
  // With `position` 2 and no check-in today, days 0 and 1 are 'done', day 2 is 'check' and the
  // other four are 'normal'. After the check-in day 2 turns 'done' as well.
  const statusOf = (day: number) => (day < position ? 'done' : day === position ? today : 'normal');
  return { loginStatus: Array.from({ length: 7 }, (_, day) => statusOf(day)), total: total(call) };
}

/** Only the hearts of packs count: no bonus, no pass, no plan. */
function rebates(call: UserCall) {
  // Ids that belong to no pack add 0, which is how passes and plans drop out of the sum.
  const total_purchase = boughtBy(call).reduce(
    (sum, id) => sum + (PACKS.find((pack) => pack.id === id)?.hearts ?? 0),
    0,
  );
  // A total of 2000 opens L1 (800) and L2 (1800), while L3 (3400) stays 'unclaimable'. A booked
  // reward shows as 'claimed' before the total is considered. The level's name comes from its
  // place in `LEVELS` and is part of the ledger key, so inserting or reordering levels would move
  // past claims to other rewards.
  const rebate_list = LEVELS.map(([message, rebate], index): RebateLevel => {
    const level = `L${index + 1}`;
    const open = total_purchase >= message ? 'unclaimed' : 'unclaimable';
    const status = isBooked(call.state, call.user.id, `rebate:${level}`) ? 'claimed' : open;
    return { level, message, rebate, status };
  });
  return { rebate_list, total_purchase };
}

function redeem(call: UserCall, typed: string) {
  // Input is compared in capitals, so a code in `GIFT_CODES` must be written in capitals to be
  // found.
  const gift = GIFT_CODES.find(({ code }) => code === typed.trim().toUpperCase());
  if (!gift) return 'invalid';
  const key = `gift:${gift.code}`;
  // The ledger itself tells who used a code; there is no separate counter to keep in step.
  const takers = [...hearts(call.state).keys()].filter((userId) => isBooked(call.state, userId, key));
  // The order decides the answer: someone who used a code hears 'used' even if it has since ended
  // or run out. After one person has taken FIRSTONE, that person gets 'used' and the next one
  // 'limit'.
  if (takers.includes(call.user.id)) return 'used';
  if (gift.isOver) return 'expired';
  if (takers.length >= gift.most) return 'limit';
  give(call, key, gift.hearts, 'Gift code');
  return 'success';
}

export const rewards: Area = {
  answers: [
    answer(getUserTasksDetailApiV2, (_body, call) => ({
      details: [...ongoingItems(call), ...TASKS.map((task) => taskItem(call, task))],
    })),

    answer(checkUserTaskApiV3, ({ taskType }, call) => {
      // The check-in has credited this one.
      if (taskType === 'daily_login') return { total: total(call) };
      const task = taskNamed(taskType);
      // Turns away unfinished tasks, not claimed ones. Those go on to `give` with the same
      // `taskKey`, and it is the repeated key that has to prevent a second payment.
      if (taskStatus(call, task) === 'go') refuse(400, 'This task is not finished.');
      give(call, taskKey(call, task), task.num, `Task: ${task.title}`);
      return { total: total(call) };
    }),

    answer(getContinuousLoginStatusApi, (_body, call) => checkInProgress(call)),

    // The amount follows the service's own count of days, whatever the caller takes it for.
    answer(checkContinuousLoginApi, (_body, call) => {
      // Position 6 is the seventh day in a row and brings the double amount.
      const amount = checkInRun(call).position === 6 ? 100 : 50;
      // Booking is also the test for a second check-in: the key holds the day, so a second attempt
      // books nothing and is refused.
      if (!give(call, checkInKey(dayNumber(call)), amount, 'Daily check-in'))
        refuse(400, 'You have checked in today.');
      return checkInProgress(call);
    }),

    answer(checkAdCallback, ({ key }, call) => {
      if (key !== AD_CLAIM_KEY) refuse(403, 'This reward cannot be confirmed.');
      const watched = adsToday(call);
      if (watched >= AD.perDay) refuse(400, 'That was enough for today. Come back tomorrow!');
      // The number of videos watched so far completes the key, so the third one of a day ends in
      // 2. Without it, a day's videos would share one key.
      give(call, `ad:${dayNumber(call)}:${watched}`, AD.hearts, 'Watched a video');
      return { claimNum: AD.hearts, msg: `You received ${AD.hearts} hearts.` };
    }),

    // Tests find it among the calls.
    answer(sendAdErrorApi, () => null),

    answer(comfirmGiftCodeApi, ({ giftCode }, call) => ({
      status: redeem(call, text(giftCode, 40)),
      total: total(call),
    })),

    answer(getRebateApi, (_body, call) => rebates(call)),

    answer(comfirmRebateApi, ({ level }, call) => {
      // The list is worked out afresh, so an unknown level, one not reached and one already
      // claimed all end in the same refusal.
      const due = rebates(call).rebate_list.find((one) => one.level === level && one.status === 'unclaimed');
      if (!due) refuse(400, 'There is nothing to claim.');
      give(call, `rebate:${due.level}`, due.rebate, `Top-up reward ${due.level}`);
      return { total: total(call) };
    }),
  ],
  seeds: {
    /** Makes the task `id` ready to be claimed; a daily one on the day of `timeZone`. */
    task(body, service, call) {
      const timeZone = text(body.timeZone) || call.timeZone;
      finishTask({ ...call, timeZone, user: userNamed(body, service) }, taskNamed(body.id));
    },
  },
};
