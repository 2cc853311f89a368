/** 1 when the first version is newer, -1 when it is older. A missing part counts as 0, so 1.2 equals 1.2.0. */
export function compareVersion(first: string, second: string): 1 | -1 | 0 {
  const a = first.split('.').map(Number);
  const b = second.split('.').map(Number);
  for (let i = 0; i < Math.max(a.length, b.length); i++) {
    const difference = (a[i] ?? 0) - (b[i] ?? 0);
    if (difference > 0) return 1;
    if (difference < 0) return -1;
  }
  return 0;
}
