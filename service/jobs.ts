import { randomUUID } from 'node:crypto';

import type { Call, UserCall } from './http/answer';
import { users } from './records/users';
import { table, type State } from './state';

/**
 * A kind of delayed work, listed in its area's `jobs`. `run` gets a call like the one that scheduled it, with the due
 * time as `now`. What `data` names may have been deleted in the meantime.
 */
export interface Job<Data> {
  kind: string;
  run: (data: Data, call: UserCall) => void;
}

interface Scheduled extends Pick<Call, 'origin' | 'timeZone'> {
  id: string;
  userId: string;
  kind: string;
  due: number;
  data: unknown;
}

/** Part of the state, so that a restart loses no job. */
const scheduled = table<Scheduled>('jobs');

/** Runs a job after `delay` ms; `data` must be plain JSON. A `key` replaces the user's waiting job with that key. */
export function schedule<Data>(
  { state, user, now, origin, timeZone }: UserCall,
  { kind }: Job<Data>,
  data: Data,
  { delay, key = randomUUID() }: { delay: number; key?: string },
) {
  const id = `${user.id}>${kind}>${key}`;
  scheduled(state).set(id, { id, userId: user.id, kind, due: now + delay, data, origin, timeZone });
}

export class JobRunner {
  constructor(
    private state: State,
    private jobs: Job<never>[],
    private newCall: (from: Pick<Call, 'origin' | 'timeZone'>) => Call,
    private say: (line: string) => void,
  ) {}

  /** Runs what is due by `now`, earliest first, including what those jobs schedule in turn. */
  runDue(now: number) {
    for (let [next] = this.waiting(); next && next.due <= now; [next] = this.waiting()) this.run(next);
  }

  /** Runs the waiting jobs of one kind, or all of them, before their time. */
  runEarly(kind = '') {
    for (const row of this.waiting()) if (!kind || row.kind === kind) this.run(row);
  }

  private waiting = () => [...scheduled(this.state).values()].sort((a, b) => a.due - b.due);

  private run(row: Scheduled) {
    // Removed first: a job that fails is not tried again and holds up no other.
    scheduled(this.state).delete(row.id);
    this.state.changed();
    const user = users(this.state).get(row.userId);
    if (!user) return;
    try {
      const job = this.jobs.find(({ kind }) => kind === row.kind);
      if (!job) throw new Error('No area lists it.');
      const call = this.newCall(row);
      job.run(row.data as never, { ...call, user, now: Math.min(row.due, call.now) });
    } catch (problem) {
      this.say(`The job "${row.kind}" failed: ${String(problem)}`);
    }
  }
}
