import { gunzipSync } from 'node:zlib';

import type { FastifyInstance } from 'fastify';

import { list } from '../http/input';

export interface Report {
  /** The webhook's token: it says which kind of report this is. */
  hook: string;
  title: string;
  text: string;
  at: number;
}

const MOST = 5000;
const keep = <Row>(rows: Row[], more: Row[]) => {
  rows.push(...more);
  rows.splice(0, rows.length - MOST);
};

/** The log server and the operators' chat: both only keep what arrives. */
export class LogServer {
  events: unknown[] = [];
  reports: Report[] = [];

  constructor(app: FastifyInstance, now: () => number) {
    app.addContentTypeParser('application/octet-stream', { parseAs: 'buffer' }, (_request, body, done) =>
      done(null, body),
    );
    app.post<{ Body: Buffer }>('/create_tracking_event_async', async (request, reply) => {
      try {
        keep(
          this.events,
          list(JSON.parse(gunzipSync(request.body, { maxOutputLength: 20_000_000 }).toString())),
        );
        return { code: 0 };
      } catch {
        return reply.code(400).send({ code: 400, msg: 'This is no compressed list of events.' });
      }
    });

    interface Post {
      content?: { post?: { zh_cn?: { title?: string; content?: { text?: string }[][] } } };
    }
    app.post<{ Params: { hook: string }; Body: Post }>('/open-apis/bot/v2/hook/:hook', async (request) => {
      const { title = '', content = [] } = request.body?.content?.post?.zh_cn ?? {};
      const text = content
        .flat()
        .map((part) => part.text ?? '')
        .join('\n');
      keep(this.reports, [{ hook: request.params.hook, title, text, at: now() }]);
      return { code: 0 };
    });
  }

  reset() {
    this.events = [];
    this.reports = [];
  }
}
