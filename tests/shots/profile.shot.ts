/*
 * Registers the scenes of the profile and the pages reached from it. `asMara` and `notices` lead
 * into a sample person's profile and notifications, while `at` covers the pages that need just a
 * plain sign-in and an address.
 */
import type { Page } from '@playwright/test';

import { attach, fromDrawer, onProfile } from '../support/profile-steps';
import { button, tab, type Tools } from '../support/steps';
import { scene } from './scene';

/** A sample person, who has a character and notices of every kind. */
const asMara = (tools: Tools, fields = {}) =>
  onProfile(tools, {}, { email: 'mara.lind@example.com', ...fields });

async function notices(tools: Tools) {
  await asMara(tools);
  await button(tools.page, 'Notifications').click();
}

/**
 * Registers a scene by itself, so it is called directly and not handed to `scene`. `then` runs
 * once the page is open; without it the scene ends on the page as loaded.
 */
const at = (name: string, address: string, then?: (page: Page) => Promise<unknown>) =>
  scene(`profile-${name}`, async ({ page, signedIn }) => {
    await signedIn();
    await page.goto(address);
    await then?.(page);
  });

scene('profile-tab', (tools) => asMara(tools));
scene('profile-standard', async (tools) => {
  // `asMara` spreads these fields after the email, so they add to the sample person and could even
  // replace the address.
  await asMara(tools, { meal_status: 'standard' });
  await tab(tools.page, 'Collection').click();
});
scene('profile-june', (tools) => onProfile(tools, {}, { email: 'june.okafor@example.com' }));
scene('profile-pro', (tools) => onProfile(tools, {}, { meal_status: 'pro', messages: 700 }));
scene('profile-ultra', (tools) => onProfile(tools, { drafts: 1, characters: 1 }, { meal_status: 'ultra' }));
scene('profile-delete', async (tools) => {
  await asMara(tools);
  await button(tools.page, 'More').first().click();
  await tools.page.getByText('Delete').click();
});
at('drawer', '/profile', (page) => fromDrawer(page, 'My Account'));
at('theme', '/profile', (page) => fromDrawer(page, 'Dark mode'));
scene('profile-notices', notices);
at('no-notices', '/notification');
scene('profile-reward', async (tools) => {
  await notices(tools);
  // The order of the notices matters: this scene opens the first one with details, and
  // `profile-claimed` takes the second and claims its reward.
  await tools.page.getByText('View Details').first().click();
});
scene('profile-claimed', async (tools) => {
  await notices(tools);
  await tools.page.getByText('View Details').nth(1).click();
  await button(tools.page, 'Claim Reward').click();
});
at('sign-up', '/email', (page) => page.getByTestId('email-switch').click());
at('faq', '/faq-lists');
at('faq-answer', '/faq-detail?id=prices');
at('policy', '/policy');
at('report', '/report');
at('report-surface', '/report', (page) => button(page, 'Something else').click());
// Sends nothing: the scene ends with the topic chosen, a picture attached and the box ticked.
at('feedback', '/survey', async (page) => {
  await button(page, '🐛Bugs').click();
  await attach(page, 'akira.jpg');
  await page.getByRole('checkbox', { name: 'Yes' }).click();
});
at('questionnaire', '/form', (page) => page.getByRole('checkbox', { name: 'Long stories' }).click());
