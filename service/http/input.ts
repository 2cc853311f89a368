/** Readers for fields that came from outside: whatever was sent, a value of the wanted kind comes out. */

export const text = (value: unknown, longest = 20_000): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value).slice(0, longest) : '';

export function whole(value: unknown, fallback = 0): number {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return Number.isSafeInteger(number) ? (number as number) : fallback;
}

export const list = (value: unknown): unknown[] => (Array.isArray(value) ? value.slice(0, 1000) : []);

export const texts = (value: unknown): string[] =>
  list(value)
    .map((item) => text(item))
    .filter(Boolean);

export const pageSize = (value: unknown, fallback = 20) => Math.min(Math.max(whole(value, fallback), 1), 100);

/** The asked-for page of a list; an empty one after the end. */
export function pageOf<Row>(rows: Row[], body: { page?: unknown; pageSize?: unknown }): Row[] {
  const size = pageSize(body.pageSize);
  const start = (Math.max(whole(body.page, 1), 1) - 1) * size;
  return rows.slice(start, start + size);
}
