/*
 * Keeps the notes that a character remembers about the user in one conversation, within a limited
 * number of slots. Requests about the list, a new memory or a slot find their conversation through
 * meantConversation; requests about an existing memory find it by its id and check the owner
 * instead. New and edited texts pass through the same length check. Room is judged at creation,
 * and buying a slot raises a counter on the conversation that slotCount then reports. Samples and
 * seeds add memories directly, without the length or room checks.
 */
import { randomUUID } from 'node:crypto';

import {
  changeMemoryImportantApi,
  createMemoryApi,
  deleteMemoryApi,
  editMemoryApi,
  getMemoryListBySortApi,
  LONGEST_MEMORY,
  purchaseMemorySlotApi,
} from '../../src/core/api/memory';
import type { Area, DoorCall } from '../area';
import { answer, type UserCall } from '../http/answer';
import { list, pageOf, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import {
  addMemory,
  FREE_SLOTS,
  isFull,
  memories,
  memoriesOf,
  slotCount,
  SLOTS_BY_LEVEL,
  slotsOf,
} from '../records/memories';
import { meantConversation, roleNamed } from '../rules/chat-history';
import { createOnce } from '../rules/create-once';
import { DAY } from '../rules/days';
import { balance, charge } from '../rules/ledger';
import { deleteOwn, ownRow } from '../rules/own-row';
import { conversationNamed, userNamed } from '../testing/test-door';
import { noteOf } from '../writer/memories';

const SLOT_COST = 20;

/** Days ago, and what was remembered then; the first is important. */
const SAMPLES: [number, (name: string) => string][] = [
  [0, (name) => `${name} takes tea without sugar and always lets it go cold.`],
  [0, (name) => noteOf(name, 'I have a cat called Miso who sleeps on my keyboard.')],
  [2, (name) => `We promised each other to watch the first snow together. ${name} brings the blanket.`],
  [5, (name) => noteOf(name, 'I like rainy days, as long as I am on the right side of the window.')],
];

const ownMemory = (call: UserCall, memoryId: unknown) =>
  ownRow(call, memories(call.state), memoryId) ?? refuse(400, 'There is no such memory.');

/**
 * Returns the text if it may be stored, and refuses an empty or too long one. The length counts
 * UTF-16 units, so an emoji can take two or more.
 */
function written(sent: unknown) {
  const content = text(sent);
  if (!content || content.length > LONGEST_MEMORY)
    refuse(400, `A memory has 1 to ${LONGEST_MEMORY} characters.`);
  return content;
}

/** What a character keeps in mind in one conversation, and the slots that it takes. */
export const memoryList: Area = {
  answers: [
    answer(getMemoryListBySortApi, (body, call) => {
      const { state, user, timeZone } = call;
      const conversation = meantConversation(call, body);
      const all = memoriesOf(state, conversation.id);
      // The filter narrows the rows alone. With 8 memories, 3 of them important, the important
      // list pages through 3 while total still says 8.
      const shown = body.tag === 'important' ? all.filter(({ tag }) => tag) : all;
      return {
        items: pageOf(shown, body).map(({ id, content, tag, at }) => ({
          id,
          content,
          tag,
          date: new Date(at).toLocaleDateString('en', { timeZone, dateStyle: 'medium' }),
        })),
        total: all.length,
        slotNum: slotCount(call, conversation),
        slotNumShow: user.memory_group === 'B' ? SLOTS_BY_LEVEL.map(({ free }) => free) : FREE_SLOTS,
        memoryCost: SLOT_COST,
      };
    }),

    answer(createMemoryApi, (body, call) => {
      const conversation = meantConversation(call, body);
      const content = written(body.content);
      // Written anew after a lost reply, it needs no second slot.
      if (memoriesOf(call.state, conversation.id).some((memory) => memory.content === content)) return null;
      // The room check sits inside the callback so that it applies to adding a memory, and a
      // repeat that createOnce answers with the earlier one is not refused for a list that this
      // very memory filled.
      const memory = createOnce(call, memories(call.state), body, () => {
        if (isFull(call, conversation)) refuse(400, 'Memory is full. Delete a memory or buy a slot.');
        return addMemory(call.state, conversation, { content, at: call.now });
      });
      // Changes nothing for a memory just added. It matters when createOnce returns an earlier
      // one, which then takes the text sent last.
      memory.content = content;
      return null;
    }),

    answer(editMemoryApi, ({ memoryId, content }, call) => {
      // The memory is looked up before the text is checked, and a refused text leaves the old one
      // in place because the assignment is not reached.
      ownMemory(call, memoryId).content = written(content);
      return null;
    }),

    answer(deleteMemoryApi, ({ memoryId }, call) => deleteOwn(call, memories(call.state), memoryId)),

    answer(changeMemoryImportantApi, ({ memoryId, tag }, call) => {
      // Null takes the mark away. A tag left out is undefined, which is refused and does not count
      // as null.
      ownMemory(call, memoryId).tag =
        tag === 'important' || tag === null ? tag : refuse(400, 'There is no such tag.');
      return null;
    }),

    answer(purchaseMemorySlotApi, (body, call) => {
      const { state, user, now } = call;
      const conversation = meantConversation(call, body);
      const reason = `Memory slot for ${roleNamed(call, conversation.roleId).role_name}`;
      // A random key makes each purchase a charge of its own, so a user can buy several slots for
      // one conversation. The charge comes before the counter goes up: if it throws, no slot is
      // added.
      charge(state, user.id, { key: `memory-slot:${randomUUID()}`, amount: SLOT_COST, reason, at: now });
      slotsOf(state, conversation).bought += 1;
      return { slotNum: slotCount(call, conversation), kivo_num: balance(state, user.id) };
    }),
  ],
  // Fills the first chat alone and does nothing for a user without one.
  sample({ state, user }, [chat]) {
    if (!chat) return;
    const name = user.user_name.split(' ')[0]!;
    // Taking the index off as milliseconds keeps memories of the same day apart: the first two
    // samples fall at last_at and last_at - 1, so the order of SAMPLES holds.
    for (const [index, [daysAgo, content]] of SAMPLES.entries())
      addMemory(state, chat, {
        content: content(name),
        at: chat.last_at - daysAgo * DAY - index,
        tag: index ? null : 'important',
      });
  },
  seeds: { memories: seedMemories },
};

/** `memories` (`content`, `daysAgo`, `tag`), newest first, for a conversation; `slots` sets how many it has room for. */
function seedMemories(...given: Parameters<DoorCall>) {
  const [body, service] = given;
  const { state, clock } = service;
  const conversation = conversationNamed(...given);
  const now = clock.now();
  // The index again separates rows of the same day by a millisecond, the earlier row being the
  // newer.
  for (const [index, row] of (list(body.memories) as Record<string, unknown>[]).entries())
    addMemory(state, conversation, {
      content: text(row.content),
      at: now - whole(row.daysAgo) * DAY - index,
      tag: row.tag ? 'important' : null,
    });
  // The number of slots also depends on the user, so the present count is worked out first and the
  // difference goes to the bought ones. A count of 10 with slots at 15 adds 5.
  const count = slotCount({ state, user: userNamed(body, service) }, conversation);
  slotsOf(state, conversation).bought += whole(body.slots, count) - count;
}
