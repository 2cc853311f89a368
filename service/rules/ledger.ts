import { AsyncLocalStorage } from 'node:async_hooks';

import { CODES } from '../../src/core/codes';
import { refuse } from '../http/refusal';
import { table, type State } from '../state';

export interface HeartRow {
  /** What it was for, once for all: "purchase:TOKEN", "checkin:DATE", "ask:MESSAGE". */
  key: string;
  amount: number;
  /** Shown in the history. */
  reason: string;
  at: number;
}

/** All hearts that ever moved, by user, oldest first. A balance is the sum of its rows and kept nowhere else. */
export const hearts = table<HeartRow[]>('hearts');

export const rowsOf = (state: State, userId: string) => hearts(state).get(userId) ?? [];

export const isBooked = (state: State, userId: string, key: string) =>
  rowsOf(state, userId).some((row) => row.key === key);

export const balance = (state: State, userId: string) =>
  rowsOf(state, userId).reduce((sum, row) => sum + row.amount, 0);

/** Books a row, unless its key was booked before: then it answers false and nothing changes. */
export function credit(state: State, userId: string, row: HeartRow): boolean {
  if (isBooked(state, userId, row.key)) return false;
  hearts(state).set(userId, [...rowsOf(state, userId), row]);
  return true;
}

/** The charges of the call that is being answered, also across its waits. */
const charges = new AsyncLocalStorage<{ userId: string; key: string }[]>();

/** Takes hearts, once for each key, or refuses with the code that opens "out of credits". */
export function charge(state: State, userId: string, row: HeartRow): boolean {
  const paid = isBooked(state, userId, row.key);
  if (!paid && balance(state, userId) < row.amount) refuse(CODES.no_message, 'You are out of hearts.');
  if (!paid) charges.getStore()?.push({ userId, key: row.key });
  return credit(state, userId, { ...row, amount: -row.amount });
}

/** Work that throws costs nothing: what it charged until then is taken out of the ledger. */
export async function refundIfThrown<Result>(state: State, work: () => Result): Promise<Result> {
  const made: { userId: string; key: string }[] = [];
  try {
    return await charges.run(made, work);
  } catch (problem) {
    for (const { userId, key } of made)
      hearts(state).set(
        userId,
        rowsOf(state, userId).filter((row) => row.key !== key),
      );
    throw problem;
  }
}
