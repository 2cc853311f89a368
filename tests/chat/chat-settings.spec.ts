/*
 * Works the settings sheet of a chat and checks when a choice takes effect: at once, on
 * confirmation, or when the service has agreed. The tests open the sheet from the chat, let `door`
 * refuse the next call to a path where needed, press, and look at the sheet and the chat behind
 * it. What has to last is checked after a reload, in the device's storage or in the requests
 * received.
 */
import type { Page } from '@playwright/test';

import { inChat, rows, send } from '../support/chat-steps';
import { chatApi } from '../support/conversation-steps';
import { stored } from '../support/device';
import { expect, keep, test } from '../support/kivotalk';
import { fromSettings } from '../support/sheet-steps';
import { button, reported, sentTo } from '../support/steps';

const radio = (page: Page, name: string) => page.getByRole('radio', { name });
const expectSize = (page: Page, size: number) =>
  expect(page.getByText('what I say at turn 1.').first()).toHaveCSS('font-size', `${size}px`);

test('a model counts once the service has taken it', async ({ page, door, signedIn }) => {
  await inChat({ page, door, signedIn });
  await fromSettings(page, 'Chat Mode');
  await radio(page, 'Aurora').click();
  // This press closes the sheet without confirming, so Aurora is dropped and the reopened sheet
  // has Breeze checked.
  await page.mouse.click(10, 830);
  await button(page, 'Model Breeze').click();
  await expect(radio(page, 'Breeze')).toBeChecked();

  await radio(page, 'Ember').click();
  await door('next', { path: chatApi('setChooseModelApi'), code: 500 });
  await Promise.all([page.waitForResponse('**/setChooseModelApi'), button(page, 'Start to Chat').click()]);
  await expect(button(page, 'Start to Chat').getByRole('progressbar')).toBeHidden();
  await expect(button(page, 'Model Breeze')).toBeAttached();
  // The refusal was good for one call, so the same press now succeeds. One message then takes the
  // hearts from 100 to 97: Ember costs three.
  await button(page, 'Start to Chat').click();
  await expect(button(page, 'Model Ember')).toBeVisible();
  await send(page, 'Hi');
  await expect(button(page, '97 hearts')).toBeVisible();
  // Events may arrive late, so they are polled. The sheet was opened twice and the choice
  // confirmed twice, the refused attempt included.
  await expect
    .poll(() => reported({ page, door }, 'model_choose_show', 'model_choose_done'))
    .toMatchObject([
      { name: 'model_choose_show' },
      { name: 'model_choose_show' },
      {
        name: 'model_choose_done',
        modelname: (await sentTo(door, chatApi('setChooseModelApi')))[0]!.modelId,
      },
      { name: 'model_choose_done' },
    ]);
});

test('a text size shows at once, and stays only when confirmed and only for that user', async ({
  page,
  door,
  signedIn,
}) => {
  const other = await door('user', { email: 'bob@example.com' });
  // The size of another user on the same device, under a key with that user's id. It must not leak
  // in: the signed-in user starts at 14.
  await keep(page, { [`text_size_${other.id}`]: '12' });
  const { userId } = await inChat({ page, door, signedIn }, { messages: 3 });
  await expectSize(page, 14);
  await fromSettings(page, 'Text Size');
  await radio(page, '18').click();
  await expectSize(page, 18);
  await button(page, 'Back to settings').click();
  await expectSize(page, 14);
  expect((await stored(page)).TEXT_SIZE_RED_DOT_KEY).toBe('true');

  await button(page, 'Text Size').click();
  // hover waits until the sheet has stopped moving. boundingBox does not, and could give a
  // position that no longer holds when the drag begins.
  await radio(page, '12').hover();
  const from = (await radio(page, '14').boundingBox())!;
  await page.mouse.move(from.x + 18, from.y + 18);
  await page.mouse.down();
  // Dragging past the left end gives 12, the smallest size, and past the right end 18, the
  // largest. The steps make the page see moves along the way.
  await page.mouse.move(0, from.y, { steps: 8 });
  await expectSize(page, 12);
  await page.mouse.move(389, from.y, { steps: 8 });
  await page.mouse.up();
  await expectSize(page, 18);
  await radio(page, '16').click();
  await button(page, 'Confirm').click();
  await page.reload();
  await expectSize(page, 16);
  expect((await stored(page))[`text_size_${userId}`]).toBe('16');
});

test('a third conversation begins, a fourth leads to the plans', async ({ page, door, signedIn }) => {
  const { userId, roleId } = await inChat({ page, door, signedIn }, { messages: 3 });
  await door('chat', { userId, roleId });
  await button(page, 'Chat settings').click();
  // inChat and `door` made two conversations, so this is the third. The double press must make
  // just one: the single newChatApi call counted at the end covers it and the fourth, which never
  // gets that far.
  await button(page, 'Start New Chat').dblclick();
  await expect(rows(page)).toHaveCount(1);

  await fromSettings(page, 'Start New Chat');
  await button(page, 'Upgrade Plan').click();
  await expect(page).toHaveURL(/\/messages\?.*from=morehistory/);
  expect(await sentTo(door, chatApi('newChatApi'))).toHaveLength(1);
});

test('without plans on offer the limit is only told, above the open sheet', async ({
  page,
  door,
  signedIn,
}) => {
  await inChat({ page, door, signedIn }, { user: { user_group: 'C' } });
  await door('next', { path: chatApi('canAddNewChatApi'), data: { status: 'N' } });
  await fromSettings(page, 'Start New Chat');
  await button(page, 'Got it').click();
  await expect(page.getByText('limited to 3 conversations')).toBeHidden();
  await expect(button(page, 'Reset Chat')).toBeVisible();
});

test('a reset can be confirmed after five seconds, counted anew at each opening', async ({
  page,
  door,
  signedIn,
}) => {
  // The clock has to be replaced before the page loads, or the countdown would run on real time.
  await page.clock.install();
  await inChat({ page, door, signedIn }, { messages: 5 });
  await fromSettings(page, 'Reset Chat');
  await page.clock.runFor(5000);
  await expect(button(page, 'Reset')).toBeEnabled();
  await button(page, 'No').click();
  await button(page, 'Reset Chat').click();
  // The first countdown had run out, yet the button is disabled again, with a digit in its label.
  await expect(page.getByRole('button', { name: /^Reset\(\d\)$/ })).toBeDisabled();
  await page.clock.runFor(5000);
  await button(page, 'Reset').click();
  await expect(rows(page)).toHaveCount(1);
  await expect(page.getByText('Chat Setting')).toBeHidden();
});

test('pin and voice mode change only when the service agrees', async ({ page, door, signedIn }) => {
  await inChat({ page, door, signedIn });
  const voice = page.getByRole('switch', { name: 'Voice Mode' });
  await door('next', { path: chatApi('setPinChatApi'), code: 500 });
  await door('next', { path: chatApi('setEnableVoiceApi'), code: 500 });
  await fromSettings(page, 'Pin Chat');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // The switch is off before the press too, so a look at it before the refusal has come back would
  // prove nothing.
  await Promise.all([page.waitForResponse('**/setEnableVoiceApi'), voice.click()]);
  await voice.hover();
  await expect(voice).not.toBeChecked();

  const listed = page.waitForResponse('**/getUserChatListApi');
  await button(page, 'Pin Chat').click();
  expect((await (await listed).json()).data).toMatchObject([{ is_pinned: true }]);
  await voice.click();
  await expect(voice).toBeChecked();
  await page.reload();
  await button(page, 'Chat settings').click();
  await expect(button(page, 'Unpin Chat')).toBeVisible();
  await expect(voice).toBeChecked();
});

for (const [row, address] of [
  ['View Character', /\/role\/.*delta=1/],
  ['FAQ', /\/faq-lists/],
  ['Report', /\/report\?roleId=/],
] as const)
  test(`"${row}" leads away and closes the sheet`, async ({ page, door, signedIn }) => {
    await inChat({ page, door, signedIn });
    await fromSettings(page, row);
    await expect(page).toHaveURL(address);
    await page.goBack();
    // hover succeeds once nothing covers the button, so the closed sheet is checked on the chat
    // itself and not on the page being left.
    await button(page, 'Chat settings').hover();
    await expect(page.getByText('Start New Chat')).toBeHidden();
  });
