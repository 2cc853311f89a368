/*
 * Playwright tests of a character's own page: collecting, following, similar characters, sharing,
 * hidden characters, the picture viewer and folded texts. makerOf creates a character that belongs
 * to someone else and returns the maker's id together with the roleId that the page address needs.
 * The page is then reached by address, from a card or through a notification, and the way in
 * matters, since Back and the reported source depend on it. `door` scripts failures, holds replies
 * and lists the requests received. The picture tests also control touch and the page's clock.
 */
import type { Page } from '@playwright/test';

import { inChat } from '../support/chat-steps';
import { atHome, FIRST, FOLLOW, makerOf, stopClock, swipe, tapNotification } from '../support/home-steps';
import { expect, test } from '../support/kivotalk';
import { OFFLINE, REFUSED, button, drag, heading, reported, sentTo, type Tools } from '../support/steps';

const ROLE = '/api/go/role/get_role_info';
const COLLECT = '/api/app/role/collectRoleApi';
const BLOCKED = "You have blocked this character's creator";

/** The page of somebody else's character with these fields. */
async function onRolePage({ page, door, signedIn }: Tools, fields?: object) {
  // The character has to exist before its page is opened. Fields left out of `fields` are up to
  // makerOf.
  const maker = await makerOf(door, 1, fields);
  await signedIn();
  await page.goto(`/role/${maker.roleId}`);
  // Serves as the sign that the page has loaded. It suits only characters that can be shown, as
  // the button is missing when the page reports a blocked creator.
  await expect(button(page, 'Start to Chat')).toBeVisible();
  return maker;
}

async function turnToSimilar(page: Page): Promise<string> {
  const card = page.getByTestId('similar').getByRole('button').first();
  // Read before the click, because the click replaces the page and its strip of cards. Callers use
  // the name to recognise the page they land on.
  const name = (await card.getAttribute('aria-label'))!;
  await card.click();
  return name;
}

test('a collected character stands first among all favourites; a refusal puts everything back', async ({
  page,
  door,
  signedIn,
}) => {
  const { roleId } = await onRolePage({ page, door, signedIn }, { role_name: 'Old friend' });
  await button(page, 'Collect').click();
  await expect(page.getByText('Saved to Collections')).toBeVisible();
  // Starts at 5 likes, so collecting it must show 6.
  const fresh = await makerOf(door, 1, { role_name: 'New friend', like_num: 5 });
  await page.goto('/');
  // Home has to be open underneath, since Back from the notified page must land where the chat
  // history tab is.
  await expect(button(page, FIRST)).toBeVisible();
  await tapNotification(page, `/role/${fresh.roleId}`);
  await button(page, 'Collect').click();
  await expect(page.getByText('Saved to Collections')).toBeVisible();
  await expect(page.getByText('6', { exact: true })).toBeVisible();
  await button(page, 'Back').click();
  await page.getByTestId('tab-chat-history').click();
  // Reads the labels in page order, so comparing the list also checks who stands first.
  const strip = () =>
    page
      .getByTestId('favorites')
      .getByRole('button')
      .evaluateAll((all) => all.map((one) => one.ariaLabel));
  // The one collected last comes first.
  await expect.poll(strip).toEqual(['New friend', 'Old friend']);

  await tapNotification(page, `/role/${roleId}`);
  // The character is already collected, so this tap tries to remove it and is refused.
  await door('next', { path: COLLECT, code: 500 });
  await button(page, 'Collect').click();
  await expect(page.getByText(REFUSED)).toBeVisible();
  // The button keeps the name 'Collect' in both states; only aria-pressed tells them apart. After
  // the refusal the state, the count of 1 and the place in the strip must all be as before.
  await expect(button(page, 'Collect')).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByText('1', { exact: true })).toBeVisible();
  await button(page, 'Back').click();
  // Still second: putting a character back must not move it to the front as a new favourite would
  // be.
  await expect.poll(strip).toEqual(['New friend', 'Old friend']);
});

test('a similar character takes over the page, its link and its chat', async ({ page, door, signedIn }) => {
  const { id: userId } = await atHome({ page, door, signedIn }, { meal_status: 'standard' });
  await door('seed', { kind: 'personas', userId });
  await button(page, FIRST).click();
  await button(page, 'Created on').click();
  const name = await turnToSimilar(page);
  // Attached is enough here, as this heading may lie below the visible part. The name's heading
  // must be in view, which shows that the page went back to its top.
  await expect(heading(page, `People who like ${name} also like…`)).toBeAttached();
  await expect(heading(page, name)).toBeInViewport();
  await expect(page.getByText(/^Created on \w/)).toBeVisible();
  // The tap on the home card and the tap on the similar card each give a click, a role_detail and
  // a view, in that order. The second round has similar_click in between, and its role_detail
  // names another source than its character_click does.
  await expect
    .poll(() =>
      reported({ page, door }, 'character_click', 'role_detail', 'similar_click', 'character_detail_view'),
    )
    .toMatchObject([
      { name: 'character_click', source: 'recommend', charactername: FIRST },
      { name: 'role_detail', source: 'recommend' },
      { name: 'character_detail_view', charactername: FIRST },
      { name: 'character_click', source: 'similar', charactername: name },
      { name: 'role_detail', source: 'chat_detail_foru' },
      { name: 'similar_click', charactername: name },
      { name: 'character_detail_view', charactername: name },
    ]);
  // Two cards of the strip show at least half of themselves, for each of the two characters.
  await expect.poll(() => reported({ page, door }, 'similar_show')).toHaveLength(4);

  // The card gave only a name, so the id is taken from the latest request for a character. The
  // link and the chat must both carry this id and not that of the first character.
  const { roleId } = (await sentTo(door, ROLE)).at(-1)!;
  await button(page, 'Share').click();
  await button(page, 'Link').click();
  await expect(page.locator('dialog')).toContainText(`Start a chat with ${name} on Kivotalk!`);
  await expect(page.locator('dialog')).toContainText(`/chat/${roleId}?isShare=true`);
  await button(page.locator('dialog'), 'Close').click();
  await button(page, 'Start to Chat').click();
  await expect(page).toHaveURL(new RegExp(`/chat/${roleId}`));
});

test('opened from its own chat, "Start to Chat" only goes back', async ({ page, door, signedIn }) => {
  await inChat({ page, door, signedIn }, { messages: 3 });
  // Takes the first button that has text, passing over those that show only an icon.
  await page.getByRole('button').filter({ hasText: /\w/ }).first().click();
  // The delta in the address marks a page that was opened from its chat.
  await expect(page).toHaveURL(/\/role\/.*delta=1/);
  await button(page, 'Start to Chat').click();
  await expect(page.getByText('This is what I say at turn 1.', { exact: true })).toBeVisible();
  // One message list means that no second chat was opened on top of the first.
  await expect(page.getByTestId('messages')).toHaveCount(1);
  expect(await reported({ page, door }, 'characterdetail_chat')).toEqual([]);
});

test('following does what the button says, is taken back when refused, and the last tap wins', async ({
  page,
  door,
  signedIn,
}) => {
  // The maker's profile fails to load, yet the page must still open and show 0 characters.
  await door('next', { path: '/api/app/user/getUserProfileInfoApi', code: 500 });
  const maker = await onRolePage({ page, door, signedIn });
  await expect(page.getByText('0 characters')).toBeVisible();
  await door('next', { path: FOLLOW, code: 500 });
  await button(page, 'Follow').click();
  await expect(page.getByText(REFUSED)).toBeVisible();

  await door('hold', { path: FOLLOW });
  // That this button can be found again under the name 'Follow' shows that the refused tap was
  // taken back.
  await button(page, 'Follow').click();
  await button(page, 'UnFollow').click();
  // Three taps so far but two requests: the refused follow and the held one. The unfollow waits
  // until the held request is answered.
  await expect.poll(() => sentTo(door, FOLLOW)).toHaveLength(2);
  await door('release', { path: FOLLOW });
  await expect
    .poll(() => sentTo(door, FOLLOW))
    .toMatchObject(['follow', 'follow', 'unfollow'].map((action) => ({ action, targetUserId: maker.id })));
  // The last tap was an unfollow, so the button offers to follow again, whatever the earlier reply
  // said.
  await expect(button(page, 'Follow')).toBeVisible();
});

test('a character that is not public shows its reason to others and all of itself to its maker', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId } = await atHome({ page, door, signedIn });
  // Private, but made by the signed-in user: the page shows its first message and offers no Follow
  // button.
  const [own] = await door<{ id: string }[]>('seed', { kind: 'characters', userId, role_status: 'private' });
  await tapNotification(page, `/role/${own!.id}`);
  await expect(heading(page, 'First Message')).toBeVisible();
  await expect(button(page, 'Follow')).toBeHidden();

  for (const [role_status, text] of [
    ['private', 'This character has been set to private.'],
    ['banned', 'This character has been banned.'],
    ['deleted', 'This character has been delete.'],
  ] as const) {
    const { roleId } = await makerOf(door, 1, { role_status });
    // Leaves the page of the previous round, in the first round that of the user's own character.
    await button(page, 'Back').click();
    // Listening has to start before the tap, or a quick reply could be missed.
    const [reply] = await Promise.all([
      page.waitForResponse(`**${ROLE}`),
      tapNotification(page, `/role/${roleId}`),
    ]);
    await expect(page.getByText(text)).toBeVisible();
    // Looks at the reply itself: the text must not be sent at all, which is more than not being
    // drawn.
    expect((await reply.json()).data).not.toHaveProperty('first_message');
  }
});

test('offline the page can be loaded again; any other failure counts as a blocked creator', async ({
  page,
  door,
  signedIn,
}) => {
  await atHome({ page, door, signedIn });
  // The request is dropped without a reply, which the page treats as being offline. Only one is
  // dropped, so the tap on the message loads the page.
  await door('next', { path: ROLE, drop: 'before' });
  await button(page, FIRST).click();
  await page.getByText(OFFLINE).click();
  await expect(heading(page, FIRST)).toBeVisible();
  // This time the server does answer, but with an error code, and the page shows the blocked
  // message in place of the offline one.
  await door('next', { path: ROLE, code: 10016 });
  await turnToSimilar(page);
  await expect(page.getByText(BLOCKED)).toBeVisible();
  await expect(button(page, 'Start to Chat')).toBeHidden();
});

test('a picture that is pinched smaller still covers the viewer', async ({ page, door, signedIn }) => {
  const { roleId } = await makerOf(door, 1, { pictures: ['sample/juno.jpg'] });
  await signedIn();
  await page.goto(`/role/${roleId}`);
  await expect(page.locator('img[src*="juno.jpg"]').first()).toBeVisible();
  await page.mouse.click(195, 180);
  const picture = page.getByRole('dialog').locator('img').first();
  // Measured anew on each call, since every pinch and drag changes the box.
  const box = async () => (await picture.boundingBox())!;
  // Playwright's own touchscreen only taps, so two fingers need the browser's debugging protocol,
  // which is available in Chromium only.
  const device = await page.context().newCDPSession(page);
  // Two fingers, placed evenly around x 195: a gap of 40 puts them at 175 and 215.
  const touch = (type: 'touchStart' | 'touchMove', gap: number) =>
    device.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [-1, 1].map((side) => ({ x: 195 + (side * gap) / 2, y: 400 })),
    });
  // In small steps, or it would count as a move as well.
  const pinch = async (from: number, to: number) => {
    await touch('touchStart', from);
    // From 40 to 360 each of the 30 steps widens the gap by about 10.7 pixels.
    for (let step = 1; step <= 30; step++) await touch('touchMove', from + ((to - from) * step) / 30);
    // An empty list of points lifts both fingers.
    await device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  await expect(picture).toBeVisible();
  await pinch(40, 360);
  await expect.poll(async () => (await box()).width).toBeGreaterThan(1000);
  // Brings the left edge close to the screen, so that shrinking can pull it inside. From 360 to
  // 130 the size falls to about 0.36: an edge at -300 is 495 from the centre at 195, would end up
  // 179 from it, and so stand at 16, leaving a gap.
  await drag(page, [10, 400], [370, 0]);
  await expect.poll(async () => (await box()).x).toBeGreaterThan(-300);
  await pinch(360, 130);
  await expect.poll(async () => (await box()).width).toBeLessThan(800);
  // The edge may come to rest at 0 but not to the right of it. Rounding forgives fractions of a
  // pixel, and the poll gives the picture time to settle.
  await expect.poll(async () => Math.round((await box()).x)).toBeLessThanOrEqual(0);
});

test('the viewer opens at the picture that shows and leaves the header at its last one', async ({
  page,
  door,
  signedIn,
}) => {
  // Has to come before the page loads, so that the page's timers run on this clock.
  await page.clock.install();
  const pictures = ['sample/juno.jpg', 'sample/juno-2.jpg', 'sample/juno-3.jpg'];
  const { roleId } = await makerOf(door, 1, { pictures });
  await signedIn();
  // The reply is held until the clock stands still, so the pictures appear in stopped time and
  // move on only as far as runFor lets them.
  await door('hold', { path: ROLE });
  await Promise.all([page.waitForRequest(`**${ROLE}`), page.goto(`/role/${roleId}`)]);
  await stopClock(page);
  await door('release', { path: ROLE });
  await expect(page.getByText('1/3')).toBeVisible();
  await page.clock.runFor(500);
  await swipe(page, [330, 180], -260);
  await page.clock.runFor(1500);
  await expect(page.getByText('2/3')).toBeVisible();
  await page.mouse.click(195, 180);
  await page.clock.runFor(500);
  // With spaces it is the viewer's counter, without spaces the header's. The viewer opens at the
  // second picture, the one that was tapped.
  await expect(page.getByText('2 / 3')).toBeVisible();
  // Six seconds with the viewer open must not move the header on. It is covered meanwhile, so it
  // is only checked for being attached.
  await page.clock.runFor(6000);
  await expect(page.getByText('2/3')).toBeAttached();
  await swipe(page, [330, 400], -260);
  await page.clock.runFor(1000);
  await expect(page.getByText('3 / 3')).toBeVisible();
  await button(page, 'Close').click();
  await page.clock.runFor(500);
  // The header takes over the viewer's last picture, the third, not the second where the viewer
  // was opened.
  await expect(page.getByText('3/3')).toBeVisible();

  // By way of a similar character back to this one: its pictures start over.
  const similar = (role_name: string, id: string) => ({ id, role_name, role_status: 'public' });
  // Its only similar character is the first one, so the next turnToSimilar, which takes the first
  // card, is bound to lead back.
  const other = { ...similar('Other', 'other'), similar_roles: [similar('Character 1', roleId)] };
  await door('next', { path: ROLE, data: other });
  await turnToSimilar(page);
  await expect(heading(page, 'Other')).toBeVisible();
  await turnToSimilar(page);
  // Without a fresh start the counter would still stand at 3/3.
  await expect(page.getByText('1/3')).toBeVisible();
});

test('a long story and a long greeting start folded, and a tag leads to its search', async ({
  page,
  door,
  signedIn,
}) => {
  // Placeholders to be filled in, markup that must stay plain text, and thirty more lines that
  // make the greeting tall enough to fold.
  const first_message = `Hello {{user}}, I am {{char}}. <img src=x onerror=alert(1)>${'\nOne more line.'.repeat(30)}`;
  await onRolePage(
    { page, door, signedIn },
    { first_message, back_story: 'Long ago. '.repeat(60), tag: ['R&B'], voice_id: 'warm' },
  );
  // Finding 'Show' proves that the story starts folded; hiding it brings the same button back.
  await button(page, 'Show').click();
  await button(page, 'Hide').click();
  await expect(button(page, 'Show')).toBeVisible();

  const greeting = page.getByTestId('greeting');
  const height = async () => (await greeting.boundingBox())!.height;
  await expect(greeting).toContainText('Hello ann, I am Character 1.');
  // No image element may come from the greeting: its markup is not turned into HTML.
  await expect(greeting.locator('img')).toHaveCount(0);
  // Folded, the greeting is exactly 300 high; a tap must more than double that.
  await expect.poll(height).toBe(300);
  await greeting.click();
  await expect.poll(height).toBeGreaterThan(600);
  await button(page, 'Play voice').click();
  await expect(button(page, 'Stop voice')).toBeVisible();

  await button(page, '#R&B').click();
  // The '&' has to be encoded. As it stands it would end the parameter, and the tag would be read
  // as 'R'.
  await expect(page).toHaveURL('/search?tag=R%26B');
});

test('the share sheet closes when it is pulled down, and opens the ID card', async ({
  page,
  door,
  signedIn,
}) => {
  await onRolePage({ page, door, signedIn });
  const title = heading(page, 'Share Character By');
  await button(page, 'Share').click();
  // Hovering waits until the title has stopped moving. The drag uses fixed coordinates, so it
  // would miss a sheet that is still sliding in.
  await title.hover();
  await drag(page, [30, 620], [0, 150]);
  await expect(title).toBeHidden();
  await button(page, 'Share').click();
  await button(page, 'ID Card').click();
  await expect(page.getByRole('button', { name: /^Save/ })).toBeVisible();
  await expect(title).toBeHidden();
});
