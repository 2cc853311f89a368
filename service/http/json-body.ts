import type { FastifyInstance } from 'fastify';

/** Bytes. Uploads have a limit of their own. */
export const BODY_LIMIT = 1_000_000;
const DEEPEST = 32;

const isNested = (value: unknown): value is object => typeof value === 'object' && value !== null;

const isDeeperThan = (value: unknown, depth: number): boolean =>
  isNested(value) && (depth === 0 || Object.values(value).some((item) => isDeeperThan(item, depth - 1)));

const badRequest = (message: string) => Object.assign(new Error(message), { statusCode: 400 });

/** For JSON inside a text, which the parser of bodies does not see: it may be no deeper than a body. */
export function parseJson(sent: string): unknown {
  const value: unknown = JSON.parse(sent);
  if (isDeeperThan(value, DEEPEST)) throw badRequest('This is nested too deeply.');
  return value;
}

/** Routes get an object, or no body: the sign-in's client library announces JSON and sends nothing at a sign-out. */
export function readJsonBodies(app: FastifyInstance) {
  const parse = app.getDefaultJsonParser('error', 'ignore');
  app.removeContentTypeParser(['application/json', 'text/plain']);
  app.addContentTypeParser<string>('application/json', { parseAs: 'string' }, (request, sent, done) => {
    if (!sent) return done(null, undefined);
    return parse(request, sent, (problem, body: unknown) => {
      if (problem) done(problem);
      else if (!isNested(body) || Array.isArray(body)) done(badRequest('The body has to be an object.'));
      // Whatever walks through the body later would run out of stack.
      else if (isDeeperThan(body, DEEPEST)) done(badRequest('The body is nested too deeply.'));
      else done(null, body);
    });
  });
}
