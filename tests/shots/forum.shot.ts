/*
 * Registers the scenes of the forum: its home page, the editor, the posts of one forum and a
 * single post with its comments. The helpers build on each other: `home` sets up forums and opens
 * the index, and `posts` calls it with a single forum and enters that one. `editor` prepares a
 * forum to edit, and the two sample scenes use the first test account instead of data of their
 * own.
 */
import { people } from '../../service/sign-in/test-accounts';
import {
  commentField,
  comments,
  dialogButton,
  onPost,
  publish,
  skipNotices,
  withForums,
} from '../support/forum-steps';
import { button, openTab, seen, type Tools } from '../support/steps';
import { scene } from './scene';

/**
 * The number of forums decides the scene: four by default, none for `forum-none`, one for `posts`.
 */
async function home(tools: Tools, count = 4) {
  await withForums(tools, { count });
  await tools.page.goto('/forum-index');
  // Waits until the button is visible, so that a scene which ends here has a drawn page.
  await button(tools.page, 'Forum').hover();
}
scene('forum-home', async (tools) => {
  await home(tools);
  await button(tools.page, 'More about Backstage Pass').click();
});
scene('forum-delete', async (tools) => {
  await home(tools);
  await button(tools.page, 'More about Backstage Pass').click();
  await tools.page.getByRole('menuitem', { name: 'Delete' }).click();
});
scene('forum-none', (tools) => home(tools, 0));
scene('forum-guide', async (tools) => {
  await home(tools);
  await button(tools.page, 'Forum').click();
});
scene('forum-options', async (tools) => {
  await home(tools);
  await button(tools.page, 'Create a new forum').click();
});
scene('forum-first-visit', async (tools) => {
  await withForums(tools, { user: { newyear_group: 'B' } });
  await tools.page.goto('/forum-create?templateId=2');
  // Waits for the notice and leaves it open, because the notice is what this scene is about.
  await dialogButton(tools.page, 'Got it').waitFor();
});

async function editor(tools: Tools) {
  // Comes before the `goto`, since a notice that opens with the page could cover the buttons
  // pressed later.
  await skipNotices(tools.page);
  const { forumId, userId } = await withForums(tools);
  await tools.door('seed', { kind: 'chats', userId, count: 6 });
  await tools.page.goto(`/forum-create?forumId=${forumId}`);
  // `forum-editor` ends here, and the other two scenes press on from here, so the member has to be
  // visible first.
  await seen(tools.page, 'member').waitFor();
}
scene('forum-editor', editor);
scene('forum-characters', async (tools) => {
  await editor(tools);
  await button(tools.page, 'Select Roles').click();
});
scene('forum-personas', async (tools) => {
  await editor(tools);
  await button(tools.page, 'Your Persona Annie').click();
});

async function posts(tools: Tools) {
  // With just one forum the click below finds a single match. Two would make it fail, as a click
  // doesn't choose between them.
  await home(tools, 1);
  await seen(tools.page, 'forum').click();
}
scene('forum-posts', posts);
scene('forum-refresh', async (tools) => {
  await posts(tools);
  await button(tools.page, 'Refresh').click();
});
scene('forum-publish', async (tools) => {
  await posts(tools);
  await button(tools.page, 'Create Forum Post').click();
});
scene('forum-first-post', async (tools) => {
  await posts(tools);
  await button(tools.page, 'Create Forum Post').click();
  // Send is pressed without anything having been typed.
  await button(tools.page, 'Send').click();
});
scene('forum-sample-favourites', async ({ page, signedIn }) => {
  await signedIn({ email: people[0]!.email });
  await page.goto('/forum-index');
  await openTab(page, 'Mine');
  await openTab(page, 'Favorite');
});
scene('forum-mine', async (tools) => {
  const { page } = tools;
  await posts(tools);
  await publish(page, 'Whose ladder is in my garden?');
  await dialogButton(page, 'Yes').click();
  // The comments have to be there before the page is left. Going on at once could cut the
  // publishing short, and 'Mine' might then lack the post.
  await comments(page).first().waitFor();
  await page.goto('/forum-index');
  await openTab(page, 'Mine');
  // Holds the mouse button down for 700 milliseconds, which makes this a long press and not a
  // plain click.
  await seen(page, 'post-sent').click({ delay: 700 });
});

scene('forum-post', async (tools) => {
  await posts(tools);
  await seen(tools.page, 'post-new').nth(1).click();
});
scene('forum-poll', async (tools) => {
  await posts(tools);
  await seen(tools.page, 'post-hot').first().click();
  await tools.page.getByRole('radio').nth(1).click();
});
scene('forum-thread', async (tools) => {
  const { page } = tools;
  await onPost(tools);
  await page.getByRole('switch').click();
  await commentField(page).click();
  await commentField(page).fill('I was there, and it was even better than that.');
  await button(page, 'Send').click();
});
scene('forum-sample-reply', async ({ page, signedIn }) => {
  await signedIn({ email: people[0]!.email });
  await page.goto('/forum-index');
  await seen(page, 'forum').click();
  await seen(page, 'post-new').first().click();
  // The button is looked up within the second comment, so the reply buttons of the others don't
  // count.
  await button(comments(page).nth(1), 'reply').click();
});
scene('forum-no-comments', (tools) => onPost(tools, { comments: 0, votes: [3, 1] }));
