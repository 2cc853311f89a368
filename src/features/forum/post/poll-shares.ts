/**
 * Whole percentages; the last option takes what the others leave. Multiplied before dividing, since in decimals
 * an exact half may round down (23 of 40).
 */
export function pollShares(votes: readonly number[]): number[] {
  const sum = (numbers: readonly number[]) => numbers.reduce((a, b) => a + b, 0);
  const total = sum(votes);
  if (!total) return votes.map(() => 0);
  const others = votes.slice(0, -1).map((count) => Math.round((100 * count) / total));
  return [...others, Math.max(0, 100 - sum(others))];
}
