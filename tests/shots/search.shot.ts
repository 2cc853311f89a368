/*
 * Photographs the search page, the follow page, creator pages and the rankings. VIEWS and RANKINGS
 * map a picture's name to the steps that reach its state, and the loops below turn each entry into
 * a scene. Signing in comes first, then navigation; scene waits and takes the picture once the
 * steps resolve.
 */
import type { Page } from '@playwright/test';

import { sampleCreators } from '../../service/sample/creators';
import { keep } from '../support/kivotalk';
import { button, openTab } from '../support/steps';
import { scene } from './scene';

async function search(page: Page, text: string) {
  await page.goto('/search');
  await page.getByPlaceholder('Search Characters').fill(text);
  await page.keyboard.press('Enter');
}

const VIEWS: Record<string, (page: Page) => Promise<unknown>> = {
  'search-terms': async (page) => {
    // The history has to be stored before /search opens, so that the page finds it.
    await keep(page, {
      SEARCH_HISTORY: JSON.stringify(['lighthouse keeper', '#Fantasy', 'Mila', 'cat', 'detective']),
    });
    await page.goto('/search');
  },
  'search-results': async (page) => {
    await search(page, 'the');
    await button(page, 'Popular').click();
  },
  'search-nothing': (page) => search(page, 'xylophone'),
  'follow-nobody': (page) => page.goto('/follow'),
  creator: (page) => page.goto(`/user/${sampleCreators[0]!.id}`),
  'creator-block': async (page) => {
    await page.goto(`/user/${sampleCreators[0]!.id}`);
    await button(page, 'More').click();
    await page.getByText('Block').click();
  },
  'creator-banned': (page) =>
    page.goto(`/user/${sampleCreators.find((one) => one.user_status === 'banned')!.id}`),
};

const RANKINGS: Record<string, (page: Page) => Promise<unknown>> = {
  // The tab as it opens is already the picture, so there is nothing to press.
  characters: async () => {},
  schedule: (page) => button(page, 'Update Schedule').click(),
  creators: (page) => openTab(page, 'Creator'),
  // Followers is reached through Creator, so the two tabs open in this order.
  followers: (page) => openTab(page, 'Creator').then(() => openTab(page, 'Followers')),
  rules: (page) => openTab(page, 'Creator').then(() => button(page, 'Creator Rankings Rules').click()),
};

for (const [name, open] of Object.entries(VIEWS))
  scene(name, ({ page, signedIn }) => signedIn().then(() => open(page)));

for (const [name, open] of Object.entries(RANKINGS))
  scene(`rankings-${name}`, async ({ page, signedIn }) => {
    await signedIn();
    await page.goto('/');
    await openTab(page, 'Popular');
    await open(page);
  });

scene('follow-list', async ({ page, signedIn, door }) => {
  const { id } = await signedIn();
  // Seeded before /follow opens, so the list arrives with eight entries.
  await door('seed', { kind: 'follows', userId: id, count: 8 });
  await page.goto('/follow');
  // Index 1 is the second entry, which leaves untouched ones around it for comparison.
  await page.getByText('UnFollow').nth(1).click();
});
