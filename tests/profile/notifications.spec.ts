/*
 * Follows notifications from their arrival to the rewards claimed from them. The tests seed
 * notices or cause them through a second user's actions, then open the list, its tabs and the
 * details page. Claims are judged by the resulting balance as well as the message, since a lost
 * reply or a repeated press must not pay twice. Replies are delayed or dropped through `door`,
 * which has to be told before the page sends the request.
 */
import { tapTwice } from '../support/hearts-steps';
import { pagesAsked } from '../support/home-steps';
import { expect, test } from '../support/kivotalk';
import { onProfile } from '../support/profile-steps';
import { button, heading, OFFLINE, scrollTo, seen, sentTo, tab, words } from '../support/steps';

const NOTICES = '/api/app/notification/getNotificationApiV2';
const CLAIM = '/api/app/notification/updateRewardStatus';

test('the list clears the dot for good, and ends with its last page', async ({ page, door, signedIn }) => {
  await onProfile({ page, door, signedIn }, { notices: 25 });
  const dot = button(page, 'Notifications').getByTestId('red-dot');
  await dot.click();
  // The pattern is anchored at both ends so that only the notice with exactly this text counts.
  await scrollTo(page, words(page, /^Notice 25$/));
  // The 25 notices end on page 3, and no request for a fourth page may follow.
  expect(await pagesAsked(door, NOTICES)).toEqual([1, 2, 3]);
  await button(page, 'Back').click();
  await expect(button(page, 'Notifications')).toBeVisible();
  await expect(dot).toHaveCount(0);

  // After a reload the answer comes from the server, which shows that the dot was cleared there
  // and not just on the screen.
  const asked = page.waitForResponse('**/updateRedDotApi');
  await page.reload();
  expect((await (await asked).json()).data).toEqual({ data: false });
});

test('a tab never shows the rows of another', async ({ page, door, signedIn }) => {
  const { id: userId } = await signedIn();
  await door('seed', { kind: 'notices', userId, count: 2 });
  // The pair of asterisks around Ben is markup and disappears, while the `**` with nothing in
  // between stays as text: the row reads "Ben is ** here".
  await door('seed', { kind: 'notices', userId, type: 'Followers', content: '*Ben* is ** here' });
  await door('seed', { kind: 'notices', userId, type: 'Lottery' });
  // The page opens on All, whose reply now takes 1.5 seconds. Followers is pressed meanwhile, so
  // the rows for All arrive when another tab is showing.
  await door('next', { path: NOTICES, delay: 1500 });
  const late = page.waitForResponse(
    (reply) => reply.url().endsWith(NOTICES) && reply.request().postDataJSON().type === 'All',
  );
  await page.goto('/notification');
  await tab(page, 'Followers').click();
  await late;
  await expect(seen(page, 'notice')).toHaveText([/^Ben is \*\* here/]);

  await door('next', { path: NOTICES, code: 1 });
  await tab(page, 'All').click();
  await expect(page.getByText(OFFLINE)).toBeVisible();
  // The row from Followers must not stay under All when loading fails. Pressing the message then
  // loads the tab again.
  await expect(seen(page, 'notice')).toHaveCount(0);
  await page.getByText(OFFLINE).click();
  // Four notices were seeded, and All shows three of them.
  await expect(seen(page, 'notice')).toHaveCount(3);
});

test('collecting and following tell the creator once, and lead back', async ({
  page,
  door,
  signedIn,
  request,
}) => {
  const { id: userId } = await signedIn();
  const [role] = await door<{ id: string }[]>('seed', { kind: 'characters', userId });
  const login = { email: 'ben@example.com', password: 'a long password' };
  // The name contains an asterisk, the sign used for markup in notices. The rows below must show
  // it as plain Ben.
  const ben = await door('user', { ...login, user_name: 'B*en' });
  const session = await (await request.post('/auth/v1/token?grant_type=password', { data: login })).json();
  const asBen = (path: string, data: object) =>
    request.post(path, { data, headers: { 'Authorization-Token': session.access_token } });
  // The actions are awaited one by one to keep their order. Collecting twice with an undo in
  // between must still give a single notice.
  for (const action of ['collect', 'uncollect', 'collect'])
    await asBen('/api/app/role/collectRoleApi', { roleId: role!.id, action });
  await asBen('/api/app/user/appFollowApi', { targetUserId: userId, action: 'follow' });

  await page.goto('/notification');
  // The newest comes first, so the follow stands above the earlier collecting. The list form also
  // rules out a third row.
  await expect(seen(page, 'notice')).toHaveText([/^Ben follows you/, /^Ben added Character 1/]);
  await seen(page, 'notice').first().click();
  await expect(page).toHaveURL(`/user/${ben.id}?source=notification`);
  await page.goBack();
  await seen(page, 'notice').last().click();
  await expect(page).toHaveURL(`/role/${role!.id}`);
});

test('an approved post is credited once, also after a lost reply', async ({ page, door, signedIn }) => {
  const { id: userId } = await onProfile({ page, door, signedIn }, { submissions: 1 }, { messages: 5 });
  await door('review', { userId });
  await button(page, 'Notifications').click();
  await page.getByRole('link', { name: 'View Details' }).click();
  // The claim takes effect but its reply is lost, so the page can't know that the reward was paid.
  await door('next', { path: CLAIM, drop: 'after' });
  await tapTwice(page, 'Claim Reward');
  await expect.poll(() => sentTo(door, CLAIM)).toHaveLength(1);
  // Waits until the button has finished with the lost claim, so that the next press counts as a
  // new attempt.
  await expect(button(page, 'Claim Reward')).not.toHaveAttribute('aria-busy', 'true');
  await button(page, 'Claim Reward').click();
  await expect(page.getByText('100 have been added to your account.')).toBeVisible();
  await button(page, 'Got it').click();

  await page.goBack();
  await page.getByRole('link', { name: 'View Details' }).click();
  await expect(button(page, 'Claimed')).toBeDisabled();
  await page.goBack();
  await page.goBack();
  // The balance was 5 and the reward is 100. After two claims that reached the server it must be
  // 105, not 205.
  await expect(button(page, 'My Hearts 105')).toBeVisible();
});

test('a notice of added hearts brings the new balance along', async ({ page, door, signedIn }) => {
  const { id: userId, email } = await onProfile({ page, door, signedIn }, {}, { messages: 5 });
  // The whole block is repeated until the balance shows, which the short timeout of 500 ms keeps
  // brisk. Repeating does no harm to the balance, because it is set to 205 and not raised by 200;
  // each round does add one more notice.
  await expect(async () => {
    await door('user', { email, messages: 205 });
    await door('seed', { kind: 'notices', userId });
    await expect(button(page, 'My Hearts 205')).toBeVisible({ timeout: 500 });
  }).toPass();
});

test('a sample person has notices of every kind, and a reward to claim', async ({ page, door, signedIn }) => {
  await onProfile({ page, door, signedIn }, {}, { email: 'june.okafor@example.com' });
  await button(page, 'Notifications').click();
  // Given a list, this check wants exactly five notices in this order, each containing its text.
  await expect(seen(page, 'notice')).toContainText([
    'follows you',
    'added Zadie Quill',
    'Get recommended',
    'Share a post',
    'What is new',
  ]);
  await page.getByRole('link', { name: 'View Details' }).first().click();
  await expect(page.getByText('Name: Zadie Quill')).toBeVisible();
  await button(page, 'Claim Reward').click();
  await expect(page.getByText('500 have been added to your account.')).toBeVisible();
});

test('odd texts reach the details whole, and a forged reward pays the stored one', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId, email } = await signedIn({ messages: 0 });
  // `%25` is the encoded form of `%`, so a title decoded once too often would read "50%". The link
  // has quotes and angle brackets that would break the page's markup if they were inserted as they
  // are.
  const [title, link] = ['50%25 & more #1', 'https://example.com/a%22b?c="><i>%25'];
  const task = {
    id: 's1',
    task_type: 'share_post',
    status: 'Approved',
    reward: 30,
    reward_status: 'unclaimed',
  };
  await door('seed', { kind: 'notices', userId, title, task_detail: { ...task, detail_json: { link } } });
  await page.goto('/notification');
  await page.getByRole('link', { name: 'View Details' }).click();
  await expect(heading(page, `🏆${title}`)).toBeVisible();
  await expect(page.getByRole('link', { name: link })).toBeVisible();

  // Same task id as the seeded one, but with a reward of 9000 instead of 30, and handed to the
  // details page through its address.
  const forged = JSON.stringify({ ...task, reward: 9000, detail_json: { views: {} } });
  await page.goto(`/notification-details?${new URLSearchParams({ taskDetail: forged })}`);
  await button(page, 'Claim Reward').click();
  await expect(button(page, 'Got it')).toBeVisible();
  // Starting from 0, the balance must be the stored 30. It is read only after the confirmation
  // appears, when the claim has been answered.
  expect((await door('user', { email })).messages).toBe(30);
});
