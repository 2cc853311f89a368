import type { Page } from '@playwright/test';

import { sampleCreators } from '../../service/sample/creators';
import { keep } from '../kivotalk';
import { scene } from './scene';

const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function search(page: Page, text: string) {
  await page.goto('/search');
  await page.getByPlaceholder('Search Characters').fill(text);
  await page.keyboard.press('Enter');
}

const VIEWS: Record<string, (page: Page) => Promise<unknown>> = {
  'search-terms': async (page) => {
    await keep(page, {
      SEARCH_HISTORY: JSON.stringify(['lighthouse keeper', '#Fantasy', 'Mila', 'cat', 'detective']),
    });
    await page.goto('/search');
  },
  'search-results': async (page) => {
    await search(page, 'the');
    await button(page, 'Popular');
  },
  'search-nothing': (page) => search(page, 'xylophone'),
  'follow-nobody': (page) => page.goto('/follow'),
  creator: (page) => page.goto(`/user/${sampleCreators[0]!.id}`),
  'creator-block': async (page) => {
    await page.goto(`/user/${sampleCreators[0]!.id}`);
    await button(page, 'More');
    await page.getByText('Block').click();
  },
  'creator-banned': (page) =>
    page.goto(`/user/${sampleCreators.find((one) => one.user_status === 'banned')!.id}`),
};

const RANKINGS: Record<string, (page: Page) => Promise<unknown>> = {
  characters: async () => {},
  schedule: (page) => button(page, 'Update Schedule'),
  creators: (page) => tab(page, 'Creator'),
  followers: (page) => tab(page, 'Creator').then(() => tab(page, 'Followers')),
  rules: (page) => tab(page, 'Creator').then(() => button(page, 'Creator Rankings Rules')),
};

for (const [name, open] of Object.entries(VIEWS))
  scene(name, ({ page, signedIn }) => signedIn().then(() => open(page)));

for (const [name, open] of Object.entries(RANKINGS))
  scene(`rankings-${name}`, async ({ page, signedIn }) => {
    await signedIn();
    await page.goto('/');
    await tab(page, 'Popular');
    await open(page);
  });

scene('follow-list', async ({ page, signedIn, door }) => {
  const { id } = await signedIn();
  await door('seed', { kind: 'follows', userId: id, count: 8 });
  await page.goto('/follow');
  await page.getByText('UnFollow').nth(1).click();
});
