/*
 * Registers the scenes of the home page and of a character's page. Home scenes start from
 * `atHome`, some after publishing news or setting the person's age. Character scenes either enter
 * `FIRST` from the home page and run an entry of `ROLE_PAGE`, or make a character with the fields
 * in `OTHERS` and open its address.
 */
import type { Page } from '@playwright/test';

import { atHome, FIRST, makerOf, pullDown } from '../support/home-steps';
import { keep } from '../support/kivotalk';
import { button, heading, tab } from '../support/steps';
import { scene } from './scene';

scene('home-recommend', atHome);

scene('home-following-nobody', async (tools) => {
  await atHome(tools);
  await tab(tools.page, 'Following').click();
});

scene('home-following', async (tools) => {
  const { page } = tools;
  await atHome(tools);
  await tab(page, 'Following').click();
  // Cards are found by position each time, so they must keep their order while being followed.
  // Waiting for 'UnFollow' makes sure one press has taken effect before the next row's turn.
  for (let row = 0; row < 7; row++) {
    const creator = page.getByTestId('creator-card').nth(row);
    await button(creator, 'Follow').click();
    await button(creator, 'UnFollow').waitFor();
  }
  await page.getByText('No content yet').scrollIntoViewIfNeeded();
  await page.mouse.wheel(0, -2000);
  // The wheel call doesn't wait for the scrolling to end, and the pull has to begin at the top of
  // the list.
  await page.waitForTimeout(500);
  await pullDown(page);
});

// The two ages lie on either side of the eighteenth birthday.
for (const age of [17, 18])
  scene(`home-age-${age}`, async ({ page, signedIn }) => {
    await signedIn({ age });
    // Comes before the `goto`, so that the value is there when the page first loads.
    await keep(page, { HAS_SHOW_CHECK_AGE_MODAL: '' });
    await page.goto('/');
  });

/**
 * Each key is also the field that gets published. The content of `version` is HTML, that of
 * `activity` Markdown.
 */
const NEWS = {
  version: {
    version: '1.3',
    content: '<p>Your characters now keep a diary.</p><p>Chats open faster, and pictures load sooner.</p>',
  },
  activity: {
    id: 'market',
    title: 'Night Market Week',
    content:
      'The lanterns are lit until **Sunday**.\n\n- Meet three new stall keepers\n- Earn hearts every night',
    showClose: true,
    showConfirmButton: true,
    confirmButton: 'Take me there',
  },
};
for (const [name, news] of Object.entries(NEWS))
  scene(`home-${name}`, async (tools) => {
    // Published before the home page opens, so that its first load can already find the news.
    await tools.door('publish', { [name]: news });
    await atHome(tools);
  });

const ROLE_PAGE: Record<string, (page: Page) => Promise<unknown>> = {
  top: (page) => button(page, 'Created on').click(),
  greeting: async (page) => {
    await button(page, 'Show').click();
    await page.getByTestId('greeting').scrollIntoViewIfNeeded();
  },
  similar: (page) => page.getByTestId('similar').scrollIntoViewIfNeeded(),
  share: (page) => button(page, 'Share').click(),
  'id-card': async (page) => {
    await button(page, 'Share').click();
    await button(page, 'ID Card').click();
  },
};
for (const [name, arrange] of Object.entries(ROLE_PAGE))
  scene(`role-${name}`, async (tools) => {
    await atHome(tools);
    await button(tools.page, FIRST).click();
    // Makes sure the character's page has replaced the home page before `arrange` looks for its
    // buttons.
    await heading(tools.page, FIRST).waitFor();
    await arrange(tools.page);
  });

const OTHERS = {
  private: { role_status: 'private' },
  folded: { first_message: '*She counts the stars.* "And one more for you."\n'.repeat(12), creator_note: '' },
};
// These names share the prefix `role-` with those of `ROLE_PAGE`, so a key may stand in only one
// of the two tables.
for (const [name, fields] of Object.entries(OTHERS))
  scene(`role-${name}`, async ({ page, door, signedIn }) => {
    const { roleId } = await makerOf(door, 1, fields);
    await signedIn();
    await page.goto(`/role/${roleId}`);
    // `expanded: false` finds the button whose fold is still closed, so the long greeting is shown
    // folded.
    if (name === 'folded') await page.getByRole('button', { expanded: false }).scrollIntoViewIfNeeded();
  });
