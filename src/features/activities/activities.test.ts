/*
 * Checks the plain functions behind the activity pages, without drawing a screen: tab rows and
 * merged replies, question numbers, the body of a submission and the toast that answers it.
 */
import { mergeBanner, tabRows } from './banner/banner-record';
import { buildSubmission, submissionResult } from './custom/submitting';
import { numbered } from './interview/question-numbers';

// The empty entry ends up with an empty value and is dropped, so four tabs give three rows.
test('a tab needs a name or a type, and each stands in for the other', () => {
  expect(tabRows([{ name: 'New', type: 'latest' }, { type: 'hot' }, { name: 'All' }, {}])).toEqual([
    { label: 'New', value: 'latest' },
    { label: 'hot', value: 'hot' },
    { label: 'All', value: 'All' },
  ]);
});

// Both replies lack a title and keep 'Roses'. The empty tab list loses against the earlier one on
// page 2 and replaces it on page 1.
test('only a first page can take the tabs away', () => {
  const before = { title: 'Roses', tabs: [{ type: 'hot' }] };
  expect(mergeBanner(before, { total: 3, tabs: [] }, 2)).toEqual({ ...before, total: 3 });
  expect(mergeBanner(before, { tabs: [] }, 1)).toEqual({ title: 'Roses', tabs: [] });
});

// An answer or an aside carries the number of the question before it.
test('only questions are counted', () => {
  const qa = ['question', 'answer', 'answer', 'aside', 'question'].map((role) => ({ role, content: '' }));
  expect(numbered(qa).map(({ number }) => number)).toEqual([1, 1, 1, 1, 2]);
  expect(numbered(null)).toEqual([]);
});

const POST = { link: ' https://a.example ', views: 'few' };

// `toStrictEqual` tells a missing key from an undefined one, so `activityFrom` has to be absent in
// the first and third rows.
test.each([
  [undefined, POST, { bannerId: '' }],
  ['7', POST, { bannerId: '7', activityFrom: '7' }],
  ['7', { role_id: 'r' }, { bannerId: '7' }],
])('a submission from banner %s with %j', (bannerId, entry, fields) => {
  const page = { id: 'task', bannerId, language: 'en', imageMap: { proof: 'url' } };
  expect(buildSubmission('ann', page, 50, entry)).toStrictEqual({
    userId: 'ann',
    taskType: 'task',
    reward: 50,
    detail: { ...entry, proof: 'url' },
    ...fields,
  });
});

const REPEATED = 'Please do not submit repeatedly';

// The same code can differ by kind: a repeat is an error after a post but mere information after a
// character.
test.each([
  [0, null, 'post', { type: 'success', text1: 'Sent' }],
  [10018, null, 'post', { type: 'error', text1: REPEATED }],
  [10018, null, 'character', { type: 'info', text1: REPEATED }],
  [10020, 'Too long', 'post', { type: 'error', text1: 'Too long' }],
  [10020, null, 'post', { type: 'error', text1: 'Service exception. Try again later.' }],
  [10020, 'Too long', 'character', undefined],
  [-1, 'Offline', 'post', undefined],
] as const)('the toast for code %i with message %s after a %s', (code, msg, kind, toast) => {
  expect(submissionResult({ code, msg }, kind, 'Sent')).toEqual(toast);
});
