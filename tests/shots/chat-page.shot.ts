/*
 * Puts the chat page into the states `scene` names, from the intro to a lost connection. Scenes of
 * an open chat start with `inChat`; the last two use `prepareChat`, which lets them change the
 * data or the service before the page is opened.
 */
import {
  ASK,
  CONTEXT,
  field,
  fromMenu,
  inChat,
  pickPhoto,
  prepareChat,
  rows,
  scrollToTop,
  submit,
} from '../support/chat-steps';
import { button } from '../support/steps';
import { scene } from './scene';

scene('chat-page intro', async (tools) => {
  await inChat(tools);
  await scrollToTop(tools.page);
});

scene('chat-page waiting', async (tools) => {
  await inChat(tools, { messages: 7, enable_affinity: true, total_score: 64 });
  // The hold comes before the message is sent; otherwise the reply could end the waiting state.
  await tools.door('hold', { path: ASK });
  await submit(tools.page, '*leans on the counter* And what does the silver one do?');
});

scene('chat-page bar', async (tools) => {
  // A score below zero shows the bar on its negative side.
  await inChat(tools, { messages: 5, enable_affinity: true, total_score: -12, user: { dream_group: 'B' } });
  await button(tools.page, 'More to do').click();
});

scene('chat-page photo', async (tools) => {
  await inChat(tools, { messages: 5 });
  await pickPhoto(tools.page);
  await field(tools.page).fill(
    'I met somebody on the way here. Do you know him? He said that he knows you well.',
  );
});

scene('chat-page selection', async (tools) => {
  await inChat(tools, { messages: 5 });
  await fromMenu(tools.page, rows(tools.page).nth(3).getByText('This is'), 'Multi-Select');
  await tools.page.getByRole('checkbox').last().click();
});

scene('chat-page banned', async (tools) => {
  const { userId } = await prepareChat(tools);
  const fields = { role_status: 'banned', role_name: 'Maximiliana of the Seven Towers' };
  // The banned character is seeded beside the prepared one, and the address is built from its own
  // id.
  const [role] = await tools.door<{ id: string }[]>('seed', { kind: 'characters', userId, ...fields });
  await tools.page.goto(`/chat/${role!.id}`);
});

scene('chat-page offline', async (tools) => {
  const { address } = await prepareChat(tools);
  // The next context request is dropped, so the page opens without it.
  await tools.door('next', { path: CONTEXT, drop: 'before' });
  await tools.page.goto(address);
});
