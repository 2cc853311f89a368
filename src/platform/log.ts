/** The device's own log. Only the message of an error goes there: a whole one can carry its request, tokens and all. */
export function logFailure(what: string, error: unknown) {
  // eslint-disable-next-line no-console
  console.warn(`${what}:`, error instanceof Error ? error.message : typeof error);
}
