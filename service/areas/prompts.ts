import {
  checkActivityStatus,
  checkAppVersion,
  type ActivityInfo,
  type UpdateInfo,
} from '../../src/core/api/prompts';
import type { Area } from '../area';
import { answerAnybody } from '../http/answer';
import { table } from '../state';

/** What is published for everybody, under "version" and "activity". */
const published = table<object>('published');

export const prompts: Area = {
  answers: [
    answerAnybody(
      checkAppVersion,
      (_body, { state }) => (published(state).get('version') as UpdateInfo) ?? null,
    ),
    answerAnybody(checkActivityStatus, (_body, { state }) => {
      const activity = published(state).get('activity') as ActivityInfo | undefined;
      return { show: !!activity, data: activity };
    }),
  ],
  door: {
    /** Takes `version` (an `UpdateInfo`) and `activity` (an `ActivityInfo`); null withdraws what was published. */
    publish(body, { state }) {
      for (const name of ['version', 'activity']) {
        if (body[name]) published(state).set(name, body[name]);
        else if (body[name] === null) published(state).delete(name);
      }
    },
  },
};
