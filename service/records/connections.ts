import { table, type State } from '../state';
import { conversations } from './conversations';
import { isDeleted } from './roles';

/** What somebody decided about a character, under "user>character", oldest first. */
const choices = table<{ userId: string; roleId: string; isConnected: boolean }>('connections');

export function setConnection(state: State, userId: string, roleId: string, isConnected: boolean) {
  const key = `${userId}>${roleId}`;
  choices(state).delete(key);
  choices(state).set(key, { userId, roleId, isConnected });
}

/**
 * Ids of the characters that see and answer somebody's posts, newest first. A first chat connects a character,
 * or nobody would answer a new user; one that was removed stays removed.
 */
export function connectedTo(state: State, userId: string): string[] {
  const own = <Row extends { userId: string }>(rows: Map<string, Row>) =>
    [...rows.values()].filter((row) => row.userId === userId);
  const ids = new Set(own(conversations(state)).map(({ roleId }) => roleId));
  for (const { roleId, isConnected } of own(choices(state))) {
    ids.delete(roleId);
    if (isConnected) ids.add(roleId);
  }
  return [...ids].filter((id) => !isDeleted(state, id)).reverse();
}
