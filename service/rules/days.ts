import type { Call } from '../http/answer';

export const DAY = 24 * 3600_000;

/** A zone that a caller made up must not break the call. */
export function knownZone(timeZone: string): string {
  try {
    return new Intl.DateTimeFormat('en', { timeZone }).resolvedOptions().timeZone;
  } catch {
    return 'UTC';
  }
}

/** "2026-12-26". */
export const dayOf = (at: number, timeZone: string) => new Date(at).toLocaleDateString('sv', { timeZone });

/** The number of the day on which a moment falls where the caller lives; the next day has the next number. */
export const dayNumber = ({ now, timeZone }: Pick<Call, 'now' | 'timeZone'>, at = now) =>
  Date.parse(dayOf(at, timeZone)) / DAY;
