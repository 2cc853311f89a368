import { createHash } from 'node:crypto';

import type { UserCall } from '../http/answer';
import { text } from '../http/input';
import { table } from '../state';
import { WEEK } from './days';

/** What recent requests created, under a hash of the user and the form, or the body. */
const recent = table<{ userId: string; rowId: string; until: number }>('recentRequests');

/**
 * Makes a request idempotent, for a double press or a retry after a lost reply: the same form, or without a `formId`
 * the same body, gives the row that the first request created, unless that was deleted since. A form's texts may have
 * been corrected meanwhile. A body that does not say what it comes `after` may soon be meant anew. `create` charges,
 * puts the row into `rows` and returns it; if it refuses, nothing is remembered.
 */
export function createOnce<Row extends { id: string }>(
  { state, user, now }: UserCall,
  rows: Map<string, Row>,
  body: Record<string, unknown>,
  create: () => Row,
): Row {
  for (const [key, { until }] of recent(state)) if (until <= now) recent(state).delete(key);
  const formId = text(body.formId);
  const key = createHash('sha256')
    .update(JSON.stringify([user.id, formId || body]))
    .digest('hex');
  const earlier = rows.get(recent(state).get(key)?.rowId ?? '');
  if (earlier) return earlier;
  const row = create();
  recent(state).set(key, {
    userId: user.id,
    rowId: row.id,
    until: now + (formId || body.after ? WEEK : 60_000),
  });
  return row;
}
