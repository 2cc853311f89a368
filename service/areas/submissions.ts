/*
 * Takes in shared posts and characters that people submit for hearts, and shows them their history
 * and their own public characters. The answers, sample data, seeds and test door all work on the
 * one submissions table that the call's state holds. Rows made here start as "In review"; the
 * sample data and the door then pass them to `review`, while `autoApproval` is handed over as the
 * area's delayed job.
 */
import type { ActivityPage, SubmissionHistoryRow } from '../../src/core/api/activity-records';
import { getActivityConfigApi } from '../../src/core/api/config';
import { searchMyRolesApi } from '../../src/core/api/role';
import { getSubmissionApi, submitApi } from '../../src/core/api/submissions';
import type { Area } from '../area';
import { answer, answerAnybody, type Call, type UserCall } from '../http/answer';
import { pageOf, text, whole } from '../http/input';
import { activityConfig, publishedActivities } from '../records/activities';
import { submissions, type Submission } from '../records/submissions';
import { DAY } from '../rules/days';
import { inEveryLanguage } from '../rules/languages';
import { shownTime } from '../rules/list-format';
import { autoApproval, review } from '../rules/reviewing';
import { publicRoles, roleCard } from '../rules/role-cards';
import { detailOf, submitCharacter, submitPost } from '../rules/submitting';
import { userNamed } from '../testing/test-door';

/**
 * Runs on each value while the config is turned into JSON, so it has to pass on whatever is no
 * text. The parsed result is a copy, and the stored pages keep their `{service}` mark for callers
 * who reach the service by another address.
 */
const withOrigin = (value: unknown, origin: string) =>
  typeof value === 'string' ? value.replaceAll('{service}', origin) : value;

/**
 * One pass over the text, so the & of a new reference is not escaped again: "<b>" becomes
 * "&#60;b&#62;".
 */
const escaped = (plain: string) => plain.replace(/[&<>"']/g, (mark) => `&#${mark.charCodeAt(0)};`);

/**
 * A row with a post shows its link and choice, any other row the character's name, or an empty
 * line if it has none.
 */
function historyRow({ id, post, role, reward, status, at }: Submission, call: Call): SubmissionHistoryRow {
  const lines = post ? [post.link, `Your choice: ${post.views}`] : [role?.name ?? ''];
  const show_detail = inEveryLanguage([...lines, `Reward: ${reward} hearts`].map(escaped));
  return { id, show_detail, created_at: shownTime(at, call), status };
}

const submissionsOf = ({ state, user }: UserCall) =>
  [...submissions(state).values()].filter(({ userId }) => userId === user.id);

type Entry = Pick<Submission, 'taskType' | 'reward' | 'post' | 'role'>;

function addWaiting({ state, user, now }: UserCall, name: string, entry: Entry) {
  // The same name for the same user gives the same id, so a second call replaces the first row.
  const id = `${user.id}-${name}`;
  const row: Submission = { ...entry, id, userId: user.id, status: 'In review', pictures: {}, at: now };
  submissions(state).set(id, row);
  return row;
}

function addSharedPost(call: UserCall, name: string) {
  const post = { link: `https://example.com/posts/${name}`, views: 'under 100' };
  return addWaiting(call, name, { taskType: 'share_post', reward: 100, post });
}

/** A shared post and the person's first character, both approved: their rewards wait in the notices. */
function sample(call: UserCall) {
  // A call whose clock stands some days back. Each submission has to be dated before its review:
  // the post is sent 5 days ago and approved 4 days ago.
  const ago = (days: number) => ({ ...call, now: call.now - days * DAY });
  review(ago(4), addSharedPost(ago(5), 'an-evening-to-keep'), true);
  // Needs a public character of this person to be there already; without one the next line throws.
  const own = publicRoles(call).find(({ creator_id }) => creator_id === call.user.id)!;
  const entry = { taskType: 'recommend_character', reward: 500, role: { id: own.id, name: own.role_name } };
  review(ago(2), addWaiting(ago(3), 'character', entry), true);
}

export const submissionList: Area = {
  answers: [
    answerAnybody(getActivityConfigApi, (_body, { state, origin }) =>
      JSON.parse(JSON.stringify(activityConfig(state), (_key, value) => withOrigin(value, origin))),
    ),

    answer(submitApi, (body, call) => {
      const detail = detailOf(body.detail);
      // The presence of the field `role_id` decides, not the task type that was sent.
      ('role_id' in detail ? submitCharacter : submitPost)(call, text(body.taskType), detail);
      return null;
    }),

    answer(getSubmissionApi, (body, call) => {
      // The filter makes a new array, so reversing it leaves the table alone and puts the rows
      // added last first.
      const rows = submissionsOf(call)
        .filter(({ taskType }) => taskType === body.taskType)
        .reverse();
      // The total counts the rows before paging: of 45 rows, page 2 at size 20 gives rows 21 to 40
      // and a total of 45.
      return { data: pageOf(rows, body).map((row) => historyRow(row, call)), total: rows.length };
    }),

    answer(searchMyRolesApi, (body, call) => {
      // An empty search matches every name.
      const wanted = text(body.searchContent, 200).trim().toLowerCase();
      const found = publicRoles(call)
        .filter((role) => role.creator_id === call.user.id && role.role_name.toLowerCase().includes(wanted))
        .sort((a, b) => b.created_at.localeCompare(a.created_at));
      return { items: pageOf(found, body).map((role) => roleCard(role, call)), total: found.length };
    }),
  ],

  jobs: [autoApproval],

  sample,

  seeds: {
    /** Shared posts that wait for the door's `review`. */
    submissions(body, service, call) {
      const own = { ...call, user: userNamed(body, service) };
      // A count of 3 gives the names 1, 2 and 3; a count that is no whole number gives one post.
      return Array.from({ length: whole(body.count, 1) }, (_unused, index) => ({
        id: addSharedPost(own, String(index + 1)).id,
      }));
    },
  },

  door: {
    /** Decides the waiting submissions of `userId`: approved, unless `approve` is false. */
    review(body, service, call) {
      const own = { ...call, user: userNamed(body, service) };
      // Only a real `false` declines: 0, null or the text "false" still approve. The loop runs
      // over a copied list, so `review` may change the table meanwhile.
      for (const row of submissionsOf(own)) review(own, row, body.approve !== false);
    },
    /** Publishes the activity `page` under `id`. */
    activity: ({ id, page }, { state }) =>
      void publishedActivities(state).set(text(id), page as ActivityPage),
  },
};
