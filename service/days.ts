import type { Call } from './answer';

const DAY_MS = 24 * 3600_000;

/** A zone that a caller made up must not break the call. */
export function knownZone(timeZone: string): string {
  try {
    return new Intl.DateTimeFormat('en', { timeZone }).resolvedOptions().timeZone;
  } catch {
    return 'UTC';
  }
}

/** The number of the day on which a moment falls where the caller lives; the next day has the next number. */
export const dayNumber = ({ now, timeZone }: Pick<Call, 'now' | 'timeZone'>, at = now) =>
  Date.parse(new Date(at).toLocaleDateString('sv', { timeZone: knownZone(timeZone) })) / DAY_MS;
