import type { MemoryRecord } from '@/core/api/memory';

export interface MemoryDateGroup {
  date: string;
  groups: MemoryRecord[];
}

/** Each date once, in the order in which the dates first come. */
export function groupByDate(memories: readonly MemoryRecord[]): MemoryDateGroup[] {
  const dates = [...new Set(memories.map(({ date }) => date))];
  return dates.map((date) => ({ date, groups: memories.filter((memory) => memory.date === date) }));
}
