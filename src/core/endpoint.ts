import { CODES } from './codes';

/**
 * One line describes one operation of the backend: `export const askApi = post<AskBody, AskReply>('/api/go/chat/ask')`.
 * The app calls it; the local service writes its handler against the same line. Nothing here knows React Native,
 * so the service can import the tables: the function that really sends is handed in when the app starts.
 */
export interface ApiResponse<Data = unknown> {
  /** 0 is success, 401 ends the session; see `CODES` for the others. */
  code: number;
  msg: string | null;
  data: Data;
}

/** Stands for a reply that did not come in time. */
export const NO_REPLY: ApiResponse<null> = { code: CODES.no_reply, msg: null, data: null };

export interface ApiRequest {
  url: string;
  method: 'GET' | 'POST';
  data?: unknown;
  baseURL?: string;
  headers?: Record<string, string>;
  /** Milliseconds after which the call counts as failed. */
  timeout?: number;
}

export type Sender = (call: ApiRequest) => Promise<ApiResponse>;

export interface Endpoint<Body, Data> {
  (...body: undefined extends Body ? [body?: Body] : [body: Body]): Promise<ApiResponse<Data | null>>;
  readonly path: string;
  readonly method: 'GET' | 'POST';
}

interface Options<Body> {
  /** What really goes out: defaults, a forced time zone, renamed fields. */
  body?: (given: Body) => unknown;
  /** Another server than the API host. */
  server?: keyof typeof servers;
  timeout?: number;
}

const servers = { poster: '' };
let send: Sender = () => Promise.reject(new Error('No sender: the app has not started'));

export function setSender(sender: Sender, addresses: typeof servers) {
  send = sender;
  Object.assign(servers, addresses);
}

function endpoint<Body, Data>(
  method: 'GET' | 'POST',
  path: string,
  options: Options<Body>,
): Endpoint<Body, Data> {
  const call = (given?: Body) =>
    send({
      url: path,
      method,
      ...(method === 'POST' && { data: options.body ? options.body(given as Body) : (given ?? {}) }),
      ...(options.server && { baseURL: servers[options.server] }),
      ...(options.timeout && { timeout: options.timeout }),
    }) as Promise<ApiResponse<Data | null>>;
  return Object.assign(call, { path, method }) as Endpoint<Body, Data>;
}

export const post = <Body, Data = unknown>(path: string, options: Options<Body> = {}) =>
  endpoint<Body, Data>('POST', path, options);

export const get = <Data = unknown>(path: string) => endpoint<undefined, Data>('GET', path, {});
