/** 940, 48.2K, 1.8M: counts as people read them. */
export function compact(count: number): string {
  if (count < 1000) return String(count);
  const [size, letter] = count < 999_950 ? [1000, 'K'] : [1_000_000, 'M'];
  return `${(count / size).toFixed(1).replace('.0', '')}${letter}`;
}
