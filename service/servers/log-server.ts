/*
 * Receives tracking events and chat reports over HTTP and holds them in memory. Both routes check
 * their input, then pass rows to one shared `keep`, which stores them only if `keeps` is set;
 * callers get the same answers either way.
 */
import { gunzipSync } from 'node:zlib';

import type { FastifyInstance } from 'fastify';

import { list, text } from '../http/input';
import { BODY_LIMIT, parseJson } from '../http/json-body';

export interface Report {
  /** The webhook's token: it says which kind of report this is. */
  hook: string;
  title: string;
  text: string;
  at: number;
}

/**
 * Applies to events and reports separately.
 */
const MOST = 5000;

/** The log server and the operators' chat: both only keep what arrives, and only when tests can ask for it. */
export class LogServer {
  events: unknown[] = [];
  reports: Report[] = [];

  constructor(app: FastifyInstance, now: () => number, keeps: boolean) {
    // Drops the oldest rows beyond the limit: with 5003 rows the first 3 go. Below it the count is
    // negative, which `splice` takes as zero.
    const keep = <Row>(rows: Row[], more: Row[]) => {
      if (keeps) rows.push(...more);
      rows.splice(0, rows.length - MOST);
    };
    app.addContentTypeParser('application/octet-stream', { parseAs: 'buffer' }, (_request, body, done) =>
      done(null, body),
    );
    app.post<{ Body: Buffer }>('/create_tracking_event_async', async (request, reply) => {
      try {
        // Unpacking stops with an error once the output exceeds `BODY_LIMIT`, which ends in the
        // 400 below like any other unreadable body.
        keep(
          this.events,
          list(parseJson(gunzipSync(request.body, { maxOutputLength: BODY_LIMIT }).toString())),
        );
        return { code: 0 };
      } catch {
        return reply.code(400).send({ code: 400, msg: 'This is no compressed list of events.' });
      }
    });

    interface Post {
      content?: { post?: { zh_cn?: { title?: unknown; content?: unknown } } };
    }
    app.post<{ Params: { hook: string }; Body: Post }>(
      '/open-apis/bot/v2/hook/:hook',
      async (request, reply) => {
        const { title, content = [] } = request.body?.content?.post?.zh_cn ?? {};
        if (!Array.isArray(content) || !content.every(Array.isArray))
          return reply.code(400).send({ code: 400, msg: 'The content has to be a list of lists.' });
        // Flattens one level, so `[[a, b], [c]]` becomes three lines; a null part is tolerated.
        const lines = content.flat().map((part: { text?: unknown } | null) => text(part?.text));
        keep(this.reports, [
          { hook: request.params.hook, title: text(title), text: lines.join('\n'), at: now() },
        ]);
        return { code: 0 };
      },
    );
  }

  /**
   * Puts new arrays in place, so a list fetched earlier keeps its rows. The routes look the fields
   * up on each request and fill the new ones.
   */
  reset() {
    this.events = [];
    this.reports = [];
  }
}
