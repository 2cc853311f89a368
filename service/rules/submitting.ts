/*
 * Takes in what users submit for activities and queues it for approval. submitPost and
 * submitCharacter check the details against the activity's configured blocks and take the reward
 * from there, never from what was sent. Both end in handIn, which refuses repeats, stores the row
 * and schedules autoApproval for it.
 */
import { randomUUID } from 'node:crypto';

import { CODES } from '../../src/core/codes';
import type { UserCall } from '../http/answer';
import { text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { schedule } from '../jobs';
import { blocksOf } from '../records/activities';
import { submissions, type Submission } from '../records/submissions';
import { ownUpload } from '../records/uploads';
import { autoApproval, submittableRole } from './reviewing';

/** Nobody reviews on a developer's machine: a submission is approved by itself after this time. */
const REVIEW_MS = Number(process.env.REVIEW_MS) || 60_000;

type Detail = Record<string, unknown>;

/**
 * The second check is for null, whose typeof is also 'object'.
 */
export const detailOf = (sent: unknown) => (typeof sent === 'object' && sent ? (sent as Detail) : {});

const refuseWith = (reason: string) => refuse(CODES.post_limit_length, reason);

function webAddress(sent: unknown): string {
  const link = text(sent).trim();
  if (link.length > 2000 || !/^https?:\/\/\S+$/i.test(link) || !URL.canParse(link))
    refuseWith('Please enter the whole link, starting with https://');
  // The normalized form is what handIn compares, so a host in capitals and in small letters counts
  // as the same link.
  return new URL(link).href;
}

function picturesOf(call: UserCall, taskType: string, detail: Detail) {
  // The keys come from the configured upload blocks, so other keys in the detail are ignored.
  // Entries without a path are dropped, which lets submitPost count the keys to see whether there
  // is a picture.
  const pictures = blocksOf(call.state, taskType)
    .filter((block) => block.type === 'uploadBlock')
    .map(({ key }) => [key, ownUpload(call, 'role_avatar', detail[key])] as const);
  return Object.fromEntries(pictures.filter(([, path]) => path));
}

function handIn(call: UserCall, fields: Omit<Submission, 'id' | 'userId' | 'status' | 'at'>) {
  const { state, user, now } = call;
  // A rejected submission may be handed in again; one in review or approved may not. Posts have no
  // role and characters no link, so those sides compare as undefined and match. Other views do not
  // make a post new.
  const isRepeated = [...submissions(state).values()].some(
    (row) =>
      row.userId === user.id &&
      row.taskType === fields.taskType &&
      row.status !== 'Rejected' &&
      row.post?.link === fields.post?.link &&
      row.role?.id === fields.role?.id,
  );
  if (isRepeated) refuse(CODES.submit_duplicate, 'This was submitted before.');
  const row: Submission = { ...fields, id: randomUUID(), userId: user.id, status: 'In review', at: now };
  // Stored before scheduling, as the job gets only the id and does nothing without the row.
  submissions(state).set(row.id, row);
  schedule(call, autoApproval, row.id, { delay: REVIEW_MS });
  return row;
}

/** The reward is the configured one for the choice, which arrives as its text in any language. */
export function submitPost(call: UserCall, taskType: string, detail: Detail) {
  const views = text(detail.views);
  const pictures = picturesOf(call, taskType, detail);
  for (const block of blocksOf(call.state, taskType)) {
    if (block.type !== 'postBlock') continue;
    // Finds the language whose list holds the sent text; a block without it is passed over for the
    // next one.
    const choices = Object.values(block.radio ?? {}).find((list) => list?.includes(views));
    if (!choices) continue;
    const link = webAddress(detail.link);
    if (block.isRequiredImage && !Object.keys(pictures).length) refuseWith('Please add a picture.');
    // The place in the list selects the reward: the second choice takes reward[1]. So each
    // language must list its choices in the order of the rewards.
    const reward = whole(block.reward?.[choices.indexOf(views)]);
    return handIn(call, { taskType, reward, pictures, post: { link, views } });
  }
  return refuseWith('This activity takes no such submission.');
}

export function submitCharacter(call: UserCall, taskType: string, detail: Detail) {
  const block =
    blocksOf(call.state, taskType).find((one) => one.type === 'charBlock') ??
    refuseWith('This activity takes no characters.');
  // Also refuses the caller's own character if it is neither public nor private.
  const role = submittableRole(call, text(detail.role_id)) ?? refuse(403, 'This is not your character.');
  return handIn(call, {
    taskType,
    reward: whole(block.reward?.[0]),
    pictures: picturesOf(call, taskType, detail),
    role: { id: role.id, name: role.role_name },
  });
}
