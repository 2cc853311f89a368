import type { Locator, Page } from '@playwright/test';

import type { Message } from '../../service/records/conversations';
import { expect, type Kivotalk } from './kivotalk';
import { button, choosePicture, seen, type Tools } from './steps';

export const ASK = '/api/go/chat/ask';
export const CONTEXT = '/api/app/chat/getContextApi';

export interface ChatSetup {
  /**
   * How many, counting the greeting (the user's read "This is what I say at turn 1.", 3, 5 ...), or the whole
   * history: texts, the user's at even places, or records. Left out: the greeting alone.
   */
  messages?: number | (string | Partial<Message>)[];
  /** Fields of the user record, laid over 100 hearts and a plan that is offered nothing. */
  user?: Record<string, unknown>;
  /** How many personas the user has: one, "Annie", unless told. */
  personas?: number;
  /** Left out: a sample character. */
  roleId?: string;
  total_score?: number;
  enable_affinity?: boolean;
}

/** A signed-in person who can chat, and a conversation of theirs. The app is not opened yet. */
export async function prepareChat({ signedIn, door }: Kivotalk, setup: ChatSetup = {}) {
  const { user, personas = 1, roleId = (await door('sample')).roleId, ...conversation } = setup;
  const { id: userId, email } = await signedIn({ messages: 100, meal_status: 'standard', ...user });
  await door('seed', { kind: 'personas', userId, count: personas, persona_name: 'Annie' });
  const { conv_id: convId } = await door('chat', { userId, roleId, ...conversation });
  return { userId, email, roleId, convId, address: `/chat/${roleId}?convId=${convId}` };
}

/** The same, with the chat open and its messages drawn. */
export async function inChat(tools: Tools, setup?: ChatSetup) {
  const chat = await prepareChat(tools, setup);
  await tools.page.goto(chat.address);
  await expect(rows(tools.page).last()).toBeVisible();
  return chat;
}

export const messageList = (page: Page) => seen(page, 'messages');
/** One for each message, oldest first. */
export const rows = (page: Page) => seen(page, 'message');
export const typingDots = (page: Page) => seen(page, 'typing');
export const field = (page: Page) => page.getByRole('textbox', { name: 'Enter your message' });

/** The choice of a model and the one of affinity, one after the other: first the one whose reply came first. */
export async function answerFirstPopups(page: Page) {
  const [model, affinity] = [button(page.getByRole('dialog'), 'Start to Chat'), button(page, 'Done')];
  await expect(model.or(affinity)).toBeVisible();
  for (const answer of (await model.isVisible()) ? [model, affinity] : [affinity, model])
    await answer.click();
}

/** Types a message and presses "Send", whatever comes of it. */
export async function submit(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, 'Send').click();
}

/** Sends a message and waits until the reply stands there. */
export async function send(page: Page, text: string) {
  await Promise.all([page.waitForResponse(`**${ASK}`), submit(page, text)]);
  await expect(typingDots(page)).toBeHidden();
}

/** Holds a bubble, or the one with this text, until its menu is there. */
export async function openMenu(page: Page, bubble: Locator | string) {
  await (typeof bubble === 'string' ? messageList(page).getByText(bubble) : bubble).hover();
  await page.mouse.down();
  await expect(page.getByRole('menu')).toBeVisible();
  await page.mouse.up();
}

export async function fromMenu(page: Page, bubble: Locator | string, entry: string) {
  await openMenu(page, bubble);
  await page.getByRole('menuitem', { name: entry }).click();
}

export const hearts = (page: Page) => seen(page, 'hearts');

/** Opens an entry of the bar under the chat. */
export async function fromActionBar(page: Page, entry: string) {
  await button(page, 'More to do').click();
  await button(page, entry).click();
}

/** Chooses a picture for the next message. */
export async function pickPhoto(page: Page, sample = 'akira.jpg') {
  await button(page, 'More to do').click();
  await choosePicture(page, 'Photo', sample);
}

/** Moves the list to its top, as a long swipe does. A list that is still being laid out holds on to its end. */
export const scrollToTop = (page: Page) =>
  messageList(page).evaluate(async (list) => {
    await document.fonts.ready;
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    list.scrollTop = 0;
  });
