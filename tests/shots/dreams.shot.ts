/*
 * Registers the scenes of the dream pages, from the home page and its help through drawing and
 * turning cards to the history. `onDreamHome` and `withDreams` take the number of dreams, and
 * `atCards` opens the home page with an unfinished draw for the scenes about cards.
 */
import { drawButton, dreamApi, onDreamHome, revealCard, withDreams } from '../support/dream-steps';
import { button, type Tools } from '../support/steps';
import { scene } from './scene';

scene('dream-home', (tools) => onDreamHome(tools, 1));
scene('dream-confirm', async (tools) => {
  await onDreamHome(tools, 3, { user: { newyear_group: 'B' } });
  await drawButton(tools.page).click();
});

async function inIntro(tools: Tools) {
  await onDreamHome(tools, 0);
  await button(tools.page, 'Help').click();
}
scene('dream-intro', inIntro);
scene('dream-kinds', async (tools) => {
  await inIntro(tools);
  await button(tools.page, 'Dream Type').click();
});

/**
 * The dreams are set up first, since the address to open comes out of `withDreams`.
 */
const atCards = async (tools: Tools) =>
  tools.page.goto((await withDreams(tools, 4, { unfinished: true })).home);
scene('dream-cards', async (tools) => {
  await atCards(tools);
  // Ends the scene only once the fifth card is visible.
  await button(tools.page, 'Card 5').waitFor();
});
scene('dream-revealed', async (tools) => {
  await atCards(tools);
  await button(tools.page, 'Card 1').click();
  await button(tools.page, 'Tap to flip').click();
});
scene('dream-detail', async (tools) => {
  await atCards(tools);
  await revealCard(tools.page);
});
scene('dream-failed', async (tools) => {
  // Arranged before the page opens, so that the failure is waiting whichever later step sends the
  // request.
  await tools.door('next', { path: dreamApi('generate_dream'), code: 500 });
  await atCards(tools);
  await revealCard(tools.page);
});

scene('dream-history', async (tools) =>
  tools.page.goto((await withDreams(tools, 8, { unfinished: true })).history),
);
scene('dream-history-empty', async (tools) => tools.page.goto((await withDreams(tools, 0)).history));
