/*
 * Sells street interviews in which a character talks about the user, one for each pair of user and
 * character. The interviews table decides nearly everything: whether the next one is free, whether
 * a character was already interviewed, and which text is read back. A request to generate looks
 * the character up among the candidates, returns the stored interview if there is one, and
 * otherwise has conduct gather facts from the conversations, write the text, charge and store.
 * Once the festival is marked as over, candidates shrink to characters already interviewed, so old
 * interviews stay readable but no new one can start.
 */
import { randomUUID } from 'node:crypto';

import type { InterviewCandidate } from '../../src/core/api/activity-records';
import {
  checkInterviewFreeApi,
  generateInterviewApi,
  getInterviewApi,
  getInterviewCandidatesApi,
} from '../../src/core/api/role';
import type { Area } from '../area';
import { answer, type UserCall } from '../http/answer';
import { pageOf, text } from '../http/input';
import { refuse } from '../http/refusal';
import { conversations, conversationsWith, saidIn } from '../records/conversations';
import { readBy } from '../records/reading';
import { roles, speakerOf, type Role } from '../records/roles';
import { dayNumber } from '../rules/days';
import { balance, charge } from '../rules/ledger';
import { table } from '../state';
import { heardEach } from '../writer/hearing';
import { writeInterview } from '../writer/interview';
import { numberOf } from '../writer/pick';

const PRICE = 30;

/**
 * The written text together with its owner, its character and the time in milliseconds at which it
 * was given.
 */
interface Interview extends ReturnType<typeof writeInterview> {
  id: string;
  userId: string;
  roleId: string;
  at: number;
}

/** One for each user and character. It was paid for, so it outlives their conversations. */
const interviews = table<Interview>('interviews');

/** Holds "over" once the festival has ended. Until then it runs, whatever the date. */
const festival = table<true>('festival');

const interviewsOf = ({ state, user }: UserCall) =>
  [...interviews(state).values()].filter(({ userId }) => userId === user.id);

/**
 * The gift is the user's first interview with whichever character, not the first with each.
 */
const isFree = (call: UserCall) => !interviewsOf(call).length;

const interviewWith = (call: UserCall, role: Role) =>
  interviewsOf(call).find(({ roleId }) => roleId === role.id);

/** Characters that the user has written to, the latest first, and those already interviewed, deleted or not. */
function candidates(call: UserCall): Role[] {
  const { state, user } = call;
  const talked = [...conversations(state).values()]
    .filter(({ userId, messages }) => userId === user.id && messages.some(({ role }) => role === 'user'))
    .sort((a, b) => b.last_at - a.last_at);
  // Talked characters come first and the Set keeps the first place of a repeated id, so latest
  // talk decides the order. Talks A, B and interviews B, C give A, B, C.
  const rows = [...(festival(state).has('over') ? [] : talked), ...interviewsOf(call)];
  // An id without a stored role is dropped, since flatMap flattens the empty array away. A role
  // that is neither public nor private stays only if the user has interviewed it.
  return [...new Set(rows.map(({ roleId }) => roleId))]
    .flatMap((id) => roles(state).get(id) ?? [])
    .filter((role) => ['public', 'private'].includes(role.role_status) || interviewWith(call, role));
}

const candidateRow = (role: Role, call: UserCall): InterviewCandidate => ({
  role_id: role.id,
  role_name: role.role_name,
  role_avatar_full: call.picture(role.pictures[0]),
  total_score: conversationsWith(call.state, call.user.id, role.id)[0]?.total_score ?? 0,
  interview_id: interviewWith(call, role)?.id ?? '',
});

/**
 * Expects a role from candidates that has no interview yet. Such a role got there through a
 * conversation in which the user wrote, and the earliest date and talks[0] below rely on that.
 */
function conduct(call: UserCall, role: Role): Interview {
  const { state, user, now } = call;
  const id = randomUUID();
  const talks = conversationsWith(state, user.id, role.id);
  // The days run from the earliest of the conversations: started on day 17 and asked on day 20,
  // they come to 3.
  const facts = {
    user: user.user_name,
    tagline: role.introduction,
    tag: role.tag[0] ?? '',
    days: dayNumber(call) - dayNumber(call, Math.min(...talks.map(({ created_at }) => created_at))),
    said: heardEach(saidIn(talks[0]!.messages)),
  };
  const written = writeInterview(speakerOf(role), facts, numberOf(id), readBy(call));
  // Must run before the new interview is stored, because isFree counts stored ones and the first
  // would otherwise cost money. Storing comes last, so a charge that throws leaves no interview
  // behind.
  if (!isFree(call))
    charge(state, user.id, {
      key: `interview:${role.id}`,
      amount: PRICE,
      reason: 'Street interview',
      at: now,
    });
  const interview = { ...written, id, userId: user.id, roleId: role.id, at: now };
  interviews(state).set(id, interview);
  return interview;
}

export const streetInterviews: Area = {
  answers: [
    answer(checkInterviewFreeApi, (_body, call) => ({ is_free: isFree(call), price: PRICE })),

    answer(getInterviewCandidatesApi, (body, call) => {
      const all = candidates(call);
      return { items: pageOf(all, body).map((role) => candidateRow(role, call)), total: all.length };
    }),

    answer(generateInterviewApi, ({ roleId }, call) => {
      const role =
        candidates(call).find(({ id }) => id === roleId) ?? refuse(404, 'This character gives no interview.');
      // Asking again for the same character returns the first interview and costs nothing more.
      const { id } = interviewWith(call, role) ?? conduct(call, role);
      return { interview_id: id, remains: balance(call.state, call.user.id) };
    }),

    answer(getInterviewApi, (body, { state, user, timeZone, picture }) => {
      const interview = interviews(state).get(text(body.interviewId));
      // An unknown id gives undefined, which differs from the user's id too, so a missing
      // interview and someone else's get the same reply.
      if (interview?.userId !== user.id) refuse(404, 'There is no such interview.');
      const { location, qa, afterword, roleId, at } = interview;
      // The role may be gone while the interview remains, hence the optional reads of name and
      // picture below.
      const role = roles(state).get(roleId);
      return {
        time: new Date(at).toLocaleString('en', { timeZone, dateStyle: 'medium', timeStyle: 'short' }),
        location,
        role_name: role?.role_name,
        role_avatar_full: picture(role?.pictures[0]),
        qa,
        afterword,
      };
    }),
  ],

  door: { 'end-festival': (_body, { state }) => void festival(state).set('over', true) },
};
