import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { paidCall } from '@/actions/paid-call';
import { currentUserId } from '@/actions/user';
import {
  changeMemoryImportantApi,
  deleteMemoryApi,
  getMemoryListBySortApi,
  purchaseMemorySlotApi,
  type MemoryRecord,
  type MemorySlots,
  type MemoryTag,
} from '@/core/api/memory';
import { appEvents } from '@/core/app-events';
import { CODES } from '@/core/codes';
import { NO_REPLY, type ApiResponse } from '@/core/endpoint';
import { withTimeout } from '@/core/timing';
import { failureText, sayError } from '@/core/toast';
import { usePagedList } from '@/ui/lists/use-paged-list';

const PAGE_SIZE = 20;

export const isFull = ({ total = 0, slotNum = Infinity }: MemorySlots) => total >= slotNum;

interface Options {
  convId: string;
  roleId: string;
  /** A value of "memory.options". */
  filter: string;
  /** After each page that came. */
  onLoaded: () => void;
}

/** The memories of one conversation, its slots (unknown until a page has come), and what is done to them. */
export function useMemories({ convId, roleId, filter, onLoaded }: Options) {
  const [slots, setSlots] = useState<MemorySlots>();
  const lastReply = useRef<ApiResponse<MemorySlots | null>>(NO_REPLY);
  const ids = () => ({ convId, roleId, userId: currentUserId() });

  const load = async (page: number) => {
    const reply = await getMemoryListBySortApi({ ...ids(), tag: filter, page, pageSize: PAGE_SIZE });
    lastReply.current = reply;
    if (reply.code !== 0) return undefined;
    const { items: rows, ...counts } = reply.data ?? {};
    const items = rows ?? [];
    setSlots((known) => ({ ...known, ...counts }));
    onLoaded();
    return { items, ended: items.length < PAGE_SIZE };
  };
  const list = usePagedList<MemoryRecord>({ load, idOf: ({ id }) => id, of: filter });
  const reload = useEffectEvent(() => void list.reload());
  useEffect(() => appEvents.on('memory-refresh', () => reload()), []);

  /** Loads them first if need be: a guess could sell a slot that nobody needs. Undefined after a failure. */
  const knownSlots = async () => {
    if (slots) return slots;
    await withTimeout(list.reload(), undefined);
    const { code, data } = lastReply.current;
    if (code === 0) return data ?? {};
    sayError(failureText(code));
    return undefined;
  };

  /** Tells whether there is one more. */
  const purchaseSlot = async () => {
    const { code, data } = await paidCall({
      call: () => purchaseMemorySlotApi(ids()),
      balance: ({ kivo_num }) => kivo_num,
      failure: failureText,
      forget: () => setSlots(undefined),
      reload: async () => {
        await list.reload();
        return lastReply.current.code !== CODES.no_reply;
      },
    });
    if (code === 0) setSlots((known) => ({ ...known, slotNum: data?.slotNum }));
    return code === 0;
  };

  const remove = async (memoryId: string) => {
    if (!(await isDone(deleteMemoryApi({ memoryId })))) return;
    list.remove(memoryId);
    setSlots((known) => ({ ...known, total: (known?.total ?? 1) - 1 }));
  };

  const setTag = async (memoryId: string, tag: MemoryTag) => {
    if (await isDone(changeMemoryImportantApi({ memoryId, tag }))) list.change(memoryId, { tag });
  };

  return { list, slots, knownSlots, purchaseSlot, remove, setTag };
}

/** Not optimistic: nobody may believe that a private memory is gone while the service still has it. */
async function isDone(call: Promise<ApiResponse>) {
  const { code } = await withTimeout(call, NO_REPLY);
  if (code !== 0) sayError(failureText(code));
  return code === 0;
}
