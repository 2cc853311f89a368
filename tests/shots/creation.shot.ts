import type { Page } from '@playwright/test';

import { addPicture, inDraft, inEdit, textbox } from '../support/creation-steps';
import { button, type Tools } from '../support/steps';
import { scene } from './scene';

const toTop = (page: Page, text: string) =>
  page
    .getByText(text)
    .first()
    .evaluate((element) => element.scrollIntoView());

type Views = Record<string, (page: Page, tools: Tools) => Promise<unknown>>;

const IN_DRAFT: Views = {
  pictures: async (page, { door }) => {
    await door('next', { path: '/uploadApi', status: 500 });
    await addPicture(page);
    await toTop(page, 'Gender');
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
  preview: (page) => button(page, 'Preview').click(),
  tips: (page) => button(page, 'More about Avatar').click(),
  unsaved: (page) =>
    textbox(page, 'Name')
      .fill('Isolde')
      .then(() => button(page, 'Back').click()),
};

const AS_CREATOR: Views = {
  drafts: (page) => page.goto('/role-drafts'),
  center: (page) => page.goto('/creator-center'),
  report: (page) => page.goto('/creator-poster'),
  'report-end': (page) => page.goto('/creator-poster').then(() => toTop(page, 'Trending Characters')),
  'report-rules': (page) => page.goto('/creator-poster').then(() => button(page, 'Overview').click()),
  'report-weeks': (page) => page.goto('/creator-poster').then(() => button(page, 'Choose a week').click()),
};

for (const [name, open] of Object.entries(IN_DRAFT))
  scene(`form-${name}`, (tools) => inDraft(tools).then(() => open(tools.page, tools)));

scene('form-update', (tools) => inEdit(tools).then(() => button(tools.page, 'Update').click()));

for (const [name, open] of Object.entries(AS_CREATOR))
  scene(`creator-${name}`, async (tools) => {
    const { id } = await tools.signedIn({ user_name: 'Mara Lind' });
    await tools.door('seed', { kind: 'weeks', userId: id, count: 5 });
    await open(tools.page, tools);
  });

for (const path of ['ugc', 'role-drafts', 'creator-center', 'ugc-guide', 'creator-guide'])
  scene(`new-${path}`, ({ page, signedIn }) => signedIn().then(() => page.goto(`/${path}`)));
