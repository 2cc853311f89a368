/*
 * Covers what can be done with a reply once it is there: regenerate it, leaf through its variants,
 * continue, translate, or meet a notice in its place. Stored conversations come from `inChat`, or
 * from `door` when the character itself must be special, and `reply` builds messages with several
 * variants or extra fields. Counting requests matters as much as the page here, since several taps
 * must lead to no call at all.
 */
import { ASK, inChat, prepareChat, rows, send, submit, typingDots } from '../support/chat-steps';
import { expect, keep, test } from '../support/kivotalk';
import { reply } from '../support/sample-reply';
import { button, sentTo } from '../support/steps';

const REGENERATE = '/api/go/chat/regenerate';
const TRANSLATE = '/api/app/chat/translateApi';

test('a reply grows to ten variants, and the one left in sight is the one that stays', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door }, { messages: 3 });
  await expect(button(page, 'Translate')).toBeHidden();
  await button(page, 'Regenerate').click();
  // "Regenerate" made the second variant. From there "Next reply" on the newest one asks for
  // another, eight times for `shown` from 2 to 9, which ends at ten variants and 9 requests.
  for (let shown = 2; shown < 10; shown++) {
    await expect(page.getByText(`${shown} / ${shown}`)).toBeVisible();
    await button(page, 'Next reply').click();
  }
  await expect(page.getByText('10 / 10')).toBeVisible();
  await expect(button(page, 'Next reply')).toHaveCSS('opacity', '0.25');
  // At ten the arrow is faded but can still be tapped; the 9 requests counted below show that the
  // tap asked for nothing.
  await button(page, 'Next reply').click();

  for (let step = 0; step < 7; step++) await button(page, 'Previous reply').click();
  await expect(page.getByText('3 / 10')).toBeVisible();
  await send(page, 'That one');
  expect(await sentTo(door, REGENERATE)).toHaveLength(9);
  // Seven steps back from 10 lead to 3, and the index sent counts from 0, hence 2.
  expect(await sentTo(door, ASK)).toMatchObject([{ updateIdx: 2 }]);
  await expect(page.getByText('3 / 10')).toBeHidden();

  // Read after the counter "3 / 10" has gone, so the text is the bare reply. The reload then shows
  // that the service kept this variant.
  const third = (await rows(page).nth(2).textContent())!;
  await page.reload();
  await expect(rows(page).nth(2)).toHaveText(third);
});

test('a failed regenerate leaves the reply, continue adds one, and a second send has to wait', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door }, { messages: ['Hi', 'Well met'] });
  await door('next', { path: REGENERATE, code: 10002 });
  await button(page, 'Regenerate').click();
  await expect(page.getByText('Response generate failed')).toBeVisible();
  await expect(rows(page).last()).toHaveText('Well met');

  await button(page, 'Continue').click();
  await expect(rows(page).nth(2).getByRole('button', { name: 'Regenerate' })).toBeVisible();
  // The continued reply took the button over; the one before it no longer has any.
  await expect(button(page, 'Regenerate')).toHaveCount(1);

  // Keeps the first message unanswered, so that the second surely meets a pending reply.
  await door('hold', { path: ASK });
  await submit(page, 'One');
  await submit(page, 'Two');
  await expect(page.getByText('Please wait for the bot to reply')).toBeVisible();
  await door('release', { path: ASK });
  await expect(typingDots(page)).toBeHidden();
  expect(await sentTo(door, ASK)).toHaveLength(1);
});

test('what the moderation holds back shows its notice and its link, and cannot be continued', async ({
  page,
  signedIn,
  door,
}) => {
  const held = { check_status: 'fail', inner_thought: 'Hidden too' } as const;
  await inChat(
    { page, signedIn, door },
    {
      messages: [
        reply([{ ...held, content: 'Rude words', button_text: 'Why?' }], { role: 'user' }),
        reply([{ ...held, content: 'Held back', button_text: 'Change this', go_to: 'open_setting' }]),
      ],
    },
  );
  // The whole text of both rows is compared, so a leaked `inner_thought` would fail. The user's
  // words give way to a notice, while the character's row shows its own content; the link's text
  // follows without a space.
  await expect(rows(page)).toHaveText([
    'Unable to show potentially explicit content.Why?',
    'Held backChange this',
  ]);
  await expect(button(page, 'Regenerate')).toBeVisible();
  await expect(button(page, 'Continue')).toBeHidden();
  await page.getByRole('link', { name: 'Change this' }).click();
  await expect(page).toHaveURL(/\/settings$/);
});

test("a banned character's replies can only be read", async ({ page, signedIn, door }) => {
  const { userId } = await prepareChat({ signedIn, door });
  const [role] = await door<{ id: string }[]>('seed', { kind: 'characters', userId, role_status: 'banned' });
  const roleId = role!.id;
  const { conv_id } = await door('chat', { userId, roleId, messages: ['Hi', reply(['One', 'Two'])] });
  await page.goto(`/chat/${roleId}?convId=${conv_id}`);
  await expect(page.getByText('View the community guidelines')).toBeVisible();
  // Holds the mouse button for a second, as in a long press. The arrow must still be within reach
  // afterwards.
  await rows(page).getByText('One').click({ delay: 1000 });
  await button(page, 'Next reply').click();
  await expect(page.getByRole('alert')).toHaveText('This character has been banned.');
  // The first variant's text and its counter, run together: the tap on the arrow has not moved to
  // "Two".
  await expect(rows(page).last()).toHaveText('One1 / 2');
});

test("speech follows the system's theme, and a text is set from the side on which it begins", async ({
  page,
  signedIn,
  door,
}) => {
  await keep(page, { app_theme: 'system' });
  // The first letter with a direction decides, not the emoji or the asterisk before it. The first
  // text therefore counts as Hebrew although it ends in a Latin name, and the second as Latin
  // although it ends in Hebrew.
  await inChat({ page, signedIn, door }, { messages: ['🙂 *שלום* Ann', '"Hello" שלום'] });
  const speech = page.getByText('"Hello"', { exact: true });
  await expect(speech).toHaveCSS('color', 'rgb(4, 100, 189)');
  // Changed while the chat is open, so the colour must follow without a reload.
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect(speech).toHaveCSS('color', 'rgb(255, 255, 255)');
  await expect(speech).not.toHaveCSS('text-align', 'right');
  await expect(rows(page).first().getByText('שלום', { exact: true })).toHaveCSS('text-align', 'right');
});

test.describe('on a French device', () => {
  test.use({ locale: 'fr-FR' });

  test('a reply is translated and turned back without a second call; a failure changes nothing', async ({
    page,
    signedIn,
    door,
  }) => {
    await inChat({ page, signedIn, door }, { messages: ['Hi', '*waves* Hello'] });
    await door('next', { path: TRANSLATE, code: 500 });
    await button(page, 'Traduire').click();
    // The first call failed and left the button as it was, so the same name is tapped again.
    await button(page, 'Traduire').click();
    await expect(rows(page).last()).toHaveText('[français] waves Hello');
    await button(page, "Afficher l'original").click();
    await expect(rows(page).last()).toHaveText('waves Hello');
    const asked = { text: '*waves* Hello', targetLanguage: 'fr' };
    // The two calls are the failed one and its repetition; turning back to the original added
    // none. The asterisks are sent along, though the page shows the text without them.
    expect(await sentTo(door, TRANSLATE)).toMatchObject([asked, asked]);
  });
});
