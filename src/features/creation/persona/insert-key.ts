import type { Caret } from '@/ui/form/use-caret';

/** Writes a key in place of the selection, at the start of a line. Gives the new text and where the key ends. */
export function insertKey(text: string, { start, end }: Caret, key: string) {
  const before = text.slice(0, start);
  const written = before && !before.endsWith('\n') ? `${before}\n${key}` : before + key;
  return { text: written + text.slice(end), caret: written.length };
}
