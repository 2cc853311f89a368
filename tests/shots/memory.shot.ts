/*
 * Registers the scenes of a character's memories: the list, the introduction, the form and the
 * dialogs on the way. `inMemories` prepares and opens the page, and several scenes share the three
 * entries of `memories`.
 */
import { cards, fromMemoryMenu, inMemories, memoryField, type MemorySetup } from '../support/memory-steps';
import { button } from '../support/steps';
import { scene } from './scene';

/**
 * 'Miso' has to stay in just one of these, because the delete and leave scenes find their memory
 * by that word.
 */
const memories: MemorySetup['memories'] = [
  { content: 'Annie takes tea without sugar and always lets it go cold.', tag: 'important' },
  { content: 'Annie: “I have a cat called Miso.”' },
  {
    content: 'We promised each other to watch the first snow together. Annie brings the blanket.',
    daysAgo: 2,
  },
];

scene('memory-empty', inMemories);

scene('memory-list', async (tools) => {
  await inMemories(tools, { memories, slots: 3 });
  await button(cards(tools.page).last(), 'More').click();
});

for (const memory_group of ['A', 'B'])
  scene(`memory-intro-${memory_group}`, (tools) =>
    inMemories(tools, { memories, isFirstVisit: true, user: { memory_group } }),
  );

scene('memory-buy', async (tools) => {
  // Three memories fill the three slots. In `memory-form`, which has no memories, the same button
  // leads to the field instead.
  await inMemories(tools, { memories, slots: 3 });
  await button(tools.page, 'Create memory').click();
});

scene('memory-delete', async (tools) => {
  await inMemories(tools, { memories });
  await fromMemoryMenu(tools.page, 'Miso', 'Delete');
});

scene('memory-form', async (tools) => {
  await inMemories(tools);
  await button(tools.page, 'Create memory').click();
  await memoryField(tools.page).click();
});

scene('memory-leave', async (tools) => {
  await inMemories(tools, { memories });
  await fromMemoryMenu(tools.page, 'Miso', 'Edit');
  // The text has to differ from the saved one before Back is pressed.
  await memoryField(tools.page).fill('Two cats.');
  await button(tools.page, 'Back').click();
});
