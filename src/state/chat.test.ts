/*
 * Checks which message the chat reducer picks as the reply with controls, and how a score moves
 * the affinity bar.
 */
import type { ChatMessage } from '@/core/chat-lists';

import { chatReducer, updateChatLists, updateTotalScore } from './chat';

jest.mock('@/platform/storage');

test.each([
  [[], null],
  [['char'], null],
  [['char', 'user'], null],
  [['char', 'char', 'check'], null],
  [['user', 'char'], '1'],
])('of the messages %j the reply with controls is %s', (roles, expected) => {
  const list = roles.map((role, index) => ({ msg_id: String(index), role }) as ChatMessage);
  expect(chatReducer(undefined, updateChatLists(list)).lastCharMessage).toBe(expected);
});

test.each([
  [0, 0],
  [19.5, 0.5],
])('from a half-filled bar the score %d leads to %d', (score, progress) => {
  // A fresh bar stands at 0, where a score of 0 would pass without changing anything; from 0.5 it
  // has to move.
  const before = chatReducer(undefined, updateTotalScore(10));
  expect(chatReducer(before, updateTotalScore(score)).barProgress).toBe(progress);
});
