/*
 * Checks the price notice, the payment and the playing of voice clips in a chat. Sound cannot be
 * seen on the page, so `withVoices` wraps the browser's play method and collects the started clips
 * in a set, from which `heard` tells which are sounding. It has to do so before the chat is
 * opened. The requests to VOICE show whether a clip was made anew or played from what was there.
 */
import type { Page } from '@playwright/test';

import { inChat, rows, type ChatSetup } from '../support/chat-steps';
import { stored } from '../support/device';
import { expect, keep, test } from '../support/kivotalk';
import { reply } from '../support/sample-reply';
import { button, reported, sentTo, type Tools } from '../support/steps';

const VOICE = '/api/app/chat/generateVoiceApi';

const spoken = (voice_text_tran: string) => reply(['"Listen."'], { voice_id: 'warm', voice_text_tran });
/**
 * Long enough for a clip to be still playing while the test looks at it.
 */
const LONG = 'la '.repeat(60);

type Listening = typeof globalThis & { clips: Set<HTMLMediaElement> };

/** For each clip that was ever started, whether it can be heard now. */
const heard = (page: Page) =>
  page.evaluate(() =>
    [...(globalThis as Listening).clips].map((clip) => !clip.paused && clip.currentTime > 0),
  );

async function withVoices(tools: Tools, setup: ChatSetup = {}) {
  // Runs in the page before its own scripts, at each load, so no start is missed. The original
  // play needs its element as `this`, hence the call.
  await tools.page.addInitScript(() => {
    const clips = ((globalThis as Listening).clips = new Set());
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      clips.add(this);
      return play.call(this);
    };
  });
  return inChat(tools, { messages: [spoken(LONG), spoken(LONG)], ...setup });
}

const play = (page: Page, row: number) => button(rows(page).nth(row), 'Play voice').click();

test('the first press only tells the price; then clips play one at a time and are paid once', async ({
  page,
  signedIn,
  door,
}) => {
  await withVoices({ page, signedIn, door });
  await expect(button(page, 'Regenerate')).toBeHidden();
  await play(page, 0);
  await expect(page.getByText('Each voice cost10')).toBeVisible();
  await button(page, 'OK').click();
  expect(await sentTo(door, VOICE)).toEqual([]);
  await expect
    .poll(() => reported({ page, door }, 'voice_click', 'firstvoice_guide'))
    .toMatchObject([{ name: 'voice_click', charactername: 'Isolde Vane' }, { name: 'firstvoice_guide' }]);

  await play(page, 0);
  await expect.poll(() => heard(page)).toEqual([true]);
  await expect(rows(page).first()).toContainText('00:12');
  await play(page, 1);
  // Starting the second clip stops the first. The second is also the one that costs: 100 - 10 =
  // 90.
  await expect.poll(() => heard(page)).toEqual([false, true]);
  // The first clip of a character is free.
  await expect(page.getByText('90', { exact: true })).toBeVisible();

  await button(page, 'Stop voice').click();
  await play(page, 0);
  // A new media element plays, but the clip is neither made nor paid again: two requests for three
  // starts.
  await expect.poll(() => heard(page)).toEqual([false, false, true]);
  expect(await sentTo(door, VOICE)).toHaveLength(2);
  await button(page, 'Back').click();
  await expect.poll(() => heard(page)).toEqual([false, false, false]);
});

test("the notice's link leads to the voice switch, and the price is not told again", async ({
  page,
  signedIn,
  door,
}) => {
  await withVoices({ page, signedIn, door });
  await play(page, 0);
  await page.getByRole('link', { name: 'click to setting >>>' }).click();
  await expect(page.getByRole('switch', { name: 'Voice Mode' })).toBeVisible();
  expect((await stored(page)).SHOW_VOICE_TOAST).toBe('Y');
});

test.describe('once the price is known', () => {
  test.beforeEach(({ page }) => keep(page, { SHOW_VOICE_TOAST: 'Y' }));

  test('a clip ends by itself, and each failure is told', async ({ page, signedIn, door }) => {
    // Nine hearts do not pay for a clip at 10, but the first is free. So row 0 plays, row 2 has a
    // path that cannot be played, and row 1 is refused for lack of hearts.
    const broken = { ...spoken('Gone'), voice_path: 'voices/gone.wav' };
    await withVoices(
      { page, signedIn, door },
      { messages: [spoken('Hi'), spoken('Ho'), broken], user: { messages: 9 } },
    );
    await play(page, 0);
    // Seen first, because the button is also absent before the clip starts.
    await expect(button(page, 'Stop voice')).toBeVisible();
    await expect(button(page, 'Stop voice')).toBeHidden();

    await play(page, 2);
    await expect(page.getByText('Playback failed! Please try again.')).toBeVisible();
    await play(page, 1);
    await expect(page.getByText('No hearts left')).toBeVisible();
  });

  test('leaving while the clip is made leaves silence, and the new balance', async ({
    page,
    signedIn,
    door,
  }) => {
    await withVoices({ page, signedIn, door });
    // Uses up the free clip, so that the next one costs 10 and the stored balance becomes 90
    // although the chat has been left.
    await play(page, 0);
    await button(page, 'Stop voice').click();
    await door('hold', { path: VOICE });
    await play(page, 1);
    await button(page, 'Loading voice').click();
    await button(page, 'Back').click();
    await expect(rows(page)).toHaveCount(0);
    await door('release', { path: VOICE });
    await expect.poll(async () => (await stored(page)).kivotalk_user_infos).toContain('"messages":90');
    expect(await sentTo(door, VOICE)).toHaveLength(2);
    // One entry: the second clip, which arrived after leaving, was never started.
    expect(await heard(page)).toEqual([false]);
  });
});
