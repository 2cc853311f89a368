/*
 * Answers searches in the FAQ, hands out the questionnaire and stores the forms that people send.
 * A sent form has its type checked first, then its content is read, then the rules of its type
 * apply, and only then is it stored. A refusal at any step throws, so the form is not kept. The
 * test door reads the same table.
 */
import { randomUUID } from 'node:crypto';

import { getFaqDetailApi, getFormConfigApi, searchFapApi, submitSurveyApi } from '../../src/core/api/support';
import { CODES, SURVEY_TYPE } from '../../src/core/codes';
import type { Area } from '../area';
import { answerAnybody, type UserCall } from '../http/answer';
import { text, texts } from '../http/input';
import { parseJson } from '../http/json-body';
import { refuse } from '../http/refusal';
import { finishTask, TASKS } from '../records/tasks';
import { ownUpload } from '../records/uploads';
import { FAQ } from '../sample/faq';
import { QUESTIONNAIRE } from '../sample/questionnaire';
import { table } from '../state';

/** Reports, feedback and questionnaires. `userId` is empty for a sender who was not signed in. */
const surveys = table<{ userId: string; type: string; content: object; at: number }>('surveys');

/**
 * What is no text becomes an empty one, which JSON does not allow, so it ends in the same refusal.
 * Content nested too deeply does too: `parseJson` throws a plain error, and catching it here turns
 * it into a `Refusal` with a code.
 */
function readContent(json: unknown): Record<string, unknown> {
  try {
    const content = parseJson(text(json));
    if (content && typeof content === 'object' && !Array.isArray(content))
      return content as Record<string, unknown>;
  } catch {
    // Refused below, like any other content that is no object.
  }
  return refuse(400, 'The form cannot be read.');
}

/**
 * Has to run before the new form is stored, or that form would count as the earlier answer and be
 * refused.
 */
function finishQuestionnaire(call: UserCall) {
  const type = SURVEY_TYPE.user_survey;
  if ([...surveys(call.state).values()].some((row) => row.userId === call.user.id && row.type === type))
    refuse(CODES.survey_times_limit, 'You have already answered this questionnaire. Thank you!');
  finishTask(
    call,
    TASKS.find(({ id }) => id === type)!,
  );
}

export const support: Area = {
  answers: [
    answerAnybody(searchFapApi, ({ content }) => {
      // Every word has to occur somewhere in an entry's texts, also inside a longer word; the id
      // is not searched. An empty search gives one empty word, which matches all entries.
      const words = text(content, 200).toLowerCase().split(/\s+/);
      const groups = Object.entries(FAQ).map(([title, entries]) => ({
        title,
        q: entries
          .filter(([, ...said]) => words.every((word) => said.join(' ').toLowerCase().includes(word)))
          .map(([id, question]) => ({ id, question })),
      }));
      return { items: groups.filter(({ q }) => q.length) };
    }),

    answerAnybody(getFaqDetailApi, (body) => {
      const entries = Object.values(FAQ).flat();
      const [id, question, answer] =
        entries.find(([id]) => id === body.id) ?? refuse(404, 'No such question.');
      return { id, question, answer };
    }),

    answerAnybody(getFormConfigApi, () => ({ data: QUESTIONNAIRE })),

    // A report has to arrive also when its sender's session has ended.
    answerAnybody(submitSurveyApi, (body, call) => {
      const { state, user, now } = call;
      const type = text(body.type);
      // `hasOwn` keeps out names that every object inherits, such as "constructor".
      if (!Object.hasOwn(SURVEY_TYPE, type)) refuse(400, 'There is no such form.');
      const content = readContent(body.content);
      // Without a user there is no check for an earlier answer and no task to finish, but the form
      // is still stored.
      if (type === SURVEY_TYPE.user_survey && user) finishQuestionnaire({ ...call, user });
      if (type === SURVEY_TYPE.message_us)
        content.attachmentUrl = texts(content.attachmentUrl).flatMap(
          (sent) => (user && ownUpload({ state, user }, 'attachment', sent)) || [],
        );
      surveys(state).set(randomUUID(), { userId: user?.id ?? '', type, content, at: now });
      return null;
    }),
  ],

  door: {
    /** The forms that have arrived, oldest first. */
    surveys: (_body, { state }) => [...surveys(state).values()],
  },
};
