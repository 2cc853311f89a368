import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';

import Fastify, { type FastifyInstance } from 'fastify';

import { areas } from './areas';
import { payment } from './areas/payment';
import { Clock } from './clock';
import type { Options, Service } from './context';
import type { Call } from './http/answer';
import { serveApi } from './http/api';
import { text } from './http/input';
import { JobRunner } from './jobs';
import { users } from './records/users';
import { knownZone } from './rules/days';
import { fillSampleData } from './sample-data';
import { serveFakeStore } from './servers/fake-store';
import { Files } from './servers/files';
import { LogServer } from './servers/log-server';
import { servePages } from './servers/pages';
import { poster } from './servers/poster';
import { openSocketServer } from './servers/socket';
import { serveVoices } from './servers/voice';
import { serveWebBuild } from './servers/web-build';
import { serveHostedSignIn } from './sign-in/hosted';
import { endSessions } from './sign-in/sessions';
import { State } from './state';
import { FaultInjector } from './testing/fault-injector';
import { openTestDoor } from './testing/test-door';

/** How often the service looks for due jobs, in milliseconds. */
const JOB_INTERVAL = 200;

const defaults: Options = {
  port: 0,
  dataFile: '',
  staticDir: '',
  testDoor: false,
  testAccounts: true,
  fakeStore: false,
  say: () => {},
};

export async function startService(given: Partial<Options> = {}) {
  const options = { ...defaults, ...given };
  const app = Fastify({ forceCloseConnections: true, bodyLimit: 20_000_000 });
  const state = new State(options.dataFile, options.say);
  const clock = new Clock();
  allowBrowsers(app);
  allowEmptyBodies(app);

  /** Jobs and sample data run without a request, so they have no headers. */
  const newCall = ({ origin = '', timeZone = 'UTC', headers = {} }: Partial<Call> = {}): Call => ({
    state,
    now: clock.now(),
    headers,
    timeZone,
    origin,
    picture: (path) => (path ? `${origin}/files/${path}` : ''),
    emitTo: service.socket.emitTo,
    signOut: service.signOut,
  });

  const service: Service = {
    options,
    state,
    clock,
    jobs: new JobRunner(
      state,
      areas.flatMap((area) => area.jobs ?? []),
      newCall,
      options.say,
    ),
    mails: [],
    logServer: new LogServer(app, clock.now),
    faults: new FaultInjector(app, clock),
    socket: openSocketServer(app.server, state, clock.now),
    mail(mail) {
      service.mails.unshift({ ...mail, at: clock.now() });
      options.say(`\nMail to ${mail.to}: ${mail.subject}\n  ${mail.text}\n`);
    },
    signOut(userId) {
      endSessions(state, userId);
      // The next person on that phone must not get this one's notices.
      const user = users(state).get(userId);
      if (user) user.push_token = '';
      service.socket.disconnect(userId);
    },
    callOf: (request) =>
      newCall({
        origin: `${request.protocol}://${request.host}`,
        timeZone: knownZone(text(request.headers.timezone)),
        headers: request.headers as Call['headers'],
      }),
    reset() {
      clock.reset();
      service.faults.reset();
      service.logServer.reset();
      service.socket.disconnect();
      service.mails = [];
      state.clear();
      fillSampleData(newCall(), areas);
    },
  };
  fillSampleData(newCall(), areas);

  const temporary = options.dataFile ? '' : mkdtempSync(join(tmpdir(), 'kivotalk-'));
  const files = new Files(app, temporary || resolve(dirname(options.dataFile), 'files'));
  files.takeUploads(service);
  serveHostedSignIn(app, service);
  serveApi(app, service, [
    ...areas.flatMap((area) => area.answers),
    ...poster(files),
    payment(options.fakeStore),
  ]);
  serveVoices(app, state);
  servePages(app);
  if (options.fakeStore) serveFakeStore(app, service);
  if (options.testDoor) openTestDoor(app, service, areas);
  if (options.staticDir) serveWebBuild(app, resolve(options.staticDir));

  // On all addresses, so that a phone finds it.
  await app.listen({ port: options.port, host: '0.0.0.0' });
  const address = app.server.address();
  const port = address && typeof address === 'object' ? address.port : options.port;
  const jobTimer = setInterval(() => service.jobs.runDue(clock.now()), JOB_INTERVAL).unref();

  return {
    ...service,
    url: `http://localhost:${port}`,
    async close() {
      clearInterval(jobTimer);
      await service.socket.close();
      await app.close();
      state.save();
      if (temporary) rmSync(temporary, { recursive: true, force: true });
    },
  };
}

/** The browser build may come from another port, and sends some twenty headers of its own. */
function allowBrowsers(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    reply.header('Access-Control-Allow-Origin', '*');
    if (request.method !== 'OPTIONS') return;
    reply.header('Access-Control-Allow-Methods', 'GET, POST, PUT, OPTIONS');
    reply.header('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*');
    reply.header('Access-Control-Max-Age', '600');
    return reply.code(204).send();
  });
}

/** The sign-in's client library announces JSON and sends nothing when it signs somebody out. */
function allowEmptyBodies(app: FastifyInstance) {
  const parse = app.getDefaultJsonParser('error', 'ignore');
  app.removeContentTypeParser('application/json');
  app.addContentTypeParser<string>('application/json', { parseAs: 'string' }, (request, body, done) =>
    body ? parse(request, body, done) : done(null, undefined),
  );
}
