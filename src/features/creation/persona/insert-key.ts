import { insertAt } from '@/ui/form/insert-at';
import type { Caret } from '@/ui/form/use-caret';

/** Writes a key in place of the selection, at the start of a line. Gives the new text and where the key ends. */
export function insertKey(text: string, selection: Caret, key: string) {
  const before = text.slice(0, selection.start);
  return insertAt(text, selection, before && !before.endsWith('\n') ? `\n${key}` : key);
}
