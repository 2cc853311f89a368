import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import type { Clock } from '../clock';

/** What the next calls to a path get instead of, or on top of, their answer. */
export interface Rule {
  path: string;
  times: number;
  code?: number;
  msg?: string;
  data?: unknown;
  /** HTTP status. */
  status?: number;
  delay?: number;
  /** "before": the call is not done. "after": it is done and its reply lost. */
  drop?: 'before' | 'after';
}

export interface SeenCall {
  path: string;
  headers: Record<string, string | undefined>;
  body: unknown;
  at: number;
}

const SECRET = /token|password|authorization|secret|apikey|cookie/i;
const MOST_CALLS = 5000;

/** Shows that a secret was sent, never which. */
const blanked = (value: unknown, name = ''): unknown => {
  if (SECRET.test(name) && value) return '[hidden]';
  if (Array.isArray(value)) return value.map((item) => blanked(item));
  if (Buffer.isBuffer(value)) return `[${value.length} bytes]`;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, blanked(item, key)]));
};

const pathOf = (request: FastifyRequest) => request.url.split('?')[0]!;

/** Ends a reply after its first letter: a browser repeats a call by itself when nothing at all came back. */
function lose({ raw }: FastifyReply) {
  raw.writeHead(200, { 'Content-Length': 100, 'Access-Control-Allow-Origin': '*' });
  raw.write('{', () => raw.socket?.destroy());
}
const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** Lets tests watch calls, spoil their replies and keep them back. */
export class FaultInjector {
  calls: SeenCall[] = [];
  private rules: Rule[] = [];
  private held = new Map<string, { reply: Promise<void>; release: () => void }>();
  private lost = new WeakSet<FastifyRequest>();

  /** Only with the test door: what it keeps of the calls takes memory. */
  watch(app: FastifyInstance, clock: Clock) {
    app.addHook('preHandler', async (request, reply) => {
      const path = pathOf(request);
      if (path.startsWith('/test-door/')) return;
      this.calls.push({
        path,
        headers: blanked(request.headers) as SeenCall['headers'],
        body: blanked(request.body),
        at: clock.now(),
      });
      if (this.calls.length > MOST_CALLS) this.calls.shift();
      const rule = this.take(path);
      if (!rule) return;
      if (rule.delay) await wait(rule.delay);
      if (rule.drop === 'before') {
        reply.hijack();
        return lose(reply);
      }
      if (rule.drop === 'after') return void this.lost.add(request);
      const { status = 200, code = status === 200 ? 0 : status, msg = '', data = null } = rule;
      const isAnswer = [rule.status, rule.code, rule.msg, rule.data].some((part) => part !== undefined);
      if (isAnswer) return reply.code(status).send({ code, msg, data });
    });

    app.addHook('onSend', async (request, reply) => {
      await this.held.get(pathOf(request))?.reply;
      if (!this.lost.has(request)) return;
      lose(reply);
      await new Promise(() => {}); // The real reply never leaves.
    });
  }

  next(rule: Partial<Rule> & { path: string }) {
    this.rules.push({ ...rule, times: rule.times ?? 1 });
  }

  private take(path: string) {
    const rule = this.rules.find((one) => one.path === path && one.times > 0);
    if (rule) rule.times--;
    return rule;
  }

  hold(path: string) {
    if (this.held.has(path)) return;
    let release = () => {};
    const reply = new Promise<void>((done) => (release = done));
    this.held.set(path, { reply, release });
  }

  release(path: string) {
    this.held.get(path)?.release();
    this.held.delete(path);
  }

  reset() {
    this.calls = [];
    this.rules = [];
    for (const path of [...this.held.keys()]) this.release(path);
  }
}
