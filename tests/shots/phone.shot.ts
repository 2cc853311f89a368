/*
 * Registers the scenes of a character's phone. `inPhone` starts a chat, checks the phone and, if
 * asked, opens one app; the history scenes seed phones for a chat instead.
 */
import { inChat } from '../support/chat-steps';
import { checkPhone, openPhoneHistory } from '../support/phone-steps';
import { button, seen, type Tools } from '../support/steps';
import { scene } from './scene';

async function inPhone(tools: Tools, app?: string) {
  await inChat(tools, { messages: ['I have a cat called Miso.', 'Then I must meet Miso.'] });
  await checkPhone(tools.page);
  if (app) await button(tools.page, app).click();
}

// Passed without a wrapper, so a second argument from `scene` would arrive as `app`.
scene('phone-home', inPhone);

for (const app of ['Maps', 'Notes', 'Wallet', 'Message', 'Browser'])
  scene(`phone-${app.toLowerCase()}`, (tools) => inPhone(tools, app));

scene('phone-conversation', async (tools) => {
  await inPhone(tools, 'Message');
  await seen(tools.page, 'phone-row').first().click();
});

// Six phones fill one history, and none leaves the other empty.
for (const [name, count] of Object.entries({ history: 6, 'history-empty': 0 }))
  scene(`phone-${name}`, async (tools) => {
    const { userId, convId } = await inChat(tools);
    await tools.door('seed', { kind: 'phones', userId, convId, count });
    await openPhoneHistory(tools.page);
  });
