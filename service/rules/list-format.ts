import type { Call } from '../http/answer';

/** For lists: the time of day for today, else the day (with its year, if that is over), where the caller lives. */
export function shownTime(at: number, { now, timeZone }: Call) {
  const day = (time: number) => new Date(time).toLocaleDateString('en', { timeZone, dateStyle: 'medium' });
  return day(at) === day(now)
    ? new Date(at).toLocaleTimeString('en-GB', { timeZone, timeStyle: 'short' })
    : day(at).replace(`, ${day(now).slice(-4)}`, '');
}

/** For lists: the beginning of a message in one line, without the marks of actions. */
export const shownText = (content: string) => content.replace(/\*/g, '').replace(/\s+/g, ' ').slice(0, 200);
