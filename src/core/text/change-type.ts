/** Which way a trend figure points. */
export type ChangeType = 'equal' | 'add' | 'reduce';

/** For percentages, which come without a plus sign. */
export function getChangeTypeCent(change?: string | null): ChangeType {
  if (!change || change === '0.0%') return 'equal';
  return change.startsWith('-') ? 'reduce' : 'add';
}

/** For counts, where only a sign tells of a change. */
export function getChangeTypeNum(change?: string | number | null): ChangeType {
  const sign = String(change ?? '')[0];
  if (sign === '+') return 'add';
  return sign === '-' ? 'reduce' : 'equal';
}
