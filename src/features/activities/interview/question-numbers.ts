import type { InterviewQaItem } from '@/core/api/activity-records';

/** Each item with the number of questions up to and including it. */
export function numbered(qa: InterviewQaItem[] | null | undefined) {
  let number = 0;
  return (qa ?? []).map((item) => ({ ...item, number: item.role === 'question' ? ++number : number }));
}
