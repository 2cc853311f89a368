import { CODES } from '../../src/core/codes';
import type { UserCall } from '../http/answer';
import { text } from '../http/input';
import { refuse } from '../http/refusal';

/** The row with an id from outside, if it still exists. Another user's is refused. */
export function ownRow<Row extends { userId: string }>(call: UserCall, rows: Map<string, Row>, id: unknown) {
  const row = rows.get(text(id));
  if (row && row.userId !== call.user.id) refuse(CODES.userid_mismatch, 'userid_mismatch');
  return row;
}

/** What is gone counts as deleted: after a lost reply the app asks again. */
export function deleteOwn(call: UserCall, rows: Map<string, { id: string; userId: string }>, id: unknown) {
  const row = ownRow(call, rows, id);
  if (row) rows.delete(row.id);
  return null;
}
