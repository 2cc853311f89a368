/** Days are texts such as "2026-12-26", and are compared as texts: `new Date` would read them as UTC. */

const twoDigits = (number: number) => String(number).padStart(2, '0');

const dateText = (day: Date) =>
  `${day.getFullYear()}-${twoDigits(day.getMonth() + 1)}-${twoDigits(day.getDate())}`;

export const today = () => dateText(new Date());

export function partsOf(date: string) {
  const [year, month, day] = date.split('-').map(Number) as [number, number, number];
  return { year, month, day };
}

/** "2026-12". */
export const monthOf = (date: string) => date.slice(0, 7);

export type DateRange = 'past' | 'today' | 'future';

export function judgeDateRange(date: string): DateRange {
  const now = today();
  if (date === now) return 'today';
  return date < now ? 'past' : 'future';
}

/** The day that a route names, if its three numbers make one. */
export function dayInRoute(params: { year?: string; month?: string; day?: string }) {
  const [year, month, day] = [Number(params.year), Number(params.month), Number(params.day)];
  const date = dateText(new Date(year, month - 1, day));
  const read = partsOf(date);
  return read.year === year && read.month === month && read.day === day ? date : undefined;
}

/** The first day of the month that lies so many months from this date. */
export function stepMonth(date: string, by: number) {
  const { year, month } = partsOf(date);
  const first = new Date(year, month - 1 + by, 1);
  const dateString = dateText(first);
  return { ...partsOf(dateString), dateString, timestamp: first.getTime() };
}

export type MonthStep = ReturnType<typeof stepMonth>;

/** The month of a date in rows from Sunday to Saturday; the places of neighbouring months are empty. */
export function weeksOf(date: string): (string | undefined)[][] {
  const { year, month } = partsOf(date);
  const blanks = new Date(year, month - 1, 1).getDay();
  const length = new Date(year, month, 0).getDate();
  return Array.from({ length: Math.ceil((blanks + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const day = week * 7 + weekday - blanks + 1;
      return day >= 1 && day <= length ? `${monthOf(date)}-${twoDigits(day)}` : undefined;
    }),
  );
}
