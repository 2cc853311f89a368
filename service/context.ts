import type { FastifyRequest } from 'fastify';

import type { Clock } from './clock';
import type { Call } from './http/answer';
import type { JobRunner } from './jobs';
import type { LogServer } from './servers/log-server';
import type { openSocketServer } from './servers/socket';
import type { State } from './state';
import type { FaultInjector } from './testing/fault-injector';

export interface Options {
  /** The address that it listens on. */
  host: string;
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
  /** The paths of the kept pictures. */
  filePaths: () => string[];
  clock: Clock;
  jobs: JobRunner;
  /** Newest first. */
  mails: Mail[];
  logServer: LogServer;
  faults: FaultInjector;
  socket: ReturnType<typeof openSocketServer>;
  mail: (mail: Omit<Mail, 'at'>) => void;
  callOf: (request: FastifyRequest) => Call;
  /** Back to fresh sample data. */
  reset: () => void;
}
