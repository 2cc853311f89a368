import type { ChatMessage } from '@/core/chat-lists';
import { setSender, type ApiResponse } from '@/core/endpoint';
import { updateChatLists } from '@/state/chat';
import { store } from '@/state/store';

import { shownVariant } from '../bubbles/shown-variant';
import type { ChatSession } from '../session/chat-session';
import { collect, rewrite } from './message-actions';

jest.mock('@/core/analytics', () => ({ triggerEvent: jest.fn() }));
jest.mock('@/core/navigation', () => ({ openPage: jest.fn() }));
jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');

/**
 * Holds just what these actions use. `isOpen` answers true, so a refused edit does reach its undo
 * step.
 */
const session = {
  chatIds: () => ({}),
  bind: () => ({ isOpen: () => true }),
  scrollToEnd() {},
} as unknown as ChatSession;

let calls: { request: unknown; answer: (code: number) => void }[];
// Set once for the whole file. The sender looks up `calls` at each request, so it follows the new
// array made before each test.
setSender(
  (request) =>
    new Promise<ApiResponse>((resolve) =>
      calls.push({ request, answer: (code) => resolve({ code, msg: '', data: null }) }),
    ),
  { poster: '' },
);
beforeEach(() => (calls = []));

const said = (msg_id: string, content: string): ChatMessage => ({
  msg_id,
  role: 'user',
  content_list: [{ content }],
});
const first = () => store.getState().chat.chatLists[0]!;

test('the late refusal of an edit leaves a newer one alone', async () => {
  store.dispatch(updateChatLists([said('a', 'Old')]));
  const edits = [rewrite(session, first(), 'New'), rewrite(session, first(), 'Newer')];
  // The newer edit succeeds first; the older one then fails and finds "Newer" where it had put
  // "New", so it restores nothing.
  calls[1]!.answer(0);
  calls[0]!.answer(500);
  await Promise.all(edits);
  expect(first()).toMatchObject({ status: 'edited', content_list: [{ content: 'Newer' }] });
});

test('a message that came without variants shows its edit too', () => {
  store.dispatch(updateChatLists([{ msg_id: 'a', role: 'user', content: 'Old' }]));
  void rewrite(session, first(), 'New');
  expect(shownVariant(first()).displayContent).toBe('New');
});

test('a favourite leaves out what only this device knows', () => {
  const chosen = [said('1766000000000', 'Not delivered'), said('a', 'Delivered')];
  store.dispatch(updateChatLists(chosen.map((message) => ({ ...message, checked: true }))));
  void collect(session, { formId: 'form', title: 'Title' });
  expect(calls[0]!.request).toMatchObject({ data: { msgIdList: ['a'], first_msg_content: 'Delivered' } });
});
