import { table, type State } from '../state';
import { isDeleted } from './roles';

/** Characters that users keep, under "user>character", oldest first. */
export const collects = table<{ userId: string; roleId: string; at: number }>('collects');

/** Ids of the characters that somebody keeps, newest first. */
export const collectedBy = (state: State, userId: string): string[] =>
  [...collects(state).values()]
    .filter((row) => row.userId === userId && !isDeleted(state, row.roleId))
    .map((row) => row.roleId)
    .reverse();
