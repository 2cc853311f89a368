/*
 * Checks the form for a new community post: its text, picture, mentions and topics, and what the
 * post costs. `member` signs in and hands back `seed`, which puts the service into a given state,
 * such as a used-up free quota. The tests then write and publish through the page and compare the
 * cards in the feed, the balance and the requests received. Lost replies and quick double presses
 * are staged to see that nothing is paid or counted twice.
 */
import { chooseCircle, dialog, member, openCards, POST_API, postField } from '../support/community-steps';
import { expectBalance } from '../support/hearts-steps';
import { expect, test } from '../support/kivotalk';
import { button, choosePicture, heading, OFFLINE, seen, sentTo, tab, words } from '../support/steps';

const CREATE = `${POST_API}create_post`;

test('a post with picture and mention is answered while the user watches', async ({
  page,
  door,
  signedIn,
}) => {
  await member({ page, door, signedIn });
  await page.goto('/community');
  const names = await chooseCircle(page, 3);
  await button(page, 'New Post').click();
  await postField(page).fill('   ');
  await expect(button(page, 'Publish')).toBeDisabled();
  await expect(seen(page, 'price')).toHaveText('Free(3/3)');
  await postField(page).fill(' I baked a cake today. ');

  const uploaded = page.waitForResponse(/uploadApi/);
  await choosePicture(page, 'Picture', 'mochi.jpg');
  const { fullPath } = (await (await uploaded).json()).data;
  await expect(button(page, 'Publish')).toBeEnabled();
  // From here on uploads fail. The failed second picture must not push out the first, whose path
  // is expected in the request below.
  await page.route(/uploadApi/, (route) => route.abort());
  await choosePicture(page, 'Picture', 'pip.jpg');
  await expect(words(page, 'Something went wrong')).toBeVisible();

  await button(page, 'Mentioned Characters').click();
  // Ticked in the order 2, 0, but the tags follow the order of the list. Pressing the tag of
  // names[0] takes that mention away, which leaves one id in the request.
  for (const place of [2, 0]) await dialog(page).getByRole('checkbox').nth(place).click();
  await button(page, 'Confirm').click();
  await expect(words(page, /^@/)).toHaveText([`@${names[0]}`, `@${names[2]}`]);
  await button(page, `@${names[0]}`).click();
  await button(page, 'Mentioned Characters').click();
  await expect(dialog(page).getByRole('checkbox').nth(2)).toBeChecked();
  await button(page, 'Confirm').click();
  await button(page, 'Publish').click();

  await expect(openCards(page)).toContainText('I baked a cake today.');
  expect(await sentTo(door, CREATE)).toMatchObject([
    { content: 'I baked a cake today.', imageUrl: fullPath, atRoleids: [expect.any(String)] },
  ]);
  // The first answer comes by itself; the others are hurried.
  await expect(openCards(page)).toContainText(names[2]!);
  await door('jobs');
  await expect(openCards(page)).toContainText('View 3 replies');
  await expect(tab(page, 'Community').getByTestId('red-dot').first()).toBeAttached();
  await expect(button(page, 'Message Assistant').getByTestId('red-dot')).toBeVisible();
});

test('a paid post whose reply is lost is sent again, and paid once', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  const { seed } = await member(tools);
  await seed('post-quota');
  // When the quota check fails, the form shows the price rather than a free post.
  await door('next', { path: `${POST_API}check_create_post_free`, code: 500 });
  await page.goto('/community');
  await button(page, 'New Post').click();
  await postField(page).fill('The fourth today');
  await expect(seen(page, 'price')).toHaveText('10');
  // The request reaches the service and is paid there, but the page does not get the reply.
  // `times: 1` lets the second press through, and one card with 100 - 10 = 90 hearts shows that
  // the repeat made no second post.
  await page.route(`**${CREATE}`, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await button(page, 'Publish').click();
  await expect(words(page, OFFLINE)).toBeVisible();
  await button(page, 'Publish').click();
  await expect(heading(page, 'New Post')).toBeHidden();
  await expect(openCards(page)).toHaveCount(1);
  await expectBalance(tools, 90);
});

test('too few hearts for a post: the offer opens, the text stays, and both go with the page', async ({
  page,
  door,
  signedIn,
}) => {
  const { seed } = await member({ page, door, signedIn }, { messages: 9 });
  await seed('post-quota');
  // An empty feed would open the form by itself, so there have to be some posts.
  await seed('posts');
  await page.goto('/community');
  await button(page, 'New Post').click();
  await postField(page).fill('The fourth today');
  await button(page, 'Publish').click();
  await expect(dialog(page)).toHaveCount(1);
  await expect(words(page, OFFLINE)).toBeHidden();
  await expect(postField(page)).toHaveValue('The fourth today');

  await page.goBack();
  // The offer would take the press.
  await button(page, 'New Post').click();
  await expect(postField(page)).toHaveValue('');
});

test('the rules come back after the close mark, not after "Got it"', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/create-post');
  await button(page, 'Close').click();
  await page.reload();
  await expect(dialog(page)).toContainText('Starting from post 4, each additional post will cost 10');
  await button(page, 'Got it').click();
  await page.reload();
  // The field is awaited first; on a page still loading, a missing dialog would mean nothing.
  await expect(postField(page)).toBeVisible();
  await expect(dialog(page)).toBeHidden();
});

test('a topic replaces the text; the category chosen last counts', async ({ page, door, signedIn }) => {
  const TOPICS = `${POST_API}get_trending_topic`;
  await member({ page, door, signedIn });
  await page.goto('/community');
  await button(page, 'New Post').click();
  await postField(page).fill('My own words');
  await button(page, 'Trending Topics').click();
  await button(page, 'Most popular topics').click();
  await page.getByRole('menuitem', { name: 'Most recent topics' }).click();
  await expect(seen(page, 'topic').first()).toContainText('I have a free afternoon');

  // Makes the answer for Funny arrive after Comfort has been chosen. The late list must not
  // replace the newer one, so the topic is looked for once that answer is in.
  await door('next', { path: TOPICS, delay: 1000 });
  await tab(page, '😂Funny').click();
  const late = page.waitForResponse(
    (reply) => reply.request().postData()?.includes('"category":"Funny"') ?? false,
  );
  await tab(page, 'Comfort').click();
  await late;
  const topic = seen(page, 'topic').filter({ hasText: 'It has been a long day.' });
  // Both presses happen within one call, with just a microtask's pause between them, faster than
  // the mouse could manage. The topic must still be counted once.
  await topic.evaluate(async (card: HTMLElement) => {
    card.click();
    await Promise.resolve();
    card.click();
  });
  await expect(postField(page)).toBeVisible();
  await expect(postField(page)).toHaveValue('It has been a long day. Could somebody say something kind?');
  await expect.poll(() => sentTo(door, `${POST_API}update_trending_topic`)).toHaveLength(1);
});
