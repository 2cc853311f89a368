import { createHash } from 'node:crypto';

import type { UserCall } from '../http/answer';
import { table } from '../state';
import { DAY } from './days';

/** What recent requests created, under a hash of user and body. */
const recent = table<{ userId: string; rowId: string; until: number }>('recentRequests');

/**
 * Makes a request idempotent, for a double press or a retry after a lost reply: the same body from the same user
 * within `ms` gives the row that the first request created, unless that was deleted since. With an idempotency key
 * this holds for as long as an outage may last, since the same words said on purpose once more have another key.
 * `create` charges, puts the row into `rows` and returns it; if it refuses, nothing is remembered.
 */
export function createOnce<Row extends { id: string }>(
  { state, user, now, headers }: UserCall,
  rows: Map<string, Row>,
  body: object,
  create: () => Row,
  ms = headers['idempotency-key'] ? DAY : 60_000,
): Row {
  for (const [key, { until }] of recent(state)) if (until <= now) recent(state).delete(key);
  const key = createHash('sha256')
    .update(JSON.stringify([user.id, headers['idempotency-key'], body]))
    .digest('hex');
  const earlier = rows.get(recent(state).get(key)?.rowId ?? '');
  if (earlier) return earlier;
  const row = create();
  recent(state).set(key, { userId: user.id, rowId: row.id, until: now + ms });
  return row;
}
