import type { OpenCall } from '../http/answer';
import type { Role } from '../records/roles';
import { DAY } from './days';
import { talkOf } from './role-cards';

/** Ranges of the rankings, in days. */
export const PERIODS: Record<string, number> = { day: 1, week: 7, month: 30 };

/** Between 0 and 1, always the same for the same text. */
export function chance(of: string): number {
  let hash = 2166136261;
  for (const letter of of) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

/**
 * How much people talked with a character in the last days. The talks that a sample character had before this
 * service ran are spread over its life, some days busier than others, so that each range has a ranking of its own.
 */
export function talkedSince(call: Pick<OpenCall, 'state' | 'now'>, role: Role, days: number): number {
  const { state, now } = call;
  const stored = talkOf(state, role, days === Infinity ? 0 : now - days * DAY).messages;
  const age = Math.max(1, (now - Date.parse(role.created_at)) / DAY);
  if (days >= age) return role.message_num + stored;
  const period = Math.floor(now / (days * DAY));
  return (role.message_num / age) * days * (0.3 + 1.4 * chance(`${role.id} ${days} ${period}`)) + stored;
}
