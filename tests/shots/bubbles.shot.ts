/*
 * Shows chat bubbles in their many forms: edited, voiced, held back, translated, with pictures,
 * thoughts and menus. A `ChatSetup` describes the messages; `chat` opens a conversation with them
 * and may then perform one action on the page. The setups are shared between scenes, and the
 * actions find their bubble by a piece of its text, so a change of wording in a setup can break a
 * scene further down.
 */
import type { Page } from '@playwright/test';

import { fromMenu, openMenu, inChat, ASK, type ChatSetup } from '../support/chat-steps';
import { test } from '../support/kivotalk';
import { reply } from '../support/sample-reply';
import { button } from '../support/steps';
import { scene } from './scene';

/**
 * Mixes narration between asterisks with quoted speech, so one reply shows both styles. The "menu"
 * scene finds it by "Tell me the worst".
 */
const SAID =
  '*She slides a cup across the counter.* "You look like a long day. Tell me the worst part first."';
const THOUGHT = '*Hides a smile behind the machine.* "They came back." I hoped so all morning.';
const thinking = { content: SAID, inner_thought: THOUGHT };

/**
 * The last reply has three parts, with the thought on the middle one, so a bubble with a thought
 * stands between two short ones.
 */
const talk: ChatSetup = {
  enable_affinity: true,
  total_score: 25,
  messages: [
    { role: 'user', content: 'I missed you!', affinity_emoji: 'Love', status: 'edited' },
    reply(['"And I you."'], { emoji: '🥰', affinity_msg: '💗 Affinity +6' }),
    { role: 'user', content: '*sits down* One coffee, please.' },
    reply(['Hm.', thinking, 'Oh.'], { content_id: 1, emoji: '😳' }),
  ],
};

/**
 * Covers a voice with a transcript only and one that also has a path and a duration, with messages
 * that failed their check in between.
 */
const voices: ChatSetup = {
  messages: [
    reply([thinking], { voice_id: 'warm', voice_text_tran: 'You look like a long day.' }),
    { role: 'user', content_list: [{ content: '', check_status: 'fail', button_text: 'Read the policy' }] },
    reply([{ content: 'This reply is held back.', check_status: 'fail', button_text: 'Open settings' }]),
    { role: 'check' },
    reply(['"Listen."'], {
      voice_id: 'warm',
      voice_text_tran: 'Listen.',
      voice_path: 'x',
      voice_duration: 4,
    }),
  ],
};

/**
 * `as const` keeps "user" and "image" as exact types; widened to plain strings they would not fit
 * a message.
 */
const picture = (name: string, image_width: number, image_height: number) =>
  ({
    role: 'user',
    content: 'Look',
    type: 'image',
    picture: `sample/${name}.jpg`,
    image_width,
    image_height,
  }) as const;

/**
 * The text repeated 42 times comes to about 4,000 characters. "The end." occurs once, so a menu
 * can be opened on this reply by a text found nowhere else in it.
 */
const long: ChatSetup = { messages: ['Tell me everything', reply([`${SAID} `.repeat(42) + 'The end.'])] };

const chat = (name: string, setup: ChatSetup, act?: (page: Page) => Promise<unknown>) =>
  scene(`bubbles ${name}`, async (tools) => {
    await inChat(tools, setup);
    await act?.(tools.page);
  });

chat('talk', talk);
chat('voices', voices);
// These strain the layout: a word and an address with no place to break, emoji alone, and text
// that runs from right to left, with and without an affinity line.
chat('odd texts', {
  messages: [
    'Donaudampfschifffahrtsgesellschaftskapitänsmützenabzeichen'.repeat(2),
    `https://example.com/${'a'.repeat(70)}`,
    '😂😂😂',
    reply([{ content: '🙂', inner_thought: THOUGHT }]),
    'مرحبا! *يبتسم* كيف حالك اليوم؟ أتمنى أن يكون يومك جميلا.',
    reply(['*מחייכת* "שלום! טוב לראות אותך שוב, חיכיתי לך כל הבוקר."'], { affinity_msg: '💗 Affinity +6' }),
  ],
});
// A very wide picture, one 45 times as high as it is wide, and one with no size, from which no
// ratio can be worked out.
chat('odd pictures', {
  messages: [picture('banner-news', 1200, 360), picture('juno', 20, 900), picture('juno', 0, 0)],
});
chat('picture', { messages: [picture('banner-news', 1200, 360)] }, (page) => button(page, 'Picture').click());
chat('long', long);
chat('menu', talk, (page) => openMenu(page, 'Tell me the worst'));
chat('menu of own', talk, (page) => openMenu(page, 'I missed you'));
chat('menu of voice', voices, (page) => openMenu(page, '"Listen."'));
chat('menu of long', long, (page) => openMenu(page, 'The end.'));
chat('selection', talk, (page) => fromMenu(page, 'One coffee', 'Multi-Select'));
chat('edit', talk, (page) => fromMenu(page, 'One coffee', 'Edit'));
chat('collect', talk, (page) => fromMenu(page, 'One coffee', 'Add to Favorites'));
chat('feedback', talk, async (page) => {
  await fromMenu(page, 'And I you', 'Feedback');
  await page.getByRole('radio', { name: 'Others' }).click();
});
chat('thought', talk, (page) => button(page, 'Inner thought').click());
chat('thought rewritten', talk, async (page) => {
  // The rewrite button is reached through the opened thought, so the order of the two presses
  // matters.
  await button(page, 'Inner thought').click();
  await button(page, 'Rewrite').click();
});
chat('level', talk, (page) => page.getByTestId('affinity').click());
chat('affinity offer', talk, async (page) => {
  await button(page, 'Character').last().click();
  await page.getByText('Affinity Mode').click();
});
chat('first voice', voices, (page) => button(page, 'Play voice').last().click());

test.describe(() => {
  // The locale applies to the enclosing group, which keeps the other scenes in their usual
  // language.
  test.use({ locale: 'fr-FR' });
  scene('bubbles translated and typing', async (tools) => {
    await inChat(tools, talk);
    await button(tools.page, 'Traduire').first().click();
    // Held before sending, so the reply cannot arrive and the chat stays in its waiting state.
    await tools.door('hold', { path: ASK });
    await tools.page.getByRole('textbox').fill('Merci !');
    await button(tools.page, 'Envoyer').click();
  });
});
