import type { UserCall } from '../http/answer';
import type { Job } from '../jobs';
import { activityConfig } from '../records/activities';
import { highlighted, notify, type Notice } from '../records/notices';
import { roles } from '../records/roles';
import { submissions, type Submission } from '../records/submissions';
import { finishTask, TASKS, taskStatus } from '../records/tasks';
import { credit } from './ledger';

/** The tasks whose reward the app can claim from a notice. */
const CLAIMED_FROM_NOTICE = ['share_post', 'recommend_character'];

/** One's own characters only: a recommended one can no longer be deleted or made private. */
export function submittableRole({ state, user }: UserCall, id: string) {
  const role = roles(state).get(id);
  return role?.creator_id === user.id && ['public', 'private'].includes(role.role_status) ? role : undefined;
}

/** Pays the reward or makes it claimable; gives what the notice says of it. */
function grant(call: UserCall, row: Submission, name: string): Pick<Notice, 'content' | 'task_detail'> {
  const { id, taskType, status, reward, post } = row;
  if (CLAIMED_FROM_NOTICE.includes(taskType))
    return {
      content: `*${reward} hearts* are waiting for you.`,
      task_detail: { id, task_type: taskType, status, reward, reward_status: 'unclaimed', detail_json: post },
    };
  const task = TASKS.find((one) => one.id === taskType);
  if (task) {
    finishTask(call, task);
    const isClaimed = taskStatus(call, task) === 'done';
    return { content: isClaimed ? 'Thank you!' : `Claim your *${task.num} hearts* in the reward tab.` };
  }
  credit(call.state, row.userId, { key: `submission:${id}`, amount: reward, reason: name, at: call.now });
  return { content: `*${reward} hearts* were added to your account.` };
}

/** Decides a submission of the caller, once. A character that was deleted or banned meanwhile is rejected. */
export function review(call: UserCall, row: Submission, approves: boolean) {
  if (row.status !== 'In review') return;
  const role = row.role && submittableRole(call, row.role.id);
  const isRecommendation = row.taskType === 'recommend_character';
  // A recommendation would lock a private character out of sight for good.
  const isFit = isRecommendation ? role?.role_status === 'public' : !row.role || !!role;
  const name = activityConfig(call.state)[row.taskType]?.title?.en ?? 'Activity';
  const notice = { userId: row.userId, type: 'System', to_role_id: role?.id } as const;
  const subject = `Your submission for ${highlighted(name)}`;

  if (!approves || !isFit) {
    row.status = 'Rejected';
    const content = `${subject} was not approved this time. You are welcome to try again.`;
    return void notify(call, { ...notice, title: 'Submission not approved', content });
  }
  row.status = 'Approved';
  if (role && isRecommendation) role.show_recommend = true;
  const { content, task_detail } = grant(call, row, name);
  notify(call, {
    ...notice,
    title: 'Submission approved',
    content: `${subject} was approved. ${content}`,
    task_detail,
  });
}

export const autoApproval: Job<string> = {
  kind: 'review',
  run(id, call) {
    const row = submissions(call.state).get(id);
    if (row) review(call, row, true);
  },
};
