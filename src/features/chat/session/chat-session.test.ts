/*
 * Drives a ChatSession and the store it writes to, with a table of prepared replies in place of
 * the service. The sender registered below notes the path of a request in `asked` and answers from
 * `service`; a path without an entry gets NO_REPLY. A test usually opens a conversation with
 * `open`, fills the table, runs one of `acts` and compares the list, the draft, the toasts and the
 * paths asked for. An answer held back with `later` has to be in the table before the act that
 * asks for it. These variables are shared, and `beforeEach` renews the table, the records and the
 * session.
 */
import { patchMessage } from '@/actions/messages';
import { clearUp } from '@/actions/paid-call';
import { triggerEvent } from '@/core/analytics';
import {
  askApi,
  continueResponseApi,
  deleteMsgApi,
  getContextApi,
  getUserChatListApi,
  newChatApi,
  regenerateApi,
  rewriteApi,
} from '@/core/api/chat';
import { getDiaryListApi } from '@/core/api/diary';
import { getUserInfoApi, getUserMealApi, getUserProfileInfoApi } from '@/core/api/user';
import { appEvents } from '@/core/app-events';
import type { ChatMessage } from '@/core/chat-lists';
import { NO_REPLY, setSender, type ApiResponse } from '@/core/endpoint';
import { openPage } from '@/core/navigation';
import { registerToastHost } from '@/core/toast';
import { storage } from '@/platform/storage';
import { updateConvId, updateCurrentPersona } from '@/state/chat';
import { getAppConfigAction } from '@/state/config';
import { updateRoleInfo } from '@/state/role';
import { resetStore, store } from '@/state/store';
import { updateUser } from '@/state/user';

import { handleDelete, rewrite } from '../menu/message-actions';
import { toPersona } from '../to-persona';
import { ChatSession } from './chat-session';
import { listenToScreens } from './events';

// Jest lifts these calls above the imports, so the modules under test get the replacements too.
jest.mock('@/core/analytics', () => ({ triggerEvent: jest.fn() }));
jest.mock('@/core/navigation', () => ({ openPage: jest.fn() }));
jest.mock('@/platform/keyboard', () => jest.requireActual('@/platform/keyboard.web'));
jest.mock('@/platform/log');
jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');
// Keys for texts: what is translated can be told from what is not.
jest.mock('@/i18n/translator', () => ({
  ...jest.requireActual('@/i18n/translator'),
  localize: (key: string) => key,
}));

/**
 * The id comes from the first variant alone: said('char', 'A0', 'Again') has the same id as
 * said('char', 'A0'), as a regenerated reply must. Two messages with the same first text would
 * share an id, so texts within one list have to differ.
 */
const said = (role: ChatMessage['role'], ...variants: string[]): ChatMessage => ({
  msg_id: `id of "${variants[0]}" at the service`,
  role,
  content: variants[0],
  content_id: 0,
  content_list: variants.map((content) => ({ content, check_status: 'success' })),
});
/**
 * One greeting and two messages for a turn: talk(0) has 1 message, talk(1) has 3, talk(3) has 7
 * and talk(50) has 101.
 */
const talk = (replies: number) => [
  said('char', 'Greeting'),
  ...Array.from({ length: replies }, (_, turn) => [
    said('user', `Q${turn}`),
    said('char', `A${turn}`),
  ]).flat(),
];

const ok = (data: unknown): ApiResponse => ({ code: 0, msg: '', data });
const history = (chat_history: ChatMessage[], conv_id = 'first') =>
  ok({ conv_id, chat_history, enable_affinity: false, persona_info: { persona_id: 'me' } });
/**
 * The balance of 9 is one below the 10 that `open` gives the user, so a test can tell whether a
 * reply's balance reached the store.
 */
const answer = (fields = {}) =>
  ok({ chat_history: [said('user', 'Hi'), said('char', 'Hello')], kivo_num: 9, ...fields });

/** What each path answers; the others fail. */
let service: Record<string, ApiResponse | Promise<ApiResponse>>;
let asked: string[];
let toasts: (string | undefined)[];
let toastProps: unknown;
let session: ChatSession;

const chat = () => store.getState().chat;
/**
 * One string for a row: the variant that is turned to, the first if `page` is not set, or '...'
 * while a reply is awaited. A page beyond the variants throws here instead of passing as empty
 * text.
 */
const shown = () =>
  chat().chatLists.map(
    ({ content_list, page = 0, __error, __isLoading }) =>
      (__isLoading ? '...' : content_list![page]!.content) + (__error ? ' (failed)' : ''),
  );
/**
 * Null once the unsent text is removed. The key names the conversation 'first', so drafts of other
 * conversations do not show up here.
 */
const draft = () => storage.get('chat_prefix_first');
/**
 * Moving the clock by 0 ms still lets pending promises run on, while timers with a real delay stay
 * back.
 */
const settled = () => jest.advanceTimersByTimeAsync(0);

/**
 * Holds the answer of a path back until the returned function is called, which then also waits for
 * what follows from it. A second call for the same path replaces the entry, but a request that is
 * already out keeps the first promise. So two sends can be answered in either order.
 */
function later(path: string) {
  let release!: (reply: ApiResponse) => void;
  service[path] = new Promise((resolve) => (release = resolve));
  return (reply: ApiResponse) => (release(reply), settled());
}

/**
 * The user goes into the store first, because `enter` loads nothing without one. The history entry
 * stays in the table, so a later reload gets these messages again unless the test changes it.
 */
async function open(messages = talk(1), user = {}) {
  store.dispatch(updateUser({ id: 'ann', messages: 10, ...user }));
  service[getContextApi.path] = history(messages);
  session.enter();
  await settled();
  // Drops the requests of the opening, so that tests see just what their own act asks for.
  asked = [];
}

/**
 * The acts return their promises, so a test can await the whole act or leave it running.
 * `continue` takes the last message on show, so it needs a loaded conversation.
 */
const acts = {
  send: () => (session.setPage({ inputText: 'Hi' }), session.sendMessageSync()),
  regenerate: () => session.onRegenSync(),
  continue: () => session.onContinueSync(chat().chatLists.at(-1)!),
};
/**
 * Same keys as `acts`, so one word in a table row picks both the act and its path.
 */
const paths = { send: askApi.path, regenerate: regenerateApi.path, continue: continueResponseApi.path };

// Registered once for the whole run. It reads `toasts` when a toast is shown and so fills the
// array of the current test.
registerToastHost({
  show({ text1, props }) {
    toasts.push(text1);
    toastProps = props;
  },
  hide() {},
});
// The table is read at the moment of the request; what a test puts there later counts for later
// requests.
setSender(async ({ url }) => (asked.push(url), service[url] ?? NO_REPLY), { poster: '' });

beforeEach(async () => {
  jest.useFakeTimers();
  // Drops recorded calls and implementations alike, so an analytics mock that throws in one test
  // does not throw in the next.
  jest.resetAllMocks();
  storage.clear();
  store.dispatch(resetStore());
  // What the last test left unclear goes with its user.
  await clearUp();
  [service, asked, toasts] = [{}, [], []];
  session = new ChatSession('role');
});
// The page in front is kept in a variable of the module, which outlives a test. Leaving gives that
// place up and makes bindings that are still waiting void.
afterEach(() => session.leave());

const BEFORE = ['Greeting', 'Q0', 'A0'];
const MARKED = [...BEFORE, 'Hi (failed)'];
const RELOADED = ['Greeting'];
const FAILED = 'Response generate failed';

// The columns are the act, the code, the list afterwards, the draft that is kept and the notice.
// The same code can end differently: 10007 reloads after a send or a continue, but after a
// regenerate it shows the service's own words. With 10014 a failed send stays in the list, yet its
// draft goes. Code 0 without a reply leads to a reload.
test.each([
  ['send', 10001, MARKED, 'Hi', 'popup'],
  ['send', 10005, MARKED, 'Hi', FAILED],
  ['send', 10007, RELOADED, null, undefined],
  ['send', 10014, MARKED, null, 'Unable to show potentially explicit content.'],
  ['send', -1, MARKED, 'Hi', FAILED],
  ['send', 0, RELOADED, null, undefined],
  ['regenerate', 10001, BEFORE, null, 'popup'],
  ['regenerate', 10007, BEFORE, null, 'The words of the service'],
  ['regenerate', 10014, BEFORE, null, 'chat.userPolicyText.label'],
  ['regenerate', -1, BEFORE, null, FAILED],
  ['regenerate', 0, RELOADED, null, undefined],
  ['continue', 10001, BEFORE, null, 'popup'],
  ['continue', 10007, RELOADED, null, undefined],
  ['continue', 10014, BEFORE, null, 'chat.userPolicyText.label'],
  ['continue', -1, BEFORE, null, FAILED],
  ['continue', 0, RELOADED, null, undefined],
] as const)('%s gets the code %d and no reply', async (act, code, list, kept, notice) => {
  await open();
  service[paths[act]] = { code, msg: 'The words of the service', data: null };
  // The service now has fewer messages than are shown, so a list with the greeting alone proves
  // that the history was read again.
  service[getContextApi.path] = history(talk(0));
  await acts[act]();
  expect(chat().loading).toBe(false);
  await settled();

  expect(shown()).toEqual(list);
  expect(draft()).toBe(kept);
  // The popup wins over a toast in this comparison, and undefined stands for neither.
  expect(chat().showPopups.showMsgLimitPopup ? 'popup' : toasts[0]).toBe(notice);
  // A lock left behind would keep the long-press menu shut and leave `reloadIfOpen` waiting.
  expect(chat().msgSendingLocked).toBe(false);
});

// The act's path has no entry, so its reply is lost and the stored history has to decide. Messages
// after 'A0', or a second variant of it, are taken as the reply. In the last two rows similar
// messages stand before the greeting, so the send stays failed and the continue adds nothing.
test.each([
  ['send', [...talk(1), said('user', 'Hi'), said('char', 'Hello')], [...BEFORE, 'Hi', 'Hello']],
  ['regenerate', [...talk(1).slice(0, 2), said('char', 'A0', 'Again')], ['Greeting', 'Q0', 'Again']],
  ['continue', [...talk(1), said('char', 'More')], [...BEFORE, 'More']],
  // Older than what is shown: neither is the lost reply.
  ['send', [said('user', 'Hi'), said('char', 'Hello'), ...talk(1)], MARKED],
  ['continue', [said('char', 'Long ago'), ...talk(1)], BEFORE],
] as const)('the reply to a %s is lost, and the history is looked at (%#)', async (act, stored, list) => {
  await open();
  service[getContextApi.path] = history([...stored]);
  await acts[act]();
  expect(shown()).toEqual(list);
});

test('a send adds its messages and leaves the others as they are by then', async () => {
  await open();
  const [greeting, question] = chat().chatLists;
  const reply = later(askApi.path);
  void acts.send();
  // Not awaited: the question and its placeholder have to be there before the service answers.
  expect(shown()).toEqual([...BEFORE, 'Hi', '...']);
  patchMessage(greeting!.msg_id, () => ({ voice_url: 'paid meanwhile' }));

  await reply(answer({ total_score: 20 }));
  expect(shown()).toEqual([...BEFORE, 'Hi', 'Hello']);
  expect(chat().chatLists[0]!.voice_url).toBe('paid meanwhile');
  // Compares the object itself: a row that the reply does not concern must not be replaced by a
  // copy.
  expect(chat().chatLists[1]).toBe(question);
  expect([store.getState().user.user?.messages, chat().totalScore]).toEqual([9, 20]);
});

// The throwing event must not undo the result: the reply stays, the draft is gone and the rating
// request still gets to the store.
test('what breaks after a paid reply does not make it look failed', async () => {
  await open();
  service[askApi.path] = answer({ pop_window: 'yes' });
  jest.mocked(triggerEvent).mockImplementation(() => {
    throw new Error('No analytics');
  });
  await acts.send();
  expect([shown().at(-1), draft(), chat().popWindow]).toEqual(['Hello', null, 'yes']);
});

// Being signed in and having the conversation open are separate questions of a binding. The
// balance goes from 10 to 9, while the list remains that of the second conversation.
test('a reply that comes after a new conversation began brings its balance, not its messages', async () => {
  await open();
  const reply = later(askApi.path);
  void acts.send();
  service[newChatApi.path] = history(talk(0), 'second');
  await session.newConv();
  await reply(answer());
  expect([shown(), store.getState().user.user?.messages]).toEqual([['Greeting'], 9]);
});

test('a reply that is lost after leaving, but was given, leaves no draft to pay for again', async () => {
  await open();
  const reply = later(askApi.path);
  void acts.send();
  session.leave();
  // Stored by the service before the loss is noticed, so the look at the history finds the answer
  // and the draft can go, though the page shows nothing any more.
  service[getContextApi.path] = history([...talk(1), said('user', 'Hi'), said('char', 'Hello')]);
  await reply(NO_REPLY);
  expect([shown(), draft()]).toEqual([[], null]);
});

test('a late reply is fetched once the message that was sent meanwhile is answered', async () => {
  await open();
  const lateReply = later(askApi.path);
  void acts.send();
  session.leave();
  session = new ChatSession('role');
  await open();
  const reply = later(askApi.path);
  void acts.send();
  // The first page's reply comes while the second send has the lock. It must leave the placeholder
  // alone, and the reload that fetches it has to wait.
  await lateReply(answer());
  expect(shown()).toEqual([...BEFORE, 'Hi', '...']);
  expect(asked).toContain(getUserChatListApi.path);

  // The second reply alone would make 5 rows, so the 7 of talk(3) can come from nothing but the
  // delayed reload.
  service[getContextApi.path] = history(talk(3));
  await reply(answer());
  expect(shown()).toHaveLength(7);
});

test('a late reply does not call off the new conversation that is being made', async () => {
  await open();
  const reply = later(askApi.path);
  void acts.send();
  const begun = later(newChatApi.path);
  void session.newConv();
  // Comes between the request for the new conversation and its answer, when a reload on behalf of
  // the old one would make that answer void.
  await reply(answer());
  await begun(history(talk(0), 'second'));
  expect([chat().convId, shown()]).toEqual(['second', ['Greeting']]);
});

test('a silent load does not wipe out what was asked for meanwhile', async () => {
  await open();
  const loaded = later(getContextApi.path);
  void session.fetchData(true);
  const reply = later(continueResponseApi.path);
  void acts.continue();
  await loaded(history(talk(1)));
  expect(shown()).toEqual([...BEFORE, '...']);
  // From here on the history cannot be read, so 'More' has to come from the continuation's own
  // reply.
  service[getContextApi.path] = NO_REPLY;
  await reply(ok({ chat_history: [said('char', 'More')] }));
  expect(shown()).toEqual([...BEFORE, 'More']);
});

test('a retry stays back while nobody can tell whether the first try was paid', async () => {
  await open();
  service = {};
  await acts.send();
  // The send would succeed now, but the history still gives no answer. The first try may have been
  // paid, so the retry must not ask again.
  [service, asked] = [{ [askApi.path]: answer() }, []];
  await session.sendMessageSync(chat().chatLists.at(-1));
  expect([shown(), asked.includes(askApi.path)]).toEqual([MARKED, false]);
});

// The first try loses its reply and cannot read the history either, so the list stays as it was.
// By the second try the history holds the result, which is shown without asking for another one.
test.each([
  [
    'regenerate',
    [...talk(0), said('user', 'Q0'), { ...said('char', 'A0', 'Again'), content_id: 1 }],
    ['Greeting', 'Q0', 'Again'],
  ],
  ['continue', [...talk(1), said('char', 'More')], [...BEFORE, 'More']],
] as const)('a second %s gets what the first one paid for', async (act, stored, list) => {
  await open();
  service = {};
  await acts[act]();
  expect(shown()).toEqual(BEFORE);

  for (const { path } of [getUserMealApi, getUserInfoApi, getUserProfileInfoApi]) service[path] = ok({});
  service[getContextApi.path] = history([...stored]);
  asked = [];
  await acts[act]();
  expect([shown(), asked.includes(paths[act])]).toEqual([list, false]);
});

test('another conversation that fails to load shows nothing of the last one', async () => {
  await open();
  service = {};
  store.dispatch(updateConvId('second'));
  await session.fetchData();
  await acts.send();
  expect([shown(), session.page.loadFailed]).toEqual([[], true]);
  // Without a loaded conversation a send must stay back, or it would go to one whose messages
  // nobody sees.
  expect(asked).not.toContain(askApi.path);
});

test('only the chat that was last in front begins a new conversation', async () => {
  await open();
  const upper = new ChatSession('another role');
  // Both pages listen at once, as stacked chats do. `enter` takes `isOwner` from the lower one, so
  // a single event leads to one request instead of two.
  const stops = [session, upper].map(listenToScreens);
  upper.enter();
  appEvents.emit('new-chat');
  stops.forEach((stop) => stop());
  expect(asked.filter((path) => path === newChatApi.path)).toHaveLength(1);
});

test('a reply is reported with all that it brings, and its diary toast keeps its conversation', async () => {
  await open();
  const reply = { ...said('char', 'Hello'), voice_id: 'warm', inner_thought: 'Hm', affinity_msg: '+6' };
  const day = { year: 2026, month: 3, day: 9 };
  const special_diary = { diary_type: 'crush', ...day };
  service[askApi.path] = answer({ chat_history: [said('user', 'Hi'), reply], cost: 2, special_diary });
  await acts.send();
  const [character, messageid] = [{ characterid: 'role', charactername: '' }, reply.msg_id];
  // Compares the whole list of calls, so a missing, doubled or reordered event fails as well. The
  // cost of 2 goes with messagetype 2, and '+6' with the event for a high rise.
  expect(jest.mocked(triggerEvent).mock.calls).toEqual([
    ['character_card_talk', { ...character, messagetype: 2 }],
    ['voice_drop', { ...character, messageid }],
    ['innerthought_show', { messageid }],
    ['affinity_raisehigh', { messageid }],
    ['spdiary_drop'],
  ]);

  // Leaving clears the conversation in the store, so the toast must have kept 'first' and the date
  // itself.
  session.leave();
  (toastProps as { toDetail: () => void }).toDetail();
  expect(openPage).toHaveBeenCalledWith(
    '/diary-detail',
    expect.objectContaining({ convId: 'first', ...day }),
  );
});

// The name has to be the one that was in the store at the send. The count goes from 99 to 100
// instead of back to 0, because the rating popup would belong to a chat that is no longer in
// front.
test('a reply that comes in another chat counts for its own character, and asks for nothing there', async () => {
  await open();
  store.dispatch(updateRoleInfo({ role_name: 'Isolde' }));
  store.dispatch(getAppConfigAction.fulfilled([{ key: 'app_score', value: { android: 'Y' } }], ''));
  storage.set('RECORD_CHAT_TIMES_FOR_APPSCORE', '99');
  const reply = later(askApi.path);
  void acts.send();
  session.leave();
  session = new ChatSession('another role');
  await open();
  await reply(answer({ cost: 2, pop_window: 'yes', special_diary: { diary_type: 'crush' } }));
  expect(jest.mocked(triggerEvent).mock.calls).toEqual([
    ['character_card_talk', { characterid: 'role', charactername: 'Isolde', messagetype: 2 }],
    ['spdiary_drop'],
  ]);
  expect([toasts, storage.get('RECORD_CHAT_TIMES_FOR_APPSCORE')]).toEqual([['Isolde'], '100']);
  expect([chat().popWindow, chat().showPopups.showAppStorePopup]).toEqual(['no', false]);
});

test('a continuation that comes after leaving is counted', async () => {
  await open();
  const reply = later(continueResponseApi.path);
  void acts.continue();
  // Lets the continuation get under way before the page is left.
  await settled();
  session.leave();
  await reply(ok({ chat_history: [said('char', 'More')] }));
  expect(storage.get('RECORD_CHAT_TIMES_FOR_APPSCORE')).toBe('1');
});

// The persona is looked up once for both sends: with one found, a single message goes out; with
// none, one form opens; without an answer, one toast comes.
test.each([
  ['has one', history(talk(1)), { sent: 1, opened: [], toasts: 0 }],
  ['has none', ok({ persona_info: null }), { sent: 0, opened: ['/create-persona'], toasts: 0 }],
  ['does not answer', NO_REPLY, { sent: 0, opened: [], toasts: 1 }],
])('two sends without a persona in the store, and the service %s', async (_, reply, expected) => {
  await open();
  store.dispatch(updateCurrentPersona(null));
  const answerWith = later(getContextApi.path);
  service[askApi.path] = answer();
  // Both sends have to end while the lookup is still out; if they waited for it, the test would
  // hang here.
  await Promise.all([acts.send(), acts.send()]);
  await answerWith(reply);
  expect({
    sent: asked.filter((path) => path === askApi.path).length,
    opened: jest.mocked(openPage).mock.calls.map(([path]) => path),
    toasts: toasts.length,
  }).toEqual(expected);
});

// The table is empty at first, so `enter` fails to load. Without a second load the missing persona
// would look like one never made, and the form for a new one would open.
test('after a failed first load the persona row loads again before it decides', async () => {
  store.dispatch(updateUser({ id: 'ann' }));
  session.enter();
  await settled();
  service[getContextApi.path] = history(talk(1));
  toPersona(session, 'chat');
  await settled();
  expect(jest.mocked(openPage).mock.calls).toEqual([
    ['/persona', { roleId: 'role', convId: 'first', source: 'chat' }],
  ]);
});

test('a message that asks for a reload is marked when the reload fails', async () => {
  await open();
  // Replaces the whole table, so the history that code 10007 calls for gets no reply.
  service = { [askApi.path]: { code: 10007, msg: '', data: null } };
  await acts.send();
  await settled();
  expect(shown()).toEqual(MARKED);
});

test.each([
  ['a delete', deleteMsgApi.path, () => handleDelete(session, chat().chatLists.at(-1)!)],
  ['an edit', rewriteApi.path, () => rewrite(session, chat().chatLists.at(-1)!, 'Other words')],
  ['a regenerate', regenerateApi.path, acts.regenerate],
  ['a continue', continueResponseApi.path, acts.continue],
])('the chats tab is read again after %s', async (_, path, act) => {
  await open();
  // One answer serves the four rows: it is a message with two variants and also carries a
  // `chat_history`.
  service[path] = ok({ ...said('char', 'A0', 'Again'), chat_history: [said('char', 'More')] });
  await act();
  expect(asked).toEqual([path, getUserChatListApi.path]);
});

// A rating request belongs to its conversation: it outlasts a reload of 'first' and is dropped
// when 'second' takes its place.
test.each([
  ['a reload', () => session.fetchData(), 'first', 'yes'],
  ['a new conversation', () => session.newConv(), 'second', 'no'],
  ['a switch', () => store.dispatch(updateConvId('second')), 'second', 'no'],
])('a rating that is due, after %s', async (_, act, convId, popWindow) => {
  await open();
  service[askApi.path] = answer({ pop_window: 'yes' });
  await acts.send();
  service[newChatApi.path] = history(talk(0), 'second');
  await act();
  expect(chat()).toMatchObject({ convId, popWindow });
});

test('a new diary page is counted in its own conversation, told or not, and passed on as unread for another', async () => {
  await open();
  const passedOn = jest.fn();
  const stops = [listenToScreens(session), appEvents.on('refresh_chat_history', passedOn)];
  service[getDiaryListApi.path] = ok({ items: [{ show_red_dot: true }, { show_red_dot: false }] });
  const page = { role_id: 'role', role_name: 'Isolde', year: 2026, month: 3, day: 9 };
  // 'first' is open, so its page leads to a count: one of the two days has a dot, which gives 1.
  // 'other' is not, so its event is passed on with `is_read` false.
  for (const conv_id of ['first', 'other']) appEvents.emit('refresh_chat_diary', { ...page, conv_id });
  await settled();
  expect(session.page.diaryDots).toBe(1);
  service[getDiaryListApi.path] = ok({ items: [{ show_red_dot: true }, { show_red_dot: true }] });
  // This event names no conversation; the open one is simply counted again, and now both days have
  // a dot.
  appEvents.emit('news-missed');
  await settled();
  stops.forEach((stop) => stop());
  expect(session.page.diaryDots).toBe(2);
  expect(passedOn.mock.calls).toEqual([[{ ...page, conv_id: 'other', is_read: false }]]);
});

/**
 * Registered at the moment the tests load, hence a new user in the rows that use it.
 */
const NEW_USER = { register_at: new Date().toISOString(), app_version: '1.2.26' };

// The number is that of the replies before this send. The offer comes at 8 but not at 7, and not
// for 'pro' or group 'B'. A new user gets the store at 1, but not with version 1.2.25.
test.each([
  [0, { meal_status: 'none', ...NEW_USER }, 'nothing'],
  [7, { meal_status: 'none' }, 'nothing'],
  [8, { meal_status: 'none' }, 'the offer'],
  [8, { meal_status: 'pro' }, 'nothing'],
  [8, { meal_status: 'none', chat_ad_group: 'B' }, 'nothing'],
  [1, NEW_USER, 'the store'],
  [1, { ...NEW_USER, app_version: '1.2.25' }, 'nothing'],
])('after %d replies %j is shown %s, and the message goes out', async (replies, user, expected) => {
  await open(talk(replies), user);
  await acts.send();
  const offer = chat().showPopups.showSubscriptionPopup ? 'the offer' : 'nothing';
  expect(jest.mocked(openPage).mock.calls.length ? 'the store' : offer).toBe(expected);
  expect(asked).toContain(askApi.path);
});

// The hundredth reply asks and sets the count back to 0. With the rating switched off it goes on
// to 100, and after a rating today it stays at 99.
test.each([
  ['98', 'Y', '', '99', false],
  ['99', 'Y', '', '0', true],
  ['99', 'N', '', '100', false],
  ['99', 'Y', 'today', '99', false],
])(
  'reply after %s, rating %s, rated "%s": count %s, asked %s',
  async (count, android, rated, next, isAsked) => {
    await open();
    store.dispatch(getAppConfigAction.fulfilled([{ key: 'app_score', value: { android } }], ''));
    storage.set('RECORD_CHAT_TIMES_FOR_APPSCORE', count);
    if (rated) storage.set('RECORD_APPEAR_APPSCORE_NEW_20250328', new Date().toISOString());
    service[askApi.path] = answer();
    await acts.send();
    expect(storage.get('RECORD_CHAT_TIMES_FOR_APPSCORE')).toBe(next);
    expect(chat().showPopups.showAppStorePopup).toBe(isAsked);
  },
);

// Of 101 messages the first 99 are checked and the last two refused with a toast. Unchecking has
// to work at the limit too, or the user could not change the selection.
test('no more than 99 messages can be selected', async () => {
  await open(talk(50));
  chat().chatLists.forEach(session.onTap);
  expect(chat().chatLists.filter(({ checked }) => checked)).toHaveLength(99);
  expect(toasts[0]).toBe('chat.checkMessagesLength');
  session.onTap(chat().chatLists[0]!);
  expect(chat().chatLists[0]!.checked).toBe(false);
});
