/*
 * Checks the affinity display of a chat, its strip, reactions, glow and sheet, and the editing of
 * a reply's inner thought. The affinity tests use prepareChat, which leaves opening the page to
 * them, so stored settings or a score can be put in place first. The last test opens its chat
 * through inChat and works on a reply with two variants. Expected texts join neighbouring parts
 * without spaces, as the elements are read in one piece.
 */
import type { Page } from '@playwright/test';

import { inChat, prepareChat, rows, send } from '../support/chat-steps';
import { expect, keep, test } from '../support/kivotalk';
import { reply } from '../support/sample-reply';
import { button, sentTo } from '../support/steps';

const strip = (page: Page) => page.getByTestId('affinity');

test('who opts in sees the score, reactions and a glow; switching off takes strip and reactions away', async ({
  page,
  signedIn,
  door,
}) => {
  const { address } = await prepareChat({ signedIn, door });
  await keep(page, { AFFINITY_ENABLE_DEFAULT: '' });
  await page.goto(address);
  await button(page, 'Done').click();
  await expect(strip(page)).toHaveText('🙂Known0/20');

  await send(page, 'I love this place');
  await expect(strip(page)).toHaveText('🙂Known6/20');
  // Row 1 is the user's own message and carries the reaction, while the change of the score is
  // written in row 2, the reply to it.
  await expect(rows(page).nth(1)).toContainText('❤️');
  await expect(rows(page).nth(2)).toContainText('Affinity +6');
  await expect(page.getByTestId('glow')).toBeVisible();
  await send(page, 'Anyway');
  // The glow belongs to one change of the score and must not outlast the next message.
  await expect(page.getByTestId('glow')).toHaveCount(0);

  await button(page, 'Character').last().click();
  await page.getByText('Affinity Mode').click();
  await page.getByRole('switch', { name: 'Affinity' }).click();
  await button(page, 'Done').click();
  await expect(strip(page)).toBeHidden();
  // The exact text is compared, so a reaction still attached to the message would fail here, as it
  // would not with a mere search for the words.
  await expect(rows(page).nth(1)).toHaveText('I love this place');
});

test('strip and sheet name the level of each score, and the sheet leads to all levels', async ({
  page,
  signedIn,
  door,
}) => {
  const { userId, roleId } = await prepareChat({ signedIn, door });
  const sheet = page.getByRole('button', { name: 'Connected for 1 days' });
  // The last column is the share of the limit in percent: 19 of 20 gives 95, 20 of 100 gives 20,
  // and -1 of -20 gives 5. A score of 20 already belongs to the next level, so the limit of a
  // level is not part of it. At -100 no further limit is shown and the bar is full.
  for (const [total_score, level, score, filled] of [
    [19, 'Known', '19/20', '95'],
    [20, 'Friend', '20/100', '20'],
    [-1, 'Distant', '-1/-20', '5'],
    [-100, 'On Fire', '-100', '100'],
  ] as const) {
    // Each score gets a conversation of its own, and its id goes into the address so that exactly
    // this one is opened.
    const { conv_id } = await door('chat', { userId, roleId, total_score, enable_affinity: true });
    await page.goto(`/chat/${roleId}?convId=${conv_id}`);
    await expect(strip(page)).toContainText(level + score);
    await strip(page).click();
    await expect(sheet).toContainText(level);
    await expect(sheet).toContainText(`Affection${score}`);
    await expect(sheet.getByRole('progressbar')).toHaveAttribute('aria-valuenow', filled);
  }
  // The sheet of the last round is still open, so it can be pressed without opening it again.
  await sheet.click();
  await expect(page).toHaveURL(/\/afinity-level$/);
});

test('the thought of the shown variant is rewritten and keeps its styles, now and after a reload', async ({
  page,
  signedIn,
  door,
}) => {
  const path = '/api/app/chat/updateInnerThoughtApi';
  const variants = ['one', 'two'].map((number) => ({
    content: `Reply ${number}`,
    inner_thought: `Thought ${number}`,
  }));
  await inChat({ page, signedIn, door }, { messages: ['Hi', reply(variants)] });
  const editor = page.getByRole('textbox', { name: 'Inner thought' });
  // A freshly opened chat shows the first variant, so after a reload the second has to be reached
  // again in the same way.
  const openSecond = async () => {
    await button(page, 'Next reply').click();
    await button(page, 'Inner thought').click();
  };
  // The asterisks are gone from the shown text and the quotation marks remain; the two parts are
  // told apart by their font.
  const expectStyles = async () => {
    await expect(page.getByText('sighs', { exact: true })).toHaveCSS('font-family', /Italic/);
    await expect(page.getByText('"At last"', { exact: true })).toHaveCSS('font-family', /Semibold/);
  };

  await openSecond();
  await button(page, 'Rewrite').click();
  await expect(editor).toHaveValue('Thought two');
  await editor.fill('*sighs* <b>"At last"</b>');
  await door('next', { path, code: 500 });
  // The spinner has to disappear before the second press, or that press could fall into the first,
  // refused attempt. The text is not typed again, so the editor must have kept it.
  await Promise.all([page.waitForResponse(`**${path}`), button(page, 'Confirm').click()]);
  await expect(button(page, 'Confirm').getByRole('progressbar')).toBeHidden();
  await button(page, 'Confirm').click();
  await expect(editor).toBeHidden();
  // Index 1 is the second call, after the refused one. editIdx counts from zero, so 1 is the
  // second variant, and the b tags were removed before sending.
  expect((await sentTo(door, path))[1]).toMatchObject({ editIdx: 1, userInput: '*sighs* "At last"' });

  await button(page, 'Inner thought').click();
  await expectStyles();
  await page.reload();
  await openSecond();
  await expectStyles();
});
