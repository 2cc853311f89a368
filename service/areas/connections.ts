/*
 * Manages which characters are connected to a user: it lists them, finds public ones that could be
 * added, and sets or clears the connection. Connections are stored as ids, and each request reads
 * the roles behind them afresh. The list and the search pass through one helper, so both give the
 * same kind of row and count.
 */
import {
  connectRolesApi,
  deleteConnectionApi,
  getConnectedRolesApi,
  searchRolesInPostApi,
} from '../../src/core/api/post';
import type { ConnectionRole } from '../../src/core/api/role-records';
import type { Area, DoorCall } from '../area';
import { answer, type UserCall } from '../http/answer';
import { pageOf, text, texts } from '../http/input';
import { connectedTo, setConnection } from '../records/connections';
import { conversationsWith } from '../records/conversations';
import { roles, type Role } from '../records/roles';
import { refuseClosed, roleNamed } from '../rules/chat-history';
import { leaveCircle } from '../rules/circle';
import { publicRoles } from '../rules/role-cards';
import { someRoles } from '../testing/test-door';

/**
 * The score comes from the latest conversation and is 0 without one. A character is suggested only
 * as long as the user has no conversation with it.
 */
function connectionRole(role: Role, { state, user, picture }: UserCall): ConnectionRole {
  const [latest] = conversationsWith(state, user.id, role.id);
  return {
    id: role.id,
    role_name: role.role_name,
    role_avatar_full: picture(role.pictures[0]),
    introduction: role.introduction,
    total_score: latest?.total_score ?? 0,
    isSuggested: !latest && role.show_recommend,
  };
}

/**
 * The total counts all matches, not just those on the page.
 */
const listed = (all: Role[], paging: Parameters<typeof pageOf>[1], call: UserCall) => ({
  items: pageOf(all, paging).map((role) => connectionRole(role, call)),
  total: all.length,
});

/** The characters that see and answer a user's posts. */
export const connections: Area = {
  answers: [
    answer(getConnectedRolesApi, (body, call) => {
      // Ids of characters that no longer exist are dropped here, so they do not count in the
      // total.
      const connected = connectedTo(call.state, call.user.id).flatMap(
        (id) => roles(call.state).get(id) ?? [],
      );
      return listed(connected, body, call);
    }),

    answer(searchRolesInPostApi, (body, call) => {
      const connected = new Set(connectedTo(call.state, call.user.id));
      // An empty search matches every name and so lists all public characters that are not
      // connected yet.
      const words = text(body.searchContent).trim().toLowerCase();
      const found = publicRoles(call).filter(
        ({ id, role_name }) => !connected.has(id) && role_name.toLowerCase().includes(words),
      );
      return listed(found, body, call);
    }),

    answer(connectRolesApi, ({ roleIds }, call) => {
      // All names are resolved and checked before the first connection is made. If the third of
      // three characters is closed, the first two are not connected either.
      const chosen = texts(roleIds).map((id) => roleNamed(call, id));
      for (const role of chosen) refuseClosed(call, role);
      for (const role of chosen) setConnection(call.state, call.user.id, role.id, true);
      return null;
    }),

    answer(deleteConnectionApi, ({ roleId }, call) => {
      // There is no check for a closed character here, so a connection to one can still be ended.
      const { id } = roleNamed(call, roleId);
      setConnection(call.state, call.user.id, id, false);
      // Ending the connection is not enough by itself: the character also has to leave the user's
      // circle.
      leaveCircle(call, id);
      return null;
    }),
  ],
  seeds: { connections: seedConnections },
};

/** Connects the first so many characters and answers their names. */
function seedConnections(...given: Parameters<DoorCall>) {
  const [, { state }] = given;
  const { user, chosen } = someRoles(...given);
  // Connects directly, without the check for closed characters that the request makes.
  for (const role of chosen) setConnection(state, user.id, role.id, true);
  return chosen.map((role) => role.role_name);
}
