/** A small whole number out of a text, always the same one. */
export function numberOf(text: string): number {
  let sum = 7;
  for (const letter of text) sum = (Math.imul(sum, 31) + letter.codePointAt(0)!) >>> 0;
  return sum;
}

/** The numbers of all entries that somebody has read, and of all pairs that followed each other; the latest last. */
export type Read = number[];

/** The entries of `more` come when those of `from` have been read. */
export type Pick = <Item>(slot: string, from: readonly Item[], more?: readonly Item[]) => Item;

/** Functions are entries too, but no JSON. */
const numberOfEntry = (entry: unknown) =>
  numberOf(typeof entry === 'function' ? String(entry) : JSON.stringify(entry));

/**
 * Chooses the parts of one text from lists of at least three, and notes them in `read`: an entry comes back only when
 * the others were used. Two that have followed each other wait for other company, or else lists of the same length
 * would stay in step and soon give the whole text again. Without `read`, neighbouring seeds never get the same entry.
 */
export function picker(owner: string, seed: number, read: Read = []): Pick {
  let before = 0;
  return (slot, from, more = []) => {
    const turn = Math.max(0, seed);
    const first = (numberOf(owner + slot) + turn + Math.floor(turn / from.length)) % from.length;
    const inTurn = [...from.slice(first), ...from.slice(0, first), ...more];
    const options = inTurn.map((entry) => {
      const alone = numberOfEntry(entry);
      const joined = before ? numberOf(`${before} ${alone}`) : alone;
      return { entry, alone, joined, ages: [read.indexOf(joined), read.indexOf(alone)] as const };
    });
    options.sort(({ ages: a }, { ages: b }) => a[0] - b[0] || a[1] - b[1]);
    const { entry, alone, joined } = options[0]!;
    for (const number of [joined, alone]) {
      if (read.includes(number)) read.splice(read.indexOf(number), 1);
      read.push(number);
    }
    before = alone;
    return entry;
  };
}
