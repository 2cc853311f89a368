import type { UserCall } from '../http/answer';
import { table } from '../state';
import type { Read } from '../writer/pick';

/** Under the user's id. Kept apart from the texts, so that a delete brings none back. */
const readTexts = table<Read>('readTexts');

/** What the user has read of the writer, who adds to it. */
export function readBy({ state, user }: UserCall): Read {
  const read = readTexts(state).get(user.id) ?? [];
  readTexts(state).set(user.id, read);
  return read;
}
