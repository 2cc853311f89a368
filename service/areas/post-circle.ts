/*
 * Shows and replaces the set of characters that post in a user's feed. The candidate list joins
 * the present circle, the characters the user knows and a few recommended ones, and marks which is
 * which. Saving checks the whole choice, connects its characters and writes their ids into the
 * user's feed settings, from which `canAiSee` is also read back.
 */
import { connectRoleApi, getConnectRoleApi, getRoleConnectCandidateApi } from '../../src/core/api/post';
import { NEW_VERSION_POSTS_MAX_CHARACTERS, type MentionCandidate } from '../../src/core/api/post-records';
import type { Area } from '../area';
import { answer, type UserCall } from '../http/answer';
import { pageOf, texts } from '../http/input';
import { refuse } from '../http/refusal';
import { setConnection } from '../records/connections';
import { conversationsWith } from '../records/conversations';
import { feedOf } from '../records/posts';
import type { Role } from '../records/roles';
import { circleOf, knownRoles, recommendedRoles, visibleRoles } from '../rules/circle';

const RECOMMENDATIONS = 5;

const candidate = ({ id, role_name, introduction, pictures }: Role, call: UserCall): MentionCandidate => ({
  id,
  role_name,
  introduction,
  role_avatar_full: call.picture(pictures[0]),
});

/** The circle: the few characters that post in a user's feed. */
export const postCircle: Area = {
  answers: [
    answer(getConnectRoleApi, (_body, call) => ({
      items: circleOf(call).map((role) => candidate(role, call)),
    })),

    answer(getRoleConnectCandidateApi, (body, call) => {
      const circle = circleOf(call);
      // The chosen ones come first: a save replaces the circle by what the app has loaded.
      const known = new Set([...circle, ...knownRoles(call)]);
      // Roles are compared as objects here and in the marks below, so the helpers have to return
      // the same object for the same character. The set keeps the order of insertion and drops a
      // role that is both chosen and known.
      const recommended = recommendedRoles(call).filter((role) => !known.has(role));
      const all = [...known, ...recommended.slice(0, RECOMMENDATIONS)];
      const items = pageOf(all, body).map((role) => ({
        ...candidate(role, call),
        is_chosen: circle.includes(role),
        is_recommended: !known.has(role),
        total_score: conversationsWith(call.state, call.user.id, role.id)[0]?.total_score ?? 0,
      }));
      // `total` counts the whole list and not the page, so the app can tell whether more follows.
      return { items, total: all.length, canAiSee: feedOf(call).canAiSee };
    }),

    answer(connectRoleApi, (body, call) => {
      const chosen = visibleRoles(call, texts(body.roleIds)) ?? refuse(400, 'There is no such character.');
      // Size and existence are tested before the first write, so a refused choice leaves circle
      // and connections as they were.
      if (!chosen.length || chosen.length > NEW_VERSION_POSTS_MAX_CHARACTERS)
        refuse(400, `A circle has 1 to ${NEW_VERSION_POSTS_MAX_CHARACTERS} characters.`);
      const roleIds = chosen.map(({ id }) => id);
      // Works one way: characters left out of the new choice lose their place in the circle but
      // keep their connection.
      for (const id of roleIds) setConnection(call.state, call.user.id, id, true);
      Object.assign(feedOf(call), { roleIds, canAiSee: body.canAiSee === true });
      return null;
    }),
  ],
};
