import { createHmac, timingSafeEqual } from 'node:crypto';

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const seal = (text: string, key: string) => createHmac('sha256', key).update(text).digest('base64url');

/** A JSON Web Token: the form that the hosted sign-in's client library expects. */
export function sign(claims: object, key: string): string {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${text}.${seal(text, key)}`;
}

/** The claims of a token that this service signed, else nothing. When it ends is the caller's business. */
export function readSigned<Claims>(token: string, key: string): Claims | undefined {
  const end = token.lastIndexOf('.');
  const expected = Buffer.from(seal(token.slice(0, end), key));
  const given = Buffer.from(token.slice(end + 1));
  if (end < 0 || given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  return JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString()) as Claims;
}
