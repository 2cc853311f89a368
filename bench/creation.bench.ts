/*
 * Times a keystroke in a character form whose texts are filled up, and counts the text fields that
 * it draws again. Each run first arms a listener in the page, then presses a key, then reads the
 * time from the key's own event to the first frame after the input.
 */
import { TEXT_FIELDS, mapTexts } from '../src/core/role-definition';
import { inDraft, textbox } from '../tests/support/creation-steps';
import { test } from '../tests/support/kivotalk';
import { median, report } from './figure';
import { watchFields, watchSights } from './probes';

test('typing in a full character form', async ({ page, signedIn, door }) => {
  await watchSights(page);
  await watchFields(page);
  // 'word ' has five characters, so a limit of 200 takes 40 of them and is filled exactly.
  const entries = (longest: number) =>
    Array(3).fill({ name: 'n'.repeat(40), content: 'word '.repeat(longest / 5) });
  const full = mapTexts((key) => 'word '.repeat(TEXT_FIELDS[key].longest / 5));
  await inDraft(
    { page, signedIn, door },
    { ...full, role_name: 'Draft 1', npc: entries(200), other_info: entries(500) },
  );
  await textbox(page, 'Personality').click();
  await page.waitForTimeout(600);
  await page.evaluate(() => drawn.clear());

  const value = await median(async (run) => {
    await page.evaluate(() => {
      globalThis.sighting = new Promise((resolve) =>
        addEventListener(
          'keydown',
          ({ timeStamp }) => {
            // The keydown takes the place of the tap as the start. `body` is visible at once, so
            // timeOf ends with the next frame after the input.
            globalThis.tappedAt = timeStamp;
            addEventListener('input', () => resolve(timeOf({ selector: 'body' })), { once: true });
          },
          { once: true, capture: true },
        ),
      );
    });
    // Run 0 deletes a character and run 1 types one in its place, so the text never grows past its
    // first length.
    await page.keyboard.press(run % 2 ? 'x' : 'Backspace');
    return page.evaluate(async () => (await sighting) - tappedAt);
  });
  await report({ name: 'keystroke visible in a full character form', unit: 'ms', value, target: 50 });
  const fields = await page.evaluate(() => drawn.size);
  await report({ name: 'fields redrawn by a keystroke', unit: '', value: fields, target: 1 });
});
