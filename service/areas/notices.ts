import { getTokenApi, updateRedDotApi } from '../../src/core/api/notification';
import { checkPostNotificationDotApi } from '../../src/core/api/post';
import type { Area } from '../area';
import { answer } from '../http/answer';
import { text } from '../http/input';
import { notices, postNotices } from '../records/notices';
import { users } from '../records/users';

export const notifications: Area = {
  answers: [
    // A device tells one user at a time: the last who registered it.
    answer(getTokenApi, ({ token }, { state, user }) => {
      const device = text(token, 500);
      for (const other of users(state).values()) if (other.push_token === device) other.push_token = '';
      user.push_token = device;
      return null;
    }),

    answer(updateRedDotApi, (_body, { state, user }) => ({
      data: [...notices(state).values()].some((notice) => notice.userId === user.id && !notice.is_read),
    })),

    answer(checkPostNotificationDotApi, ({ lastViewTime }, { state, user }) => {
      const seen = Date.parse(text(lastViewTime)) || 0;
      return {
        unread: [...postNotices(state).values()].some((row) => row.userId === user.id && row.at > seen),
      };
    }),
  ],
};
