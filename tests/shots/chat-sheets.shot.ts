/*
 * Opens the sheets that rise over a chat, and the persona pages beside it. Scenes differ in what
 * must be arranged first: an answer from the service, seeded phones or a kept value, each set
 * before the press or message that brings up the sheet.
 */
import { fromActionBar, inChat, prepareChat, send } from '../support/chat-steps';
import { chatApi } from '../support/conversation-steps';
import { keep } from '../support/kivotalk';
import { fromSettings, leavingToRate, withOffer } from '../support/sheet-steps';
import { button } from '../support/steps';
import { scene } from './scene';

scene('sheet-settings', async (tools) => {
  await inChat(tools, { messages: 5 });
  await button(tools.page, 'Chat settings').click();
});

// The key names the scene and the value is the settings row to press, so "text-size" opens "Text
// Size".
for (const [name, row] of Object.entries({
  models: 'Chat Mode',
  'text-size': 'Text Size',
  reset: 'Reset Chat',
}))
  scene(`sheet-${name}`, async (tools) => {
    await inChat(tools, { messages: 5 });
    await fromSettings(tools.page, row);
  });

scene('sheet-limit', async (tools) => {
  await inChat(tools);
  // The answer "N" is queued just before the press that asks whether a new chat may be added.
  await tools.door('next', { path: chatApi('canAddNewChatApi'), data: { status: 'N' } });
  await fromSettings(tools.page, 'Start New Chat');
});

scene('sheet-offer', withOffer);

scene('sheet-phone', async (tools) => {
  const { userId } = await inChat(tools, { user: { newyear_group: 'B' } });
  await tools.door('seed', { kind: 'phones', userId, count: 2 });
  await fromActionBar(tools.page, 'Phone');
});

scene('sheet-app-store', async (tools) => {
  // The count is kept before the chat opens, so a single message is enough to reach the sheet.
  await keep(tools.page, { RECORD_CHAT_TIMES_FOR_APPSCORE: '99' });
  await inChat(tools);
  await send(tools.page, 'Hi');
});

// Both scenes give two stars and a reason; "rating-page" goes one press further. The order counts,
// as each press leads to the next.
for (const [name, presses] of Object.entries({ rating: [], 'rating-page': ['Other Reasons'] }))
  scene(`sheet-${name}`, async (tools) => {
    await leavingToRate(tools);
    for (const label of ['2 of 5 stars', '💬AI Reply', ...presses]) await button(tools.page, label).click();
  });

// `page` is taken out of the tools because `prepareChat` needs none; the ids it returns go into
// the address, so the list opens as if from that chat.
scene('persona-list', async ({ page, ...tools }) => {
  const { userId, roleId, convId } = await prepareChat(tools);
  await tools.door('seed', {
    kind: 'personas',
    userId,
    is_default: false,
    persona_name: 'Captain Wren',
    persona_gender: 'Others',
    persona_prompt:
      'age: 31\nappearance: a long coat, ink on both cuffs\npersonality: curious, never on time',
  });
  await page.goto(`/persona?source=chat&roleId=${roleId}&convId=${convId}`);
  await button(page, 'More about Captain Wren').click();
});

scene('persona-form', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/create-persona');
  await page.getByRole('textbox', { name: 'Your Name' }).fill('Captain Wren');
  await button(page, 'Others').click();
  // Scrolls down after filling in, to bring the lower part of the form into view.
  await page.mouse.wheel(0, 400);
});
