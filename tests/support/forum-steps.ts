/*
 * Seeds forums through the test door and drives their pages. withForums builds on a prepared chat
 * and leaves the app closed; onPost adds a post and opens it. skipNotices has to run before the
 * first page load, as its entries are stored when a page starts.
 */
import type { Page } from '@playwright/test';

import { prepareChat } from './chat-steps';
import { expect, keep } from './kivotalk';
import { button, seen, type Tools } from './steps';

export const path = (name: string) => `/api/go/user/${name}`;

export const comments = (page: Page) => seen(page, 'comment');
export const commentField = (page: Page) => page.getByRole('textbox');
export const dialogButton = (page: Page, name: string) => button(page.getByRole('dialog'), name);

export const skipNotices = (page: Page) =>
  keep(page, { FORUM_AFTER_CREATE_FORUM_KEY: 'Y', FORUM_REFRESH_BUTTON_HAS_TAP: '0' });

/** "Annie" with 100 hearts, a chat, and forums in which its character takes part. The app is not opened yet. */
export async function withForums(tools: Tools, { count = 1, posts = 8, user = {} } = {}) {
  const chat = await prepareChat(tools, { user, personas: 2 });
  const { userId, roleId } = chat;
  // With a `count` of 0 the reply may hold no id, and forumId is then an empty string.
  const [forumId = ''] = await tools.door<string[]>('seed', {
    kind: 'forums',
    userId,
    count,
    posts,
    roleIds: [roleId],
  });
  return { ...chat, forumId };
}

/** Opens a post with that many `comments`; with `votes` a poll. */
export async function onPost(tools: Tools, post: { comments?: number; votes?: number[] } = {}, user = {}) {
  const { userId, forumId } = await withForums(tools, { user });
  const { id } = await tools.door<{ id: string }>('seed', { kind: 'forum-post', userId, forumId, ...post });
  await tools.page.goto(`/forum-note-detail?forumPostId=${id}`);
  // "Collect" stands for the drawn post, so callers can act at once.
  await expect(button(tools.page, 'Collect')).toBeVisible();
}

export async function publish(page: Page, title: string) {
  await button(page, 'Create Forum Post').click();
  await page.getByPlaceholder('Please enter the complete post title').fill(title);
  // Two clicks in quick succession, so a caller can tell whether one post or two come of it.
  await button(page, 'Send').dblclick();
}
