import { post } from '../endpoint';
import type { ByForm, InConversation, Items, Paging } from './fields';

/** In UTF-16 units. */
export const LONGEST_MEMORY = 200;

export type MemoryTag = 'important' | null;

export interface MemoryRecord {
  id: string;
  content: string;
  /** Ready to show. */
  date: string;
  tag: MemoryTag;
}

export interface MemorySlots {
  /** Slots in use: all memories of the conversation, whatever the filter. */
  total?: number;
  slotNum?: number;
  /** The free slots: one number, or one for each affinity level. */
  slotNumShow?: number | number[];
  /** Hearts for one more slot. */
  memoryCost?: number;
}

export type MemoryListPage = MemorySlots & Partial<Items<MemoryRecord>>;

export const getMemoryListBySortApi = post<InConversation & Paging & { tag: string }, MemoryListPage>(
  '/api/app/memory/getMemoryListBySortApi',
);
export const createMemoryApi = post<InConversation & ByForm & { content: string }>(
  '/api/app/memory/createMemoryApi',
);
export const editMemoryApi = post<{ memoryId: string; content: string }>('/api/app/memory/editMemoryApi');
export const deleteMemoryApi = post<{ memoryId: string }>('/api/app/memory/deleteMemoryApi');
export const changeMemoryImportantApi = post<{ memoryId: string; tag: MemoryTag }>(
  '/api/app/memory/changeMemoryImportantApi',
);
export const purchaseMemorySlotApi = post<InConversation, { slotNum: number; kivo_num: number }>(
  '/api/app/memory/purchaseMemorySlotApi',
);
