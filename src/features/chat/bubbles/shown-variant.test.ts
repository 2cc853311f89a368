/*
 * Checks that a message resolves to a text whatever its page and list, and when a notice replaces
 * that text.
 */
import type { ChatMessage } from '@/core/chat-lists';

import { isFiltered, shownVariant } from './shown-variant';

const content_list = [{ content: 'first' }, { content: 'second' }];

// Page 5 of two variants is clamped to index 1. An empty list gives index 0, finds nothing there
// and falls back to `content`.
test.each<[string, Partial<ChatMessage>, string]>([
  ['no page', { content_list }, 'first'],
  ['a page beyond the variants', { content_list, page: 5 }, 'second'],
  ['an empty list of variants', { content: 'own', content_list: [], page: 1 }, 'own'],
  ['no variants', { content: 'own' }, 'own'],
])('a message with %s still shows a text', (_, fields, shown) => {
  expect(shownVariant({ msg_id: 'a', role: 'char', ...fields }).content).toBe(shown);
});

// `pending` separates the roles: it holds back a reply, but not the user's message.
test.each([
  ['user', 'fail', true],
  ['user', 'pending', false],
  ['char', 'pending', true],
  ['char', undefined, false],
  ['char', 'success', false],
] as const)('from the %s with the status %s, held back: %s', (role, check_status, isHeld) => {
  expect(isFiltered({ msg_id: 'a', role, content_list: [{ content: 'text', check_status }] })).toBe(isHeld);
});
