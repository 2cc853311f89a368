/*
 * Registers the scenes of the community pages, each a name with a function that signs someone in,
 * opens a page and presses on until the wanted state is on screen. Scenes that need a filled feed
 * go through `sampleFeed`, which signs in as the first of the test accounts. The others start from
 * `member` or a plain `signedIn`, and some seed posts or a quota of their own. Seeding comes
 * before the `goto`, so that the page finds the data when it loads.
 */
import { people } from '../../service/sign-in/test-accounts';
import { chooseCircle, dialog, lockedCards, member, openCards, postField } from '../support/community-steps';
import { button, choosePicture, seen, words, type Tools } from '../support/steps';
import { scene } from './scene';

/** The feed of a person of the account picker. */
async function sampleFeed({ page, signedIn }: Tools, scroll = 0) {
  // The `!` is for the compiler only: with an empty list of people, reading `email` would throw
  // here.
  await signedIn({ email: people[0]!.email });
  await page.goto('/community');
  await button(page, 'Continue').click();
  // Wheel events go to whatever lies under the pointer, so the pointer has to be on the feed
  // before the next step. The hover also waits for a locked card to be visible, which keeps the
  // scroll from running on a feed that is still loading.
  await lockedCards(page).first().hover();
  // A positive number moves down and the default of 0 leaves the feed where it is. The call
  // returns without waiting for the scrolling to end.
  await page.mouse.wheel(0, scroll);
}
scene('community-feed', (tools) => sampleFeed(tools));
scene('community-feed-open', (tools) => sampleFeed(tools, 620));
scene('community-notifications', async (tools) => {
  await sampleFeed(tools);
  await button(tools.page, 'Message Assistant').click();
});
scene('community-detail', async (tools) => {
  const { page } = tools;
  await sampleFeed(tools, 3000);
  // A click fails if its locator fits several elements, so just one open card may contain this
  // text.
  await openCards(page).filter({ hasText: 'baked bread' }).click();
  await button(page, 'View 2 replies').click();
  await button(seen(page, 'comment').first(), 'More').click();
});
scene('community-circle', async (tools) => {
  await sampleFeed(tools);
  await button(tools.page, 'Who can post').click();
  await dialog(tools.page).getByRole('checkbox').nth(4).click();
});
scene('community-rules', async (tools) => {
  await sampleFeed(tools);
  await button(tools.page, 'Posts').click();
});

scene('community-gift', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/community');
});

scene('community-unlock', async (tools) => {
  const { seed } = await member(tools, { newyear_group: 'B' });
  await seed('post-quota');
  await tools.page.goto('/community');
  await button(lockedCards(tools.page).first(), 'Unlock').click();
});

// Each word serves twice: as the button's label and, in small letters, in the scene's name, so
// 'Change' gives `community-change`.
for (const action of ['Change', 'Delete'])
  scene(`community-${action.toLowerCase()}`, async (tools) => {
    await sampleFeed(tools);
    await button(lockedCards(tools.page).first(), action).click();
  });

scene('community-mentions', async (tools) => {
  const { page } = tools;
  await sampleFeed(tools);
  await button(page, 'New Post').click();
  await button(page, 'Got it').click();
  await button(page, 'Mentioned Characters').click();
  await dialog(page).getByRole('checkbox').nth(1).click();
});

scene('community-no-mentions', async (tools) => {
  await member(tools);
  await tools.page.goto('/create-post');
  await button(tools.page, 'Mentioned Characters').click();
});

scene('community-empty', async (tools) => {
  const { seed } = await member(tools);
  await seed('posts', { count: 0 });
  await tools.page.goto('/community');
  await button(tools.page, 'Back').click();
});

scene('community-no-comments', async (tools) => {
  const { seed } = await member(tools);
  // Only the first id is used. If `seed` gave back an empty list, the address would end in
  // `postId=undefined`.
  const [postId] = await seed('posts');
  await tools.page.goto(`/post-detail?postId=${postId}`);
});

scene('community-create', async (tools) => {
  const { page } = tools;
  await member(tools);
  await page.goto('/community');
  await chooseCircle(page, 3);
  await button(page, 'New Post').click();
  await postField(page).fill('I took the long way home today.');
  await choosePicture(page, 'Picture', 'mochi.jpg');
  await button(page, 'Mentioned Characters').click();
  // Places count from zero, so this ticks the first two boxes. They are looked up afresh for each
  // press, which works as long as a press doesn't reorder the list.
  for (const place of [0, 1]) await dialog(page).getByRole('checkbox').nth(place).click();
  await button(page, 'Confirm').click();
});

scene('community-create-rules', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/create-post');
});

scene('community-topics', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/post-trending');
  await words(page, 'Most popular topics').click();
});

scene('community-guide', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/community-guide');
});
