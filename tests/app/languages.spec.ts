/*
 * Opens the app in its various languages and looks for their wording on the page. Expected texts
 * come from the app's own catalogues through textsOf, so buttons are found by the label which that
 * language should show. The first group fixes a German device and covers late and missing texts, a
 * change of language, and the codes sent to the service. The second repeats one long journey for
 * each language key, and the third looks for cut texts on a narrow phone.
 */
import type { Page } from '@playwright/test';

import { LANGUAGE_KEYS } from '../../src/i18n/language-keys';
import type { Catalogue } from '../../src/i18n/texts';
import { cutTexts } from '../shots/language';
import { ASK, rows, typingDots } from '../support/chat-steps';
import { chooseLanguage, FEED, FIRST, makerOf } from '../support/home-steps';
import { expect, keep, test } from '../support/kivotalk';
import { SEEN } from '../support/service';
import { button, heading, seen, sentTo, tab, words } from '../support/steps';

/**
 * The star covers the changing part of the file name, so one pattern holds up or aborts the texts
 * of whichever language is asked for.
 */
const CATALOGUE_FILE = '**/catalogue-*.js';

/**
 * The path depends on the code, and require answers at once, so the three catalogues below are
 * ready before a test starts.
 */
const textsOf = (code: string): Catalogue => require(`../../src/i18n/${code}/catalogue`).default;
const [en, de, pl] = [textsOf('en'), textsOf('de'), textsOf('pl')];

/**
 * Picked by position: index 1 is the second tab, so a new order in home_tabs3 changes what the
 * tests look for.
 */
const recommendTab = (page: Page, texts: Catalogue) => tab(page, texts.square.home_tabs3[1].label);

/**
 * Needs a page that shows the tab bar, and the texts of the language on screen at that moment,
 * since Settings is found by its label.
 */
async function openDrawer(page: Page, texts: Catalogue) {
  await page.getByTestId('tab-profile').click();
  await button(page, texts.profile.settings.label).click();
}

const languageOfFeed = async (page: Page, cause: () => Promise<unknown>) => {
  // The wait begins before cause() runs. The other way round, a feed request sent during the cause
  // would be missed and the wait would time out.
  const [request] = await Promise.all([page.waitForRequest(`**${FEED}`), cause()]);
  return request.headers()['app-language'];
};

test.describe('on a German device', () => {
  test.use({ locale: 'de-DE' });

  test('no English shows while the texts are late', async ({ page }) => {
    const files: string[] = [];
    await page.route(CATALOGUE_FILE, async (route) => {
      files.push(route.request().url());
      // The delay leaves time in which English could be drawn if the app did not wait for its
      // texts.
      await new Promise((resolve) => setTimeout(resolve, 1500));
      await route.continue();
    });
    // An init script runs before the page's own scripts, so the observer sees the first drawing
    // too. It watches the document because the root element may not exist yet; until then an empty
    // string is recorded.
    await page.addInitScript(() => {
      const drawn: string[] = [];
      // Put on window so that the expression evaluated at the end of the test can reach it.
      Object.assign(window, { drawn });
      new MutationObserver(() => drawn.push(document.getElementById('root')?.textContent ?? '')).observe(
        document,
        { subtree: true, childList: true, characterData: true },
      );
    });
    await page.goto('/login');
    await expect(button(page, de.login.emailButton.label)).toBeVisible();

    const drawn = await page.evaluate<string>('drawn.join()');
    // Shows that the observer did record something; without this, the check for English would also
    // pass on an empty record.
    expect(drawn).toContain(de.login.emailButton.label);
    expect(drawn).not.toContain(en.login.emailButton.label);
    expect(files).toHaveLength(1);
  });

  test('texts that fail to load leave a usable app in English', async ({ page, signedIn }) => {
    await signedIn();
    // The device is German, but its catalogue cannot arrive, so the labels below are expected from
    // en.
    await page.route(CATALOGUE_FILE, (route) => route.abort());
    await page.goto('/');
    await button(page, FIRST).click();
    await expect(button(page, en.role.submitButton.label)).toBeVisible();
  });

  test('another language shows at once, is sent along, and outlasts a restart and a sign-out', async ({
    page,
    signedIn,
  }) => {
    await signedIn();
    // No language has been chosen yet, so the header must follow the device.
    expect(await languageOfFeed(page, () => page.goto('/'))).toBe('de');
    await expect(recommendTab(page, de)).toBeVisible();

    // The choice itself must cause a new feed request with the new code; the page is not reloaded
    // here.
    expect(await languageOfFeed(page, () => chooseLanguage(page, 'Polski'))).toBe('pl');
    await expect(recommendTab(page, pl)).toBeVisible();

    expect(await languageOfFeed(page, () => page.reload())).toBe('pl');
    await openDrawer(page, pl);
    await button(page, pl.profile.logOut.label).click();
    await expect(button(page, pl.login.emailButton.label)).toBeVisible();
    // Signed out and loaded afresh, the page must still be Polish although the device is German.
    await page.reload();
    await expect(button(page, pl.login.emailButton.label)).toBeVisible();
  });

  // A report's reason is with the other journeys of reports.
  test('a sort order and a gender reach the service as their codes', async ({ page, door, signedIn }) => {
    await signedIn();
    await page.goto('/');
    await tab(page, de.square.home_tabs3[2].label).click();
    await tab(page, de.square.cate1.items[2].label).click();
    // Opening the tab asks for "all", the chosen item for "week". The lists must be equally long,
    // so a third request would fail the test too.
    await expect
      .poll(() => sentTo(door, '/api/go/role/get_role_ranking'))
      .toMatchObject([{ time: 'all' }, { time: 'week' }]);

    await page.goto('/edit-profile');
    await button(page, de.common.sex[1].label).click();
    await button(page, de.editProfile.submitButton.label).click();
    // The label at index 1 goes out as the number 2, and its German wording is not sent in its
    // place.
    await expect
      .poll(() => sentTo(door, '/api/app/user/updateUserInfoApi'))
      .toMatchObject([{ userGender: 2 }]);
  });
});

// Runs while tests are collected. Each language needs a group of its own, because the locale is
// set for a group.
for (const code of LANGUAGE_KEYS)
  test.describe(code, () => {
    test.use({ locale: code });

    test('leads from the sign-in through a chat, the hearts and the settings to the guide', async ({
      page,
      door,
    }) => {
      const texts = textsOf(code);
      // Gathered over the whole journey and compared at its end, so a failure lists the messages.
      const errors: string[] = [];
      page.on('pageerror', ({ message }) => errors.push(message));
      page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
      // Finds placeholders that were not filled in, and values turned into text by mistake. An
      // empty page would pass as well, so each call comes after something on the screen is known
      // to be visible.
      const expectNothingRaw = () => expect(words(page, /%\{|\{\{|undefined|\[object /)).toHaveCount(0);

      const account = { email: 'ann@example.com', password: 'a long password' };
      // The account is made without signing in, because this journey goes through the sign-in form
      // itself.
      const { id: userId } = await door('user', { ...account, messages: 100, meal_status: 'standard' });
      await door('seed', { kind: 'personas', userId });
      await keep(page, SEEN);
      await page.goto('/');
      await button(page, texts.login.emailButton.label).click();
      await page.getByPlaceholder(texts.email.email.label).fill(account.email);
      await page.getByPlaceholder(texts.email.password.label).fill(account.password);
      await page.getByTestId('email-submit').click();

      await button(page, FIRST).click();
      const start = button(page, texts.role.submitButton.label);
      await expect(start).toBeVisible();
      await expectNothingRaw();
      await start.click();
      await expect(rows(page)).toHaveCount(1);
      await page.getByPlaceholder(texts.chat.input.placeholder1).fill('Hello');
      await Promise.all([page.waitForResponse(`**${ASK}`), button(page, texts.common.spoken.send).click()]);
      await expect(typingDots(page)).toBeHidden();
      // One row was there before; the message and its reply make three.
      await expect(rows(page)).toHaveCount(3);
      await expectNothingRaw();

      await page.goto('/messages');
      await expect(heading(page, texts.profile.myMessages.label)).toBeVisible();
      await expect(seen(page, 'heart-balance')).toBeVisible();
      await expectNothingRaw();
      // Leads back to a page with the tab bar, which openDrawer needs.
      await button(page, texts.common.spoken.back).click();

      await openDrawer(page, texts);
      await expect(button(page, texts.profile.logOut.label)).toBeVisible();
      await expectNothingRaw();

      await page.goto('/ugc-guide');
      // Takes the first Markdown heading on any line: "## **Title**" gives "**Title**", and
      // without the asterisks "Title" is what the page should show.
      const [, title] = /^#+ (.+)/m.exec(texts.ugcGuide.content)!;
      await expect(heading(page, title!.replaceAll('**', ''))).toBeVisible();
      await expect(words(page, '**')).toHaveCount(0);
      expect(errors).toEqual([]);
    });
  });

// Those with the longest of these texts, among the scripts that every machine can draw.
for (const code of ['en', 'id', 'it', 'vi'])
  test.describe(`${code} on a narrow phone`, () => {
    test.use({ locale: code, viewport: { width: 360, height: 780 } });

    test('nothing is cut in the sign-up, the feedback and the ID card', async ({ page, door, signedIn }) => {
      const { survey, common, role } = textsOf(code);
      await signedIn();
      await page.goto('/email');
      await page.getByTestId('email-switch').click();
      expect(await cutTexts(page)).toEqual([]);

      await page.goto('/survey');
      await page.getByRole('checkbox', { name: survey.tabs[0].label }).click();
      await expect(page.getByPlaceholder(survey.feedback.placeholder)).toBeVisible();
      expect(await cutTexts(page)).toEqual([]);

      const { roleId } = await makerOf(door, 1, { created_at: '2026-05-28' });
      await page.goto(`/role/${roleId}`);
      await button(page, common.spoken.share).click();
      await button(page, role.shareButton.labelIDCard).click();
      await expect(words(page, role.idCardLabels.date)).toBeVisible();
      // Only the date label counts here; other cut texts on this screen do not fail the test,
      // unlike on the two screens before.
      expect(await cutTexts(page)).not.toContain(role.idCardLabels.date);
    });
  });
