/*
 * Checks what the endpoint functions really send. A fake sender keeps the latest request and
 * answers with an empty success, so each test makes a call and then inspects that request, without
 * a network.
 */
import { setSender, type ApiRequest } from '../endpoint';
import { getAdConfigV2 } from './ads';
import { getUserChatListByRoleApi } from './chat';
import { getForumConfigApi } from './config';
import { getNoHeartsApi, processPaymentApi } from './pay';
import { generateInterviewApi, getBannerApi, getInterviewApi, getKeywordConfigApi } from './role';
import { checkContinuousLoginApi, createPosterApi, getUserMealApi } from './user';

const userTimeZone = Intl.DateTimeFormat().resolvedOptions().timeZone;
/**
 * No device reports this zone, so finding the real one in the body proves that the caller's value
 * was replaced.
 */
const elsewhere = { userId: 'ann', userTimeZone: 'Mars/Olympus' };
/**
 * Overwritten by each call; read it only after awaiting the call under test.
 */
let sent: ApiRequest;

// The sender has to be in place before the first call; the second argument gives the poster server
// its address.
beforeAll(() =>
  setSender(
    async (call) => {
      sent = call;
      return { code: 0, msg: null, data: null };
    },
    { poster: 'https://poster.example.com' },
  ),
);

// Called without an argument, an endpoint still sends a body: an empty object, or its ids as empty
// text.
test.each([
  ['no argument', () => getBannerApi(), {}],
  ['no argument', () => getNoHeartsApi(), {}],
  ['no argument', () => getForumConfigApi(), {}],
  ['no argument', () => processPaymentApi(), {}],
  ['no argument', () => getKeywordConfigApi(), {}],
  ['no argument', () => generateInterviewApi(), { roleId: '' }],
  ['no argument', () => getInterviewApi(), { interviewId: '' }],
  ['another time zone', () => getUserMealApi(elsewhere), { userId: 'ann', userTimeZone }],
  [
    'another time zone',
    () => checkContinuousLoginApi({ ...elsewhere, taskType: 'daily_login_50' }),
    { userId: 'ann', userTimeZone, taskType: 'daily_login_50' },
  ],
  [
    'another time zone',
    () => getUserChatListByRoleApi({ ...elsewhere, roleId: 'r' }),
    { userId: 'ann', userTimeZone, roleId: 'r' },
  ],
])('%s: %s', async (_given, call, data) => {
  await call();
  expect(sent).toMatchObject({ method: 'POST' });
  expect(sent.data).toEqual(data);
});

// toEqual compares the whole GET request, so a body with data would fail the test.
test('a read by GET has no body; the poster server has an address of its own', async () => {
  await getAdConfigV2();
  expect(sent).toEqual({ method: 'GET', url: '/api/app/common/new-ad-config' });
  await createPosterApi({ lists: [], type: 'chat-history', isDarkTheme: false });
  expect(sent).toMatchObject({ url: '/create', baseURL: 'https://poster.example.com' });
});
