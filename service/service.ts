/*
 * Starts the whole service from a set of options: it builds the stored state and the clock, ties
 * them to jobs, mail, sockets and files in one service object, registers the routes on a Fastify
 * app and then listens. Calls for requests, jobs and sample data come out of the same function, so
 * they share one state and one clock. The object handed back adds the reachable address and a
 * close method, which writes the state before it waits for anything.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import type { Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';

import Fastify from 'fastify';

import { areas } from './areas';
import { payment } from './areas/payment';
import { Clock } from './clock';
import type { Options, Service } from './context';
import type { Call } from './http/answer';
import { serveApi } from './http/api';
import { text } from './http/input';
import { BODY_LIMIT, readJsonBodies } from './http/json-body';
import { allowOwnPages } from './http/origins';
import { JobRunner } from './jobs';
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
import { State } from './state';
import { FaultInjector } from './testing/fault-injector';
import { openTestDoor } from './testing/test-door';

/** How often the service looks for due jobs, in milliseconds. */
const JOB_INTERVAL = 200;

/**
 * Port 0 lets the system pick a free port, and an empty dataFile keeps the state in memory only.
 */
const defaults: Options = {
  host: '127.0.0.1',
  port: 0,
  dataFile: '',
  staticDir: '',
  testDoor: false,
  testAccounts: true,
  fakeStore: false,
  say: () => {},
};

/** How a browser on this machine reaches what listens on that address. */
function nameOf(host: string) {
  // Wildcard addresses are for listening, not for visiting. Another IPv6 address gets brackets, so
  // that its colons don't run into the port: ::1 becomes [::1].
  if (['127.0.0.1', '0.0.0.0', '::'].includes(host)) return 'localhost';
  return host.includes(':') ? `[${host}]` : host;
}

export async function startService(given: Partial<Options> = {}) {
  const options = { ...defaults, ...given };
  const app = Fastify({ forceCloseConnections: true, bodyLimit: BODY_LIMIT });
  const state = new State(options.dataFile, options.say);
  const clock = new Clock();
  allowOwnPages(app, options.host);
  readJsonBodies(app);
  // Without a data file, uploads go to a fresh temporary folder that close deletes. With
  // /srv/data.json they stay in /srv/files.
  const temporary = options.dataFile ? '' : mkdtempSync(join(tmpdir(), 'kivotalk-'));
  const files = new Files(app, state, temporary || resolve(dirname(options.dataFile), 'files'));

  /** Jobs and sample data run without a request, so they have no headers. */
  const newCall = ({ origin = '', timeZone = 'UTC', headers = {} }: Partial<Call> = {}): Call => ({
    state,
    now: clock.now(),
    headers,
    timeZone,
    origin,
    // Without an origin, as for sample data, this gives a path from the root, such as
    // /files/a.png.
    picture: (path) => (path ? `${origin}/files/${path}` : ''),
    emitTo: service.socket.emitTo,
    forgetUser(userId) {
      files.removeAllOf(userId);
      // Session rows hold the user's id, so they go too, and tokens already handed out stop
      // working.
      state.forget(userId);
      service.socket.disconnect(userId);
    },
  });

  const service: Service = {
    options,
    state,
    filePaths: files.paths,
    clock,
    jobs: new JobRunner(
      state,
      areas.flatMap((area) => area.jobs ?? []),
      newCall,
      options.say,
    ),
    mails: [],
    logServer: new LogServer(app, clock.now, options.testDoor),
    faults: new FaultInjector(),
    socket: openSocketServer(app.server, state, clock.now, options.host),
    // Newest first, stamped by the service's clock. The hosted sign-in counts this list to limit
    // its codes.
    mail(mail) {
      service.mails.unshift({ ...mail, at: clock.now() });
      options.say(`\nMail to ${mail.to}: ${mail.subject}\n  ${mail.text}\n`);
    },
    callOf: (request) =>
      newCall({
        origin: `${request.protocol}://${request.host}`,
        timeZone: knownZone(text(request.headers.timezone)),
        headers: request.headers as Call['headers'],
      }),
    // The clock goes back first, because the sample data is dated by it. Clearing the state also
    // drops the signing key and the sessions, so earlier tokens no longer count.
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
  // A call reads service.socket, so this has to wait until the service object is complete.
  fillSampleData(newCall(), areas);

  if (options.testDoor) service.faults.watch(app, clock);
  files.takeUploads(service);
  serveHostedSignIn(app, service);
  const answers = [...areas.flatMap((area) => area.answers), ...poster(files), payment(options.fakeStore)];
  serveApi(app, service, answers);
  serveVoices(app, state);
  servePages(app);
  if (options.fakeStore) serveFakeStore(app, service);
  if (options.testDoor) openTestDoor(app, service, areas);
  if (options.staticDir) serveWebBuild(app, resolve(options.staticDir));

  const connections = new Set<Socket>();
  // Closed connections leave the set, so close destroys just those still open.
  app.server.on('connection', (one) => connections.add(one.once('close', () => connections.delete(one))));
  await app.listen({ port: options.port, host: options.host });
  // With port 0 the real port is known only after listening, so it is read back for the url.
  const address = app.server.address();
  const port = address && typeof address === 'object' ? address.port : options.port;
  // The interval runs in real time, but what is due goes by the service's clock. Through unref the
  // timer alone doesn't keep the process alive.
  const jobTimer = setInterval(() => service.jobs.runDue(clock.now()), JOB_INTERVAL).unref();

  return {
    ...service,
    answers,
    url: `http://${nameOf(options.host)}:${port}`,
    async close() {
      clearInterval(jobTimer);
      // A browser keeps unused ones in reserve, and a phone may be asleep: their end would take a minute.
      for (const connection of connections) connection.destroy();
      // Before anything is waited for: nobody gets an answer any more, and whoever is impatient kills the process.
      state.save();
      await service.socket.close();
      await app.close();
      if (temporary) rmSync(temporary, { recursive: true, force: true });
    },
  };
}
