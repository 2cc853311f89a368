import {
  getNotificationApiV2,
  getTokenApi,
  updateRedDotApi,
  updateRewardStatus,
  type NotificationRecord,
} from '../../src/core/api/notification';
import type { Area } from '../area';
import { answer, type UserCall } from '../http/answer';
import { pageOf, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { notices, notify, type Notice } from '../records/notices';
import { roles } from '../records/roles';
import { users } from '../records/users';
import { sessionIdOf } from '../sign-in/sessions';
import { credit } from '../rules/ledger';
import { shownTime } from '../rules/list-format';
import { addSampleNotices } from '../sample/notices';
import { userNamed } from '../testing/test-door';

/** Newest first. */
const noticesOf = ({ state, user }: UserCall) =>
  [...notices(state).values()]
    .filter(({ userId }) => userId === user.id)
    .reverse()
    .sort((a, b) => b.at - a.at);

function noticeRecord({ userId: _, is_read: __, at, ...notice }: Notice, call: UserCall): NotificationRecord {
  const role = roles(call.state).get(notice.to_role_id ?? '');
  return {
    ...notice,
    time_string: shownTime(at, call),
    need_link: notice.link ? 'yes' : 'no',
    to_role_name: role?.role_name,
    to_role_avatar_full: call.picture(role?.pictures[0]),
    from_user_avatar_full: call.picture(users(call.state).get(notice.from_user_id ?? '')?.user_avatar),
  };
}

export const notifications: Area = {
  answers: [
    // A device tells one user at a time: the last who registered it.
    answer(getTokenApi, ({ token }, { state, user, headers }) => {
      const device = text(token, 500);
      for (const other of users(state).values()) if (other.push_token === device) other.push_token = '';
      user.push_token = device;
      user.push_session = sessionIdOf(state, text(headers['authorization-token']));
      return null;
    }),

    answer(updateRedDotApi, (_body, call) => ({ data: noticesOf(call).some((notice) => !notice.is_read) })),

    answer(getNotificationApiV2, (body, call) => {
      const all = noticesOf(call);
      // The app clears its dot when the list opens, and has no call of its own to say so.
      if (whole(body.page, 1) === 1) for (const notice of all) notice.is_read = true;
      const rows = body.type === 'All' ? all : all.filter(({ type }) => type === body.type);
      return { data: pageOf(rows, body).map((notice) => noticeRecord(notice, call)), total: rows.length };
    }),

    // The amount is the stored one. A second claim succeeds without a credit, so a lost reply can be repeated.
    answer(updateRewardStatus, ({ submissionId }, call) => {
      const notice = noticesOf(call).find(({ task_detail }) => task_detail?.id === text(submissionId));
      const task = notice?.task_detail;
      if (task?.status !== 'Approved') refuse(404, 'There is no such reward.');
      const row = { key: `submission:${task.id}`, amount: task.reward, reason: 'Task reward', at: call.now };
      credit(call.state, call.user.id, row);
      task.reward_status = 'claimed';
      return null;
    }),
  ],

  sample: addSampleNotices,

  seeds: {
    /** "Notice 1" is the newest. They are of the type "System"; further fields count for all of them. */
    notices({ kind: _, count, ...fields }, service, call) {
      const { id: userId } = userNamed(fields, service);
      for (let number = whole(count, 1); number > 0; number--)
        notify(call, { userId, type: 'System', title: 'News', content: `Notice ${number}`, ...fields });
    },
  },
};
