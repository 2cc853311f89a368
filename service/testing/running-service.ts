/** The set-up of the service's own tests, which call it over HTTP. */
import type { Options } from '../context';
import { startService } from '../service';

declare const nodeFetch: typeof fetch;

/** The one that the current test talks to. */
export let service: Awaited<ReturnType<typeof startService>>;

const start = async (options: Partial<Options> = {}) =>
  void (service = await startService({ testDoor: true, ...options }));

export const restart = (options?: Partial<Options>) => service.close().then(() => start(options));

/** Gives each test of the file a service of its own. */
export function serveEachTest(options?: Partial<Options>) {
  beforeEach(() => start(options));
  afterEach(() => service.close());
}

export const post = (path: string, body: object = {}, headers = {}) =>
  nodeFetch(service.url + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify(body),
  }).then((reply) => reply.json());

export const door = (name: string, body?: object) => post(`/test-door/${name}`, body);

/** Makes a user with these fields, for whom `send` calls. It signs in anew each time, since tests move the clock. */
export async function newPerson(email: string, fields = {}, moreHeaders = {}) {
  const login = { email, password: 'secret' };
  const { id }: { id: string } = await door('user', { ...login, ...fields });
  const headers = async () => {
    const { access_token } = await post('/auth/v1/token?grant_type=password', login);
    return { 'Authorization-Token': access_token as string, ...moreHeaders };
  };
  return {
    id,
    headers,
    send: async (path: string, body?: object) => post(path, body, await headers()),
    hearts: async (): Promise<number> => (await door('user', { email })).messages,
  };
}
