/*
 * Pins down the pure helpers that prepare, scale and merge chat messages. Messages are matched by
 * `msg_id` alone, so the merging cases use one letter per message and read as strings.
 */
import { calculateImageSize, formChatLists, putBack, withOlder, type ChatMessage } from './chat-lists';

test('messages get what the bubbles need, and the list given stays as it was', () => {
  const sent: ChatMessage[] = [
    { msg_id: '1', role: 'user', content_id: 0, content_list: [{ content: 'hi' }] },
    { msg_id: '2', role: 'char', content_id: 1, content_list: [{ content: 'a' }, { content: '*nods*' }] },
    { msg_id: '3', role: 'check' },
  ];
  // Taken as text before the call, so that a change deep inside a variant would show too.
  const before = JSON.stringify(sent);
  const shown = formChatLists(sent, false, true);

  expect(JSON.stringify(sent)).toBe(before);
  // A `content_id` of 0 stays 0, while a missing one leaves `page` undefined.
  expect(shown?.map(({ page, showMotion }) => [page, showMotion])).toEqual([
    [0, undefined],
    [1, true],
    [undefined, undefined],
  ]);
  expect(shown?.[1]?.content_list?.[1]?.displayContent).toBe('<span>nods</span>');
  expect(formChatLists(null)).toBeNull();
});

// For 300 by 900 the ratio is 1/3, giving 130 / 3 = 43.33. A zero width counts as 100, so 100 / 50
// = 2 gives a height of 65.
test.each([
  [{ width: 1000, height: 500 }, 130, 65],
  [{ width: 300, height: 900 }, 43.33, 130],
  [{ width: '200', height: 200 }, 130, 130],
  [{}, 130, 130],
  [{ width: 0, height: 50 }, 130, 65],
])('a picture of %j is drawn %d by %d', (size, width, height) => {
  const drawn = calculateImageSize(size);
  expect(drawn.width).toBeCloseTo(width);
  expect(drawn.height).toBeCloseTo(height);
});

test('a variant that the message does not have is shown as its last one', () => {
  const sent: ChatMessage = { msg_id: '1', role: 'char', content_id: 5, content_list: [{ content: 'a' }] };
  expect(formChatLists([sent])?.[0]?.page).toBe(0);
});

/** One message for each letter. */
const listOf = (ids: string) => [...ids].map((msg_id): ChatMessage => ({ msg_id, role: 'user' }));

// `toBe` demands the very same array when nothing is new.
test('an older page adds only what is new', () => {
  const shown = listOf('cd');
  expect(withOlder(shown, listOf('abc'))).toEqual(listOf('abcd'));
  expect(withOlder(shown, listOf('c'))).toBe(shown);
});

// In the third case "b" ends at place 4, so "c" and "d" go in there, before "z".
test.each([
  ['bd', 'ac', 'abcd'],
  ['ad', 'bc', 'abcd'],
  ['xyabz', 'cd', 'xyabcdz'],
  ['xycd', 'ab', 'xyabcd'],
])('"%s" gets "%s" of "abcd" back and reads "%s"', (now, taken, expected) => {
  expect(putBack(listOf(now), listOf('abcd'), new Set(taken))).toEqual(listOf(expected));
});
