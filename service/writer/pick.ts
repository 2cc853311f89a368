/** A small whole number out of a text, always the same one. */
export function numberOf(text: string): number {
  let sum = 7;
  for (const letter of text) sum = (Math.imul(sum, 31) + letter.codePointAt(0)!) >>> 0;
  return sum;
}

export type Pick = <Item>(slot: string, from: readonly Item[]) => Item;

/**
 * Chooses from lists of at least three. Neighbouring seeds never get the same entry, and all entries come before
 * one returns. After each round the list moves on by one more, so that two lists don't stay in step.
 */
export const picker =
  (owner: string, seed: number): Pick =>
  (slot, from) => {
    const turn = Math.max(0, seed);
    return from[(numberOf(owner + slot) + turn + Math.floor(turn / from.length)) % from.length]!;
  };
