import { randomUUID } from 'node:crypto';

import { LONGEST_MEMORY, type MemoryTag } from '../../src/core/api/memory';
import type { UserCall } from '../http/answer';
import { table, type State } from '../state';
import { heardEach } from '../writer/hearing';
import { noteOf, toldAboutSelf } from '../writer/memories';
import { saidIn, type Conversation } from './conversations';

export interface Memory {
  id: string;
  userId: string;
  convId: string;
  content: string;
  tag: MemoryTag;
  at: number;
}

export const memories = table<Memory>('memories');

/** Under "user>character" and without a `convId`: slots outlive a reset and a deleted conversation. */
const slots = table<{ userId: string; bought: number; bestScore: number }>('memorySlots');

export const FREE_SLOTS = 15;

/** The free slots of `memory_group` "B", which grow with the affinity. */
export const SLOTS_BY_LEVEL = [
  { score: 0, free: 3 },
  { score: 20, free: 6 },
  { score: 100, free: 9 },
  { score: 500, free: 12 },
  { score: 2000, free: 15 },
];

/** The character takes a note at every so many messages of the user. */
const NOTE_EVERY = 6;

/** Newest first. */
export const memoriesOf = (state: State, convId: string) =>
  [...memories(state).values()]
    .filter((memory) => memory.convId === convId)
    .reverse()
    .sort((a, b) => b.at - a.at);

export function addMemory(
  state: State,
  { id: convId, userId }: Conversation,
  { content, at, tag = null }: Pick<Memory, 'content' | 'at'> & { tag?: MemoryTag },
): Memory {
  const memory = { id: randomUUID(), userId, convId, content, tag, at };
  memories(state).set(memory.id, memory);
  return memory;
}

export function forgetMemories(state: State, convId: string) {
  for (const { id } of memoriesOf(state, convId)) memories(state).delete(id);
}

export function copyMemories(state: State, convId: string, to: Conversation) {
  for (const memory of memoriesOf(state, convId).reverse()) addMemory(state, to, memory);
}

/** Keeps the high-water mark of the score: if slots fell below the memories, a bought slot would buy nothing. */
export function slotsOf(state: State, { userId, roleId, total_score }: Conversation) {
  const key = `${userId}>${roleId}`;
  const row = slots(state).get(key) ?? { userId, bought: 0, bestScore: 0 };
  row.bestScore = Math.max(row.bestScore, total_score);
  slots(state).set(key, row);
  return row;
}

type Caller = Pick<UserCall, 'state' | 'user'>;

export function slotCount({ state, user }: Caller, conversation: Conversation) {
  const { bought, bestScore } = slotsOf(state, conversation);
  const level = SLOTS_BY_LEVEL.findLast(({ score }) => bestScore >= score)!;
  return bought + (user.memory_group === 'B' ? level.free : FREE_SLOTS);
}

export const isFull = (call: Caller, conversation: Conversation) =>
  memoriesOf(call.state, conversation.id).length >= slotCount(call, conversation);

/** After a message of the user. Only the messages since the last note count, so a deleted memory stays deleted. */
export function takeNote(call: UserCall, conversation: Conversation, name: string) {
  const said = saidIn(conversation.messages);
  if (isFull(call, conversation) || said.length % NOTE_EVERY) return;
  const known = memoriesOf(call.state, conversation.id).map(({ content }) => content);
  const content = heardEach(said.slice(-NOTE_EVERY))
    .flatMap(toldAboutSelf)
    .map((sentence) => noteOf(name, sentence))
    .findLast((note) => note.length <= LONGEST_MEMORY && !known.includes(note));
  if (content) addMemory(call.state, conversation, { content, at: call.now });
}
