import type { Caret } from './use-caret';

/**
 * Writes `value` at the caret, or in place of the selection. Gives the new text and the new place of the caret:
 * `offset` into the value, behind it when left out.
 */
export function insertAt(text: string, { start, end }: Caret, value: string, offset = value.length) {
  const before = text.slice(0, start);
  return { text: before + value + text.slice(end), caret: before.length + offset };
}
