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

/** Counts in the calendar, where every day has the same length. */
export const dayAfter = (date: string, days = 1) => dayOf(Date.parse(date) + days * DAY, 'UTC');

export function partsOfDay(date: string) {
  const [year, month, day] = date.split('-').map(Number) as [number, number, number];
  return { year, month, day };
}

/** The moment at which the clocks of a zone show "10:00", say, on that day. */
export function momentOf(date: string, time: string, timeZone: string) {
  const offsetAt = (at: number) => Date.parse(`${new Date(at).toLocaleString('sv', { timeZone })}Z`) - at;
  const shown = Date.parse(`${date}T${time}Z`);
  // Twice, since daylight saving time may begin or end between the first guess and the moment.
  return shown - offsetAt(shown - offsetAt(shown));
}

export const WEEK = 7 * DAY;

/** Weeks begin on Monday in UTC, for everybody alike, since they compare people. Day 0 was a Thursday. */
export const weekOf = (at: number) => Math.floor((at + 3 * DAY) / WEEK);

export const weekStart = (week: number) => week * WEEK - 3 * DAY;
