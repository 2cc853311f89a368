/*
 * Puts overlong texts and figures on a very small screen and measures whether they still fit.
 * Content comes from seeded data, or from answer, which replaces single fields in a real reply of
 * the service. The checks then compare visible shares or boxes in pixels, because text that
 * overflows still counts as visible.
 */
import type { Locator, Page } from '@playwright/test';

import { inEdit } from '../support/creation-steps';
import { inDiary, openCalendar } from '../support/diary-steps';
import { expect, test } from '../support/kivotalk';
import { button, heading } from '../support/steps';

test.use({ viewport: { width: 320, height: 568 } });

const TAG = 'enemies to lovers, slow burn, found family, hurt and comfort, fantasy';
/**
 * 84 letters follow the last slash without a space, so there is no ordinary place for a line
 * break.
 */
const LINK = `https://example.com/${'endless'.repeat(12)}`;

/** Lays fields over what the service answers. */
const answer = (page: Page, path: string, fields: object) =>
  page.route(`**${path}`, async (route) => {
    // The real reply is fetched first and only the given fields are replaced, so the rest of the
    // data keeps its shape.
    const { data, ...reply } = await (await route.fetch()).json();
    await route.fulfill({ json: { ...reply, data: { ...data, ...fields } } });
  });

async function expectWhole(target: Locator) {
  await target.scrollIntoViewIfNeeded();
  // Not 1: fractions of a pixel are lost in scrolling.
  await expect(target).toBeInViewport({ ratio: 0.98 });
}

test('a long tag fits into the form, the preview and the page', async ({ page, door, signedIn }) => {
  const roleId = await inEdit({ page, door, signedIn }, { tag: [TAG] });
  await expectWhole(button(page, `Remove ${TAG}`));
  await button(page, 'Preview').click();
  // The tag is looked up inside the preview, apart from its copy in the form.
  await expectWhole(page.getByTestId('preview').getByText(`#${TAG}`));
  await page.goto(`/role/${roleId}`);
  await expectWhole(button(page, `#${TAG}`));
});

test('a link as the title of a post leaves room for the bookmark', async ({ page, door, signedIn }) => {
  const { id: userId } = await signedIn();
  const [forumId] = await door<string[]>('seed', { kind: 'forums', userId });
  const { id } = await door<{ id: string }>('seed', { kind: 'forum-post', userId, forumId });
  // Must be in place before the page is opened, or the seeded title would arrive.
  await answer(page, '/api/go/user/get_forum_post_detail', { title: LINK });
  await page.goto(`/forum-note-detail?forumPostId=${id}`);
  await expect(heading(page, LINK)).toBeVisible();
  await expect(button(page, 'Collect')).toBeInViewport({ ratio: 1 });
});

test('the longest month stands on one line', async ({ page, door, signedIn }) => {
  await inDiary({ page, door, signedIn }, []);
  await openCalendar(page);
  const month = heading(page, 'September');
  // Repeats until September shows, going back one month per press: from November that takes two.
  await expect(async () => {
    if (await month.isHidden()) await button(page, 'Previous').click();
    await expect(month).toBeVisible({ timeout: 100 });
  }).toPass();
  // A second line would make the heading taller than this limit.
  expect((await month.boundingBox())!.height).toBeLessThan(60);
});

test('large figures stay on the podium', async ({ page, door, signedIn }) => {
  const { id: userId } = await signedIn();
  await door('seed', { kind: 'weeks', userId });
  const role = { role_name: 'Odile', chat_num_str: '999+', chat_inc_str: '+116.7K' };
  await answer(page, '/api/go/user/get_week_report', { top3_roles: [role, role, role] });
  await page.goto('/creator-poster');
  const steps = page.getByTestId('podium');
  await expect(steps).toHaveCount(3);
  for (const step of await steps.all()) {
    const { x, width } = (await step.boundingBox())!;
    const figure = (await step.getByText('116.7K').boundingBox())!;
    // The right edge of the figure must lie inside its step: with x 100 and width 90 it has to end
    // before 190.
    expect(figure.x + figure.width).toBeLessThan(x + width);
  }
});
