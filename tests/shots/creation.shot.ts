/*
 * Registers the scenes for making a character and for the creator's own pages. Most stand in two
 * tables that map a name to a function, and a loop turns each entry into a scene after a shared
 * preparation: `inDraft` for the form, a sign-in with seeded weeks for the creator pages. The
 * functions of `IN_DRAFT` therefore start on an open form, while those of `AS_CREATOR` have to
 * open their address themselves.
 */
import type { Page } from '@playwright/test';

import { addPicture, inDraft, inEdit, textbox } from '../support/creation-steps';
import { button, seen, type Tools } from '../support/steps';
import { scene } from './scene';

/**
 * Calls the browser's own `scrollIntoView`, which brings the element to the top edge as far as the
 * page can scroll. Playwright's `scrollIntoViewIfNeeded` would leave an element that is already
 * visible where it is.
 */
const toTop = (page: Page, text: string) =>
  page
    .getByText(text)
    .first()
    .evaluate((element) => element.scrollIntoView());

/**
 * `Promise<unknown>` lets an entry return whatever its last step gives, such as the response of a
 * `goto`. Entries that need no `tools` can leave the parameter out.
 */
type Views = Record<string, (page: Page, tools: Tools) => Promise<unknown>>;

const IN_DRAFT: Views = {
  pictures: async (page, { door }) => {
    // Has to be arranged before the picture is added, as the upload is the request it is meant
    // for.
    await door('next', { path: '/uploadApi', status: 500 });
    await addPicture(page);
    await toTop(page, 'Gender');
    // Goes back up by 330 pixels, so that what stands above 'Gender' comes into view.
    await page.mouse.wheel(0, -330);
  },
  templates: async (page) => {
    await button(page, 'Template').first().click();
    await toTop(page, 'Privacy Setting');
  },
  opening: (page) => toTop(page, 'Opening Dialogue'),
  advanced: async (page) => {
    await button(page, '+ New NPC (0/3)').click();
    await toTop(page, 'Advanced Settings');
  },
  editor: (page) => button(page, 'Enlarge First Message').click(),
  'editor-templates': async (page) => {
    await button(page, 'Enlarge Personality').click();
    // Looked up inside the editor, because the form has Template buttons too, as the `templates`
    // entry shows.
    await button(seen(page, 'editor'), 'Template').click();
  },
  preview: (page) => button(page, 'Preview').click(),
  'preview-end': async (page) => {
    await button(page, 'Preview').click();
    await seen(page, 'greeting').scrollIntoViewIfNeeded();
  },
  'status-tips': (page) => button(page, 'More about Status').click(),
  'save-draft': (page) => button(page, 'Drafts').click(),
  tips: (page) => button(page, 'More about Avatar').click(),
  // The name is changed first, so that Back is pressed on a form with an edit that wasn't saved.
  unsaved: (page) =>
    textbox(page, 'Name')
      .fill('Isolde')
      .then(() => button(page, 'Back').click()),
};

const AS_CREATOR: Views = {
  drafts: (page) => page.goto('/role-drafts'),
  'drafts-delete': (page) => page.goto('/role-drafts').then(() => button(page, 'Remove Thimble').click()),
  center: (page) => page.goto('/creator-center').then(() => button(page, 'Draft').waitFor()),
  report: (page) => page.goto('/creator-poster').then(() => seen(page, 'metric-detail').waitFor()),
  'report-end': (page) => page.goto('/creator-poster').then(() => toTop(page, 'Trending Characters')),
  'report-rules': (page) => page.goto('/creator-poster').then(() => button(page, 'Overview').click()),
  'report-weeks': (page) => page.goto('/creator-poster').then(() => button(page, 'Choose a week').click()),
};

for (const [name, open] of Object.entries(IN_DRAFT))
  scene(`form-${name}`, (tools) => inDraft(tools).then(() => open(tools.page, tools)));

scene('form-banned', (tools) => inDraft(tools, {}, { user_status: 'banned' }));

scene('form-drafts-full', async ({ page, door, signedIn }) => {
  // The sign-in sits inside the argument and is awaited first, so the person exists before the
  // drafts are seeded for that id.
  await door('seed', { kind: 'drafts', userId: (await signedIn()).id, count: 30 });
  await page.goto('/ugc');
  await button(page, 'Drafts').click();
  await button(page, 'Yes').click();
});

scene('form-update', (tools) => inEdit(tools).then(() => button(tools.page, 'Update').click()));

for (const [name, open] of Object.entries(AS_CREATOR))
  scene(`creator-${name}`, async (tools) => {
    const { id } = await tools.signedIn({ user_name: 'Mara Lind' });
    await tools.door('seed', { kind: 'weeks', userId: id, count: 5 });
    await open(tools.page, tools);
  });

// One string gives both name and address: 'ugc' becomes `new-ugc` and `/ugc`. No data is seeded
// here.
for (const path of ['ugc', 'role-drafts', 'creator-center', 'ugc-guide', 'creator-guide'])
  scene(`new-${path}`, ({ page, signedIn }) => signedIn().then(() => page.goto(`/${path}`)));
