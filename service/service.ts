import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';

import Fastify, { type FastifyInstance, type FastifyRequest } from 'fastify';

import type { Call } from './answer';
import { serveApi } from './api';
import { areas } from './areas';
import { Clock } from './clock';
import { serveFakeStore } from './fake-store';
import { Files } from './files';
import { text } from './input';
import { Interference } from './interference';
import { servePages } from './pages';
import { payment } from './payment';
import { poster } from './poster';
import { Received } from './received';
import { users } from './records/users';
import { fillSampleData } from './sample-data';
import { serveHostedSignIn } from './sign-in/hosted';
import { endSessions } from './sign-in/sessions';
import { openSocketServer } from './socket';
import { State } from './state';
import { openTestDoor } from './test-door';
import { serveVoices } from './voice';
import { serveWebBuild } from './web-build';

export interface Options {
  /** 0 takes a free one. */
  port: number;
  /** Where the state is kept between runs; empty: in memory only. */
  dataFile: string;
  /** The exported browser build, served from the same address; empty: none. */
  staticDir: string;
  testDoor: boolean;
  /** Lets the browser build's account picker sign in without an outside provider. */
  testAccounts: boolean;
  /** Plays app store and advertisement vendor for the browser build, and credits what is bought there. */
  fakeStore: boolean;
  /** Tells whoever started it by hand what goes on. */
  say: (line: string) => void;
}

export interface Mail {
  to: string;
  subject: string;
  text: string;
  /** The code in it. */
  code: string;
  at: number;
}

export interface Service {
  options: Options;
  state: State;
  clock: Clock;
  /** Newest first. */
  mails: Mail[];
  received: Received;
  interference: Interference;
  socket: ReturnType<typeof openSocketServer>;
  mail: (mail: Omit<Mail, 'at'>) => void;
  signOut: (userId: string) => void;
  callOf: (request: FastifyRequest) => Call;
  /** Back to fresh sample data. */
  reset: () => void;
}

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

  const service: Service = {
    options,
    state,
    clock,
    mails: [],
    received: new Received(app, clock.now),
    interference: new Interference(app, clock),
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
    callOf(request) {
      const origin = `${request.protocol}://${request.host}`;
      return {
        state,
        now: clock.now(),
        headers: request.headers as Call['headers'],
        timeZone: text(request.headers.timezone) || 'UTC',
        origin,
        picture: (path) => (path ? `${origin}/files/${path}` : ''),
        emitTo: service.socket.emitTo,
        signOut: service.signOut,
        after: (ms, run) => clock.after(ms, run),
      };
    },
    reset() {
      clock.reset();
      service.interference.reset();
      service.received.reset();
      service.socket.disconnect();
      service.mails = [];
      state.clear();
      fillSampleData(state, clock.now());
    },
  };
  fillSampleData(state, clock.now());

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

  return {
    ...service,
    url: `http://localhost:${port}`,
    async close() {
      await service.socket.close();
      await app.close();
      clock.reset();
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
