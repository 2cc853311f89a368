import { METRIC_STEMS, type MetricStem } from '../../src/core/api/creator-statistics';
import type { Call } from '../http/answer';
import { collects } from '../records/collects';
import { conversations } from '../records/conversations';
import { roles } from '../records/roles';
import { follows, users } from '../records/users';
import { views } from '../records/views';
import { WEEK, weekOf, weekStart } from './days';
import { chance } from './talked-since';

export type Figures = Record<MetricStem, number>;

/** Something that counts for a creator, and for one of their characters if it names one. */
export interface Gain {
  creatorId: string;
  roleId?: string;
  metric: MetricStem;
  at: number;
  count?: number;
}

/** Sample characters bring totals without the records behind them: about so many views for each person who chatted. */
const VIEWS_PER_USER = 9;

/** Spreads such a total over the weeks since `from`, some busier than others. */
function spread(gain: Omit<Gain, 'at'>, total: number, from: number, now: number): Gain[] {
  if (!total) return [];
  const weeks = Array.from({ length: weekOf(now) - weekOf(from) + 1 }, (_, index) => {
    const week = weekOf(from) + index;
    const at = Math.max(from, weekStart(week));
    const share = (Math.min(now, weekStart(week + 1)) - at) / WEEK;
    return { at, weight: share * (0.5 + chance(`${week} ${gain.metric} ${gain.roleId ?? gain.creatorId}`)) };
  });
  const whole = weeks.reduce((sum, { weight }) => sum + weight, 0) || 1;
  return weeks.map(({ at, weight }) => ({ ...gain, at, count: Math.round((total * weight) / whole) }));
}

function sampleGains({ state, now }: Pick<Call, 'state' | 'now'>): Gain[] {
  const began = new Map<string, number>();
  const ofRoles = [...roles(state).values()].flatMap((role) => {
    const { id: roleId, creator_id: creatorId } = role;
    const made = Date.parse(role.created_at);
    began.set(creatorId, Math.min(made, began.get(creatorId) ?? made));
    const totals = [
      ['chat', role.message_num],
      ['user', role.chat_num],
      ['favourite', role.like_num],
      ['view', role.chat_num * VIEWS_PER_USER],
    ] as const;
    return totals.flatMap(([metric, total]) => spread({ creatorId, roleId, metric }, total, made, now));
  });
  const ofCreators = [...began].flatMap(([creatorId, from]) =>
    spread({ creatorId, metric: 'follower' }, users(state).get(creatorId)?.outside_followers ?? 0, from, now),
  );
  return [...ofRoles, ...ofCreators];
}

/** Everything that ever counted for any creator. */
export function allGains(call: Pick<Call, 'state' | 'now'>): Gain[] {
  const { state } = call;
  const gains = sampleGains(call);
  const creatorOf = (roleId: string) => roles(state).get(roleId)?.creator_id ?? '';
  const add = (roleId: string, metric: MetricStem, at: number, count?: number) =>
    gains.push({ creatorId: creatorOf(roleId), roleId, metric, at, count });

  for (const { id, created_at } of roles(state).values()) add(id, 'role', Date.parse(created_at));
  for (const { roleId, at } of collects(state).values()) add(roleId, 'favourite', at);
  for (const { roleId, at, count } of views(state).values()) add(roleId, 'view', at, count);
  for (const { targetId, at } of follows(state).values())
    gains.push({ creatorId: targetId, metric: 'follower', at });
  // A person is new to a creator once, with their oldest conversation.
  const met = new Set<string>();
  for (const { userId, roleId, created_at, messages } of conversations(state).values()) {
    for (const { at } of messages) add(roleId, 'chat', at);
    const pair = `${userId}>${creatorOf(roleId)}`;
    if (userId !== creatorOf(roleId) && !met.has(pair)) add(roleId, 'user', created_at);
    met.add(pair);
  }
  return gains;
}

/** Sums the gains of the weeks `first` to `last`; what it gives looks up one creator or one character. */
export function tally(gains: Gain[], last: number, first = last): (id: string) => Figures {
  const none = () => Object.fromEntries(METRIC_STEMS.map((stem) => [stem, 0])) as Figures;
  const sums = new Map<string, Figures>();
  for (const { creatorId, roleId, metric, at, count = 1 } of gains) {
    if (weekOf(at) < first || weekOf(at) > last) continue;
    for (const id of roleId ? [creatorId, roleId] : [creatorId]) {
      if (!sums.has(id)) sums.set(id, none());
      sums.get(id)![metric] += count;
    }
  }
  return (id) => sums.get(id) ?? none();
}

/** The change against the mean of both weeks, which also has a value when last week had nothing. */
export function growth(now: number, before: number): string {
  const percent = now === before ? 0 : (200 * (now - before)) / (Math.abs(now) + Math.abs(before));
  return `${percent.toFixed(1).replace(/^-0\.0$/, '0.0')}%`;
}

export function capped(count: number): string {
  if (count >= 1000) return '999+';
  return count >= 100 ? '99+' : String(count);
}
