/*
 * Checks how voice clips in a chat are priced, made, played and silenced. withVoices wraps the
 * browser's play function before the app loads and keeps each started clip in a set on the page;
 * heard later reads from that set which clips are sounding. The calls recorded for the voice path
 * tell how many clips were made, so playing and paying can be compared. The wrapper must be in
 * place before the chat opens, which is why withVoices does both in that order.
 */
import type { Page } from '@playwright/test';

import { inChat, rows, type ChatSetup } from './chat-steps';
import { expect, keep, test } from './kivotalk';
import { reply } from './sample-reply';
import { button, sentTo, type Tools } from './steps';

const VOICE = '/api/app/chat/generateVoiceApi';

const spoken = (voice_text_tran: string) => reply(['"Listen."'], { voice_id: 'warm', voice_text_tran });
/**
 * The text has 180 characters, and its clip is shown as 00:12, long enough to be still playing
 * when the test presses the next button.
 */
const LONG = 'la '.repeat(60);

type Listening = typeof globalThis & { clips: Set<HTMLMediaElement> };

/** For each clip that was ever started, whether it can be heard now. */
const heard = (page: Page) =>
  page.evaluate(() =>
    [...(globalThis as Listening).clips].map((clip) => !clip.paused && clip.currentTime > 0),
  );

async function withVoices(tools: Tools, setup: ChatSetup = {}) {
  // Runs before the page's own scripts on each load, and also catches clips that are never
  // attached to the document, which no locator could find.
  await tools.page.addInitScript(() => {
    const clips = ((globalThis as Listening).clips = new Set());
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      clips.add(this);
      return play.call(this);
    };
  });
  // The setup is spread last, so a caller's messages replace the two long ones.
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

  await play(page, 0);
  await expect.poll(() => heard(page)).toEqual([true]);
  await expect(rows(page).first()).toContainText('00:12');
  await play(page, 1);
  await expect.poll(() => heard(page)).toEqual([false, true]);
  // The first clip of a character is free.
  await expect(page.getByText('90', { exact: true })).toBeVisible();

  await button(page, 'Stop voice').click();
  await play(page, 0);
  await expect.poll(() => heard(page)).toEqual([false, false, true]);
  // Three clips were started but only two calls were sent: the last press replayed a voice that
  // had already been made, without paying again.
  expect(await sentTo(door, VOICE)).toHaveLength(2);
  await button(page, 'Back').click();
  await expect.poll(() => heard(page)).toEqual([false, false, false]);
});

test.describe('once the price is known', () => {
  // Marks the price notice as already seen, so the first press plays at once.
  test.beforeEach(({ page }) => keep(page, { SHOW_VOICE_TOAST: 'Y' }));

  test('a clip ends by itself, and each failure is told', async ({ page, signedIn, door }) => {
    const broken = { ...spoken('Gone'), voice_path: 'voices/gone.wav' };
    // The first clip is free, so 9 is still untouched when the last one is asked for; at a price
    // of 10 it is one short, and the notice about hearts follows.
    await withVoices(
      { page, signedIn, door },
      { messages: [spoken('Hi'), spoken('Ho'), broken], user: { messages: 9 } },
    );
    await play(page, 0);
    await expect(button(page, 'Stop voice')).toBeVisible();
    await expect(button(page, 'Stop voice')).toBeHidden();

    await play(page, 2);
    await expect(page.getByText('Playback failed! Please try again.')).toBeVisible();
    await play(page, 1);
    await expect(page.getByText('No hearts left')).toBeVisible();
  });

  test('leaving while the clip is made leaves silence', async ({ page, signedIn, door }) => {
    await withVoices({ page, signedIn, door });
    await door('hold', { path: VOICE });
    await play(page, 0);
    await button(page, 'Loading voice').click();
    await button(page, 'Back').click();
    await expect(rows(page)).toHaveCount(0);
    // Waiting starts together with the release, since the reply may come at once.
    const [response] = await Promise.all([
      page.waitForResponse(`**${VOICE}`),
      door('release', { path: VOICE }),
    ]);
    // Without waiting for the whole reply, the checks below would run before the app had anything
    // to play, and silence would prove nothing.
    await response.finished();
    expect(await sentTo(door, VOICE)).toHaveLength(1);
    // An empty list is stricter than silence: no clip was ever started.
    expect(await heard(page)).toEqual([]);
  });
});
