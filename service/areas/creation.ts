/*
 * Answers the requests by which users make, change and delete characters and keep drafts of them.
 * A request that names a character or draft first finds the row through `ownRole` or `ownDraft`,
 * and nothing is stored until the form has been read, so a refusal leaves the records as they
 * were. Changes go straight into the character or wait in `pendingEdits`, the only way for a
 * recommended one, until `approveRole` merges them. A character keeps the id of the draft it came
 * from, which is how a form that is sent twice is recognised.
 */
import { randomUUID } from 'node:crypto';

import {
  createRoleApi,
  createRoleEditAuditApi,
  createUpdateRoleDraftApi,
  deleteRoleApi,
  deleteRoleDraftApi,
  getRoleBackfillApi,
  getRoleDraftInfoApi,
  getRoleDraftListApi,
  updateRoleInfoApi,
  type RoleDefinition,
} from '../../src/core/api/role';
import { CODES } from '../../src/core/codes';
import { MOST } from '../../src/core/role-definition';
import type { Area } from '../area';
import { answer, type Received, type UserCall } from '../http/answer';
import { text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { drafts, draftsOf, type Draft } from '../records/role-drafts';
import { addRole, pendingEdits, roles, type Role } from '../records/roles';
import { roleNamed } from '../rules/chat-history';
import { shownTime } from '../rules/list-format';
import { deleteOwn, ownRow } from '../rules/own-row';
import { definitionOf, readCharacter, readWritten } from '../rules/written-role';
import { userNamed } from '../testing/test-door';

/**
 * A deleted character still passes, which lets `deleteRoleApi` be repeated. Answers that change or
 * show the content go through `editedRole` instead.
 */
function ownRole(call: UserCall, roleId: unknown): Role {
  const role = roleNamed(call, roleId);
  if (role.creator_id !== call.user.id) refuse(CODES.userid_mismatch, 'userid_mismatch');
  return role;
}

function editedRole(call: UserCall, roleId: unknown): Role {
  const role = ownRole(call, roleId);
  return role.role_status === 'deleted' ? refuse(400, 'This character has been deleted.') : role;
}

function rewrite(call: UserCall, roleId: unknown, body: Received<RoleDefinition>) {
  const role = editedRole(call, roleId);
  if (role.show_recommend) refuse(400, 'Changes to a recommended character have to be reviewed.');
  // `Object.assign` ignores a plain `false`. Standing last, the ban overrides whatever status the
  // form was read with.
  const ban = role.role_status === 'banned' && { role_status: 'banned' };
  Object.assign(role, readCharacter(body, call, role.pictures), ban);
  // A version still waiting would otherwise hide this newer content in the edit form, and
  // overwrite it once approved.
  pendingEdits(call.state).delete(role.id);
  return { role_id: role.id };
}

const ownDraft = (call: UserCall, draftId: unknown) => ownRow(call, drafts(call.state), draftId);

/** The app chooses a new draft's id, so that it is one draft however often it is sent. */
const draftIdIn = (body: { draftId?: unknown }) => text(body.draftId) || randomUUID();

/**
 * The limit applies to new drafts. Saving an existing one does not come through here and so works
 * at the limit too, while seeded drafts do count against it.
 */
function addDraft({ state, user, now }: UserCall, written: Draft['written'], id: string): Draft {
  if (draftsOf(state, user.id).length >= MOST.drafts) refuse(CODES.draft_count_limit, 'draft_count_limit');
  const draft = { id, userId: user.id, at: now, written };
  drafts(state).set(draft.id, draft);
  return draft;
}

/** Characters that users make, and their drafts. Review and bans follow the stored record, never the request. */
export const creation: Area = {
  answers: [
    answer(createRoleApi, (body, call) => {
      // A form without an id gets a random one, which matches no draft and no character, so each
      // such send makes another character.
      const draftId = draftIdIn(body);
      const draft = ownDraft(call, draftId);
      // A draft goes into one character. Sent again, today or next month, it is a retry after a lost reply, and what
      // was corrected meanwhile counts.
      const made = [...roles(call.state).values()].find(
        (role) =>
          role.draftId === draftId && role.creator_id === call.user.id && role.role_status !== 'deleted',
      );
      // A retry is bound by the rules of an edit: once the character is recommended, it is refused
      // and the draft stays.
      const reply = made
        ? rewrite(call, made.id, body)
        : { role_id: addRole(call, { ...readCharacter(body, call, draft?.written.pictures), draftId }).id };
      if (draft) drafts(call.state).delete(draft.id);
      return reply;
    }),

    answer(updateRoleInfoApi, (body, call) => rewrite(call, body.roleId, body)),

    answer(createRoleEditAuditApi, (body, call) => {
      const role = editedRole(call, body.roleId);
      // The edit form shows the waiting version if there is one, so a form may come back with
      // pictures that the stored character does not have yet.
      const waiting = pendingEdits(call.state).get(role.id)?.written.pictures ?? [];
      const written = readCharacter(body, call, [...role.pictures, ...waiting]);
      // Keyed by the character, so a second submission replaces the first one. The stored
      // character stays as it is.
      pendingEdits(call.state).set(role.id, { userId: call.user.id, written });
      return { role_id: role.id };
    }),

    answer(getRoleBackfillApi, ({ roleId }, call) => {
      const role = editedRole(call, roleId);
      return {
        ...definitionOf(pendingEdits(call.state).get(role.id)?.written ?? role, call),
        role_status: role.role_status,
        edit_status: role.show_recommend ? 'no_edit' : 'edit',
        draftId: '',
      };
    }),

    // The record stays: those who chat with the character can go on.
    answer(deleteRoleApi, ({ roleId }, call) => {
      const role = ownRole(call, roleId);
      if (role.show_recommend) refuse(400, 'A recommended character cannot be deleted.');
      role.role_status = 'deleted';
      pendingEdits(call.state).delete(role.id);
      return null;
    }),

    answer(createUpdateRoleDraftApi, (body, call) => {
      const held = ownDraft(call, body.draftId);
      const written = readWritten(body, call, held?.written.pictures);
      // The content of a held draft is replaced as a whole, not merged field by field, and its
      // time becomes that of this save.
      const { id } = held
        ? Object.assign(held, { written, at: call.now })
        : addDraft(call, written, draftIdIn(body));
      return { id };
    }),

    answer(getRoleDraftInfoApi, ({ draftId }, call) => {
      const draft = ownDraft(call, draftId) ?? refuse(400, 'There is no such draft.');
      return { ...definitionOf(draft.written, call), draftId: draft.id };
    }),

    answer(getRoleDraftListApi, (_body, call) => ({
      items: draftsOf(call.state, call.user.id).map(({ id, at, written }) => ({
        id,
        role_name: written.role_name,
        role_avatar: written.pictures[0] ?? '',
        role_avatar_full: call.picture(written.pictures[0]),
        introduction: written.introduction,
        updated_at: new Date(at).toISOString(),
        time: shownTime(at, call),
      })),
    })),

    answer(deleteRoleDraftApi, ({ draftId }, call) => deleteOwn(call, drafts(call.state), draftId)),
  ],

  seeds: {
    /** Complete ones, "Draft 1" the newest; further fields of the form count for all of them. */
    drafts(body, service, call) {
      const asUser = { ...call, user: userNamed(body, service) };
      const patterns = [...roles(call.state).values()];
      return Array.from({ length: whole(body.count, 1) }, (_, index) => {
        // Goes round the stored characters: with three of them, five drafts take the patterns 0,
        // 1, 2, 0, 1. At least one character has to exist.
        const pattern = patterns[index % patterns.length]!;
        const fields = { ...definitionOf(pattern, call), role_name: `Draft ${index + 1}`, ...body };
        const written = readWritten(fields, asUser, pattern.pictures);
        // Draft 1 is dated one millisecond before now and draft 2 two, so no two of them share a
        // time.
        return { id: addDraft({ ...asUser, now: call.now - index - 1 }, written, randomUUID()).id };
      });
    },
  },

  door: {
    /** Lets the waiting version of `roleId` pass its review. */
    approveRole({ roleId }, { state }, call) {
      const role = roleNamed(call, roleId);
      const { written } = pendingEdits(state).get(role.id) ?? refuse(404, 'No version waits for a review.');
      // The stored status is put back over that of the approved content, so a banned character
      // stays banned.
      Object.assign(role, written, { role_status: role.role_status });
      pendingEdits(state).delete(role.id);
    },
  },
};
