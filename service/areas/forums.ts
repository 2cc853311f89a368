/*
 * Manages the forums of a user and the choice of characters and persona that go into them.
 * Creating and updating share checked, which turns a form into stored fields or refuses it before
 * anything is charged or changed. Both searches build their rows first and then filter them by
 * name in the same function. Posts lie in a table of their own, so listing a forum adds up their
 * views and deleting one has to remove them too. The sample and the seeds call openForum directly
 * and so pass by the charge made in the create answer.
 */
import { getForumConfigApi } from '../../src/core/api/config';
import {
  createForumApi,
  deleteForumApi,
  getForumApi,
  getForumListApi,
  getForumTemplateApi,
  searchSersonaApi,
  updateForumApi,
} from '../../src/core/api/forum';
import type { ForumForm } from '../../src/core/api/forum-records';
import { searchTalkedRoleApi } from '../../src/core/api/role';
import { CODES } from '../../src/core/codes';
import type { Area } from '../area';
import { answer, answerAnybody, type Received, type UserCall } from '../http/answer';
import { pageOf, text, texts, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { conversations } from '../records/conversations';
import { forumPosts, forums, forumTerms, ownForum, postsIn } from '../records/forums';
import { personas, personasOf } from '../records/personas';
import { roles, type Role } from '../records/roles';
import { compact } from '../rules/counts';
import { createOnce } from '../rules/create-once';
import {
  canTakePart,
  castOf,
  discuss,
  openForum,
  personaOf,
  publish,
  type ForumFields,
} from '../rules/forum-life';
import { chargeFor, forumConfig, remains } from '../rules/forum-prices';
import { shownTime } from '../rules/list-format';
import { ownRow } from '../rules/own-row';
import { forumTemplates } from '../sample/forum-templates';
import { userNamed } from '../testing/test-door';

const LONGEST_TOPIC = 100;
const MOST_CHARACTERS = 3;

/** The latest talk first. */
function talkedRoles({ state, user }: UserCall): Role[] {
  const own = [...conversations(state).values()].filter(({ userId }) => userId === user.id);
  // A set keeps the first place of each id, so a character with several conversations stands where
  // its latest one puts it: talks with 1, 2 and 1 again, newest first, give 1, 2.
  const ids = new Set(own.sort((a, b) => b.last_at - a.last_at).map(({ roleId }) => roleId));
  // An id may have no record any more; canTakePart gets undefined then and has to turn it down.
  return [...ids].map((id) => roles(state).get(id)).filter(canTakePart);
}

const roleRow = (role: Role, { picture }: UserCall) => ({
  id: role.id,
  name: role.role_name,
  avatar_full: picture(role.pictures[0]),
  introduction: role.introduction,
});

const personaRow = (persona: ReturnType<typeof personaOf>, { picture }: UserCall) => ({
  id: persona.id,
  name: persona.persona_name,
  avatar_full: picture(persona.persona_avatar),
  prompt: persona.persona_prompt,
});

/**
 * Needs no more of a row than a name, and searches nothing else: a character's introduction or a
 * persona's prompt is not looked at.
 */
function search<Row extends { name: string }>(
  rows: Row[],
  body: Received<{ searchContent: string; page: number }>,
) {
  // An empty search leaves an empty string, which every name includes, so the whole list is found.
  const wanted = text(body.searchContent).trim().toLowerCase();
  const found = rows.filter(({ name }) => name.toLowerCase().includes(wanted));
  return { items: pageOf(found, body), total: found.length };
}

/**
 * `kept` holds the characters that are allowed without a conversation. A new forum has none, an
 * update passes those already in the forum.
 */
function checked(body: Received<ForumForm>, call: UserCall, kept: string[] = []): ForumFields {
  const topic = text(body.topic);
  // A topic of mere spaces is refused, but an accepted one is stored with its spaces, and these
  // count towards the length.
  if (!topic.trim() || topic.length > LONGEST_TOPIC)
    refuse(400, `A topic has 1 to ${LONGEST_TOPIC} characters.`);
  // An unknown persona is dropped and stored as an empty id, while one that belongs to somebody
  // else is refused.
  const persona = personas(call.state).get(text(body.personaId));
  if (persona && persona.userId !== call.user.id) refuse(CODES.userid_mismatch, 'userid_mismatch');
  // Doubles go before the count is checked: four ids with one repeated are three characters and
  // pass.
  const roleIds = [...new Set(texts(body.roleIds))];
  // A character stays in its forum when the conversation with it is deleted.
  const allowed = [...kept, ...talkedRoles(call).map(({ id }) => id)];
  // One character that is not allowed refuses the whole form; it is not silently left out.
  if (roleIds.length > MOST_CHARACTERS || roleIds.some((id) => !allowed.includes(id)))
    refuse(400, `Up to ${MOST_CHARACTERS} characters that you have talked to can take part.`);
  return { topic, description: text(body.description, Infinity), personaId: persona?.id ?? '', roleIds };
}

/** The forums that users own, and what they are made of. */
export const forumList: Area = {
  answers: [
    answerAnybody(getForumConfigApi, (_body, call) => forumConfig(call)),

    answer(getForumTemplateApi, () => ({ items: forumTemplates })),

    answer(searchTalkedRoleApi, (body, call) =>
      search(
        talkedRoles(call).map((role) => roleRow(role, call)),
        body,
      ),
    ),

    answer(searchSersonaApi, (body, call) =>
      search(
        personasOf(call.state, call.user.id).map((persona) => personaRow(persona, call)),
        body,
      ),
    ),

    answer(getForumListApi, (body, call) => {
      // The filter has made a new array, so reversing it below puts the latest forum first without
      // touching the table.
      const own = [...forums(call.state).values()].filter(({ userId }) => userId === call.user.id);
      return {
        items: pageOf(own.reverse(), body).map((forum) => ({
          forum_id: forum.id,
          topic: forum.topic,
          view: compact(postsIn(call.state, forum).reduce((sum, { views }) => sum + views, 0)),
          time_str: shownTime(forum.at, call),
        })),
      };
    }),

    answer(getForumApi, ({ forumId }, call) => {
      const forum = ownForum(call, forumId);
      return {
        topic: forum.topic,
        description: forum.description,
        persona: personaRow(personaOf(call, forum), call),
        roles: castOf(call, forum).map((role) => roleRow(role, call)),
      };
    }),

    answer(createForumApi, (body, call) => {
      const fields = checked(body, call);
      // createOnce gets the checked fields and the form's id instead of the raw body. A second
      // request for the same form skips the callback and with it the charge.
      const forum = createOnce(call, forums(call.state), { formId: body.formId, ...fields }, () => {
        chargeFor(call, 'forum');
        return openForum(call, fields);
      });
      // On a retry openForum does not run, so this brings the stored forum up to the form as it
      // was last sent.
      Object.assign(forum, fields);
      return { id: forum.id, ...remains(call) };
    }),

    answer(updateForumApi, (body, call) => {
      const forum = ownForum(call, body.forumId);
      // checked finishes before anything is assigned, so a refused form leaves the forum as it
      // was. The update is free.
      Object.assign(forum, checked(body, call, forum.roleIds));
      return null;
    }),

    answer(deleteForumApi, ({ forumId }, call) => {
      const forum = ownRow(call, forums(call.state), forumId);
      // A forum that is gone already counts as deleted, so repeating the request is no error.
      if (!forum) return null;
      // The posts hold no place inside the forum's record; without this loop they would stay
      // behind in their own table.
      for (const { id } of postsIn(call.state, forum)) forumPosts(call.state).delete(id);
      forums(call.state).delete(forum.id);
      return null;
    }),
  ],

  sample(call, chats) {
    const { topic, description } = forumTemplates[3]!;
    const roleIds = chats.slice(0, MOST_CHARACTERS).map(({ roleId }) => roleId);
    const forum = openForum(call, { topic, description, personaId: '', roleIds });
    // Takes the first two posts of the new forum, so openForum has to create at least two when no
    // number is given.
    const [poll, story] = postsIn(call.state, forum);
    poll!.collectedAt = story!.collectedAt = call.now;
    // Writes a comment as the user under their own name, at no charge, since the price is taken in
    // the answers and not in discuss.
    discuss(call, story!, 'I did not expect to get this invested before breakfast.', false);
    publish(
      call,
      forum,
      {
        title: 'Whose ladder is in my garden?',
        content: 'It has been there since Sunday. I have started to greet it.',
      },
      false,
    );
  },

  seeds: {
    /** `count` forums of `posts` posts each, at no charge. Answers their ids. */
    forums(body, service, call) {
      const user = userNamed(body, service);
      return Array.from({ length: whole(body.count, 1) }, (_, index) => {
        // A given topic is used for all of them. Otherwise the templates are taken in turn, and
        // when they run out the number stands in: with 5 templates the sixth becomes "Forum 6".
        const topic = text(body.topic) || forumTemplates[index]?.topic || `Forum ${index + 1}`;
        const fields = {
          topic,
          description: text(body.description),
          personaId: '',
          roleIds: texts(body.roleIds),
        };
        return openForum({ ...call, user }, fields, whole(body.posts, 8)).id;
      });
    },
    /** Any fields of the configuration, for this user. */
    'forum-prices'({ userId, kind: _, ...terms }, service) {
      // Replaces the user's earlier terms as a whole, so fields set by a previous call and not
      // repeated are gone.
      forumTerms(service.state).set(userNamed({ userId }, service).id, terms);
    },
  },
};
