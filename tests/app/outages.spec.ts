/*
 * Checks that nobody pays twice when the reply to a purchase is lost. Each entry of WAYS tells how
 * to reach a button, press it, try again and recognise the result. Two tests come from each entry:
 * open, buy while buyInOutage cuts the network, pause, press again, then compare the number of
 * results and the hearts left. The tests at the end cover the opposite case, in which a repeated
 * press is a purchase of its own.
 */
import type { Locator, Page } from '@playwright/test';

import { atInterview, pick } from '../support/activity-steps';
import { ASK, fromActionBar, inChat, prepareChat, rows, submit } from '../support/chat-steps';
import { lockedCards, member, openCards, POST_API, postField } from '../support/community-steps';
import { daysAgo, diaryApi, inDiary, openCalendar } from '../support/diary-steps';
import { drawButton, dreamApi, onDreamHome } from '../support/dream-steps';
import { comments, onPost, path as forumApi, skipNotices, withForums } from '../support/forum-steps';
import { expectBalance } from '../support/hearts-steps';
import { expect, keep, test } from '../support/kivotalk';
import { inMemories, memoryApi, memoryField } from '../support/memory-steps';
import { checkPhone } from '../support/phone-steps';
import { reply } from '../support/sample-reply';
import { button, heading, seen, words, type Tools } from '../support/steps';

/** A way to spend hearts, for somebody who has 100. */
interface Way {
  /** The paid call. */
  path: string;
  /** Leads to the button. */
  open: (tools: Tools) => Promise<unknown>;
  /**
   * Must send a request to path, because buyInOutage waits for one to fail. It runs a second time
   * where next is left out.
   */
  buy: (page: Page) => Promise<unknown>;
  /** What people try once they are online again; left out: the same. */
  next?: (page: Page) => Promise<unknown>;
  /** Shows that they have what they paid for: one, or `count` with what was there before. */
  bought: (page: Page) => Locator;
  /**
   * Left out, it means one.
   */
  count?: number;
  /**
   * What the whole test may take from the 100 hearts, both presses together.
   */
  cost: number;
}

/**
 * Worked out once, so the seeded entry, the button and the expected text all carry the same date.
 */
const DAY = daysAgo(0);
const price = (page: Page) => seen(page, 'price');
/**
 * Gives back a function of the page, so that press('Yes') can stand as buy or next without a
 * wrapper.
 */
const press = (name: string) => (page: Page) => button(page, name).click();
const field = (page: Page) => page.getByRole('textbox');

async function choose(page: Page, name: string) {
  await button(page, 'Select a character').click();
  await pick(page, name);
}

/**
 * Ends with three locked cards, from which the counts in WAYS are reckoned. With freeLeft at 0 the
 * first unlock already costs hearts.
 */
async function inFeed(tools: Tools, freeLeft: number) {
  await keep(tools.page, { POST_UNLOCK_NOT_SHOW_KEY: 'Y', POST_CHANGE_NOT_SHOW_KEY: 'Y' });
  const { seed } = await member(tools);
  await seed('post-quota', { left: freeLeft });
  await tools.page.goto('/community');
  await expect(lockedCards(tools.page)).toHaveCount(3);
}

async function inForum(tools: Tools, address: string) {
  await skipNotices(tools.page);
  const { userId, forumId } = await withForums(tools);
  // Makes a post cost hearts from the first one on; a free one could not show a double payment.
  await tools.door('seed', { kind: 'forum-prices', userId, isCreateForumPostFree: false });
  await tools.page.goto(`${address}?forumId=${forumId}`);
}

async function inNewForum(tools: Tools, isCreateForumFree: boolean) {
  const { page, door } = tools;
  await skipNotices(page);
  const { userId, address } = await prepareChat(tools);
  // Has to come before the forum form is opened, which shows the price.
  if (!isCreateForumFree) await door('seed', { kind: 'forum-prices', userId, isCreateForumFree });
  await page.goto(address);
  await fromActionBar(page, 'Forum');
  for (const name of ['Create a new forum', 'Customize theme']) await press(name)(page);
  await field(page).first().fill('Only once');
  // Confirms the starting price, so that the balance at the end is judged from the right case.
  await expect(price(page)).toHaveText(isCreateForumFree ? 'free' : '60');
}

const unlockFirst = (page: Page) => button(lockedCards(page).first(), 'Unlock').click();
/**
 * count() does not wait: it tells what is on the page at this moment, as somebody would see it
 * before deciding to press again.
 */
const isMissing = async (wanted: Locator) => !(await wanted.count());

async function comment(page: Page) {
  // After a lost reply the words may still be in the field; they are then sent as they stand. An
  // empty field is filled with the same words again.
  if (!(await field(page).inputValue())) await field(page).fill('Only once');
  await press('Send')(page);
}

const moreComments = (page: Page) => page.getByRole('button', { name: 'Load new comments?' }).click();

/**
 * One prepared reply with a voice; the text tells two such replies apart.
 */
const says = (text: string) => [reply(['"Listen."'], { voice_id: 'warm', voice_text_tran: text })];

const WAYS: Record<string, Way> = {
  'a message': {
    path: ASK,
    open: (tools) => inChat(tools),
    buy: (page) => submit(page, 'Only once'),
    // The third row is the reply. If it has come by itself, nothing is pressed; otherwise "Send
    // again" must bring it without a second charge.
    next: async (page) => (await isMissing(rows(page).nth(2))) && press('Send again')(page),
    bought: rows,
    count: 3,
    cost: 1,
  },
  'a message, then back to the chat': {
    path: ASK,
    open: (tools) => inChat(tools),
    buy: (page) => submit(page, 'Only once'),
    // The reply must be there after a reload. The press on Send that follows must add no fourth
    // row and cost no second heart.
    async next(page) {
      await page.reload();
      await expect(rows(page)).toHaveCount(3);
      await press('Send')(page);
    },
    bought: rows,
    count: 3,
    cost: 1,
  },
  'another reply': {
    path: '/api/go/chat/regenerate',
    open: (tools) => inChat(tools, { messages: 3 }),
    buy: press('Regenerate'),
    // "2 / 2" means that a second reply stands beside the first; it is asked for again only while
    // that is missing.
    next: async (page) => (await isMissing(words(page, '2 / 2'))) && press('Regenerate')(page),
    bought: (page) => words(page, '2 / 2'),
    cost: 1,
  },
  'a continuation': {
    path: '/api/go/chat/continue',
    open: (tools) => inChat(tools, { messages: 3 }),
    buy: press('Continue'),
    // Three rows are there at the start, so the fourth is the continuation.
    next: async (page) => (await isMissing(rows(page).nth(3))) && press('Continue')(page),
    bought: rows,
    count: 4,
    cost: 1,
  },
  'a voice': {
    path: '/api/app/chat/generateVoiceApi',
    // The first voice is played, and its time seen, before the outage; the second one is bought
    // during it. Both together may cost 10.
    async open(tools) {
      await keep(tools.page, { SHOW_VOICE_TOAST: 'Y' });
      await inChat(tools, { messages: [...says('A gift'), ...says('Paid for')] });
      await button(rows(tools.page).first(), 'Play voice').click();
      await expect(rows(tools.page).first()).toContainText('00:');
    },
    buy: (page) => button(rows(page).last(), 'Play voice').click(),
    // Looks in the last row only, since the first one already shows a time.
    bought: (page) =>
      rows(page)
        .last()
        .getByText(/00:\d\d/),
    cost: 10,
  },
  "the character's phone": {
    path: '/api/go/phone/generateAndGetPhoneContentApi',
    async open(tools) {
      const { userId } = await inChat(tools);
      await tools.door('seed', { kind: 'phones', userId, count: 2 });
    },
    buy: checkPhone,
    bought: (page) => seen(page, 'phone-clock'),
    cost: 60,
  },
  'an interview, then one with somebody else': {
    path: '/api/go/role/generate_interview',
    // The interview with Character 2 is the free one, and its reply is the one that gets lost.
    async open(tools) {
      await atInterview(tools, 2);
      await choose(tools.page, 'Character 2');
      await expect(price(tools.page)).toHaveText('Free(0/1)');
    },
    buy: press('View'),
    // The price of 30 shows that the free interview was used up although its reply was lost. The
    // other character is then paid for in full, so the total is 30.
    async next(page) {
      await choose(page, 'Character 1');
      await expect(price(page)).toHaveText('30');
      await press('View')(page);
    },
    bought: (page) => words(page, 'Interviewee: Character 1'),
    cost: 30,
  },
  'a memory slot': {
    path: memoryApi('purchaseMemorySlot'),
    open: async (tools) => {
      // Without a slot, "Create memory" leads to the offer that Yes accepts. Afterwards the same
      // button must open the field, with no second purchase.
      await inMemories(tools, { slots: 0 });
      await press('Create memory')(tools.page);
    },
    buy: press('Yes'),
    next: press('Create memory'),
    bought: memoryField,
    cost: 20,
  },
  'a dream': {
    path: dreamApi('catch_dream'),
    async open(tools) {
      await keep(tools.page, { DREAM_RADIO_NOT_SHOW_KEY: 'Y' });
      await onDreamHome(tools, 3);
    },
    // There is no next, so the same button is pressed again and must lead to a card for the one
    // price.
    buy: (page) => drawButton(page).click(),
    bought: (page) => button(page, 'Card 1'),
    cost: 30,
  },
  'a day of the diary': {
    path: diaryApi('unlock_diary'),
    async open(tools) {
      await inDiary(tools, [{ date: DAY }]);
      await openCalendar(tools.page);
    },
    async buy(page) {
      await button(page, DAY).click();
      await press('Unlock')(page);
    },
    async next(page) {
      await button(page, DAY).click();
      const text = words(page, `“I thought of you before ${DAY}.”`);
      // The day may be open by now or still offer Unlock. Waiting for either comes first, because
      // isVisible() answers at once and could say no while the page is still loading.
      await expect(text.or(button(page, 'Unlock'))).toBeVisible();
      if (await button(page, 'Unlock').isVisible()) await press('Unlock')(page);
    },
    bought: (page) => words(page, `“I thought of you before ${DAY}.”`),
    cost: 20,
  },
  'a post': {
    path: `${POST_API}create_post`,
    async open(tools) {
      await inFeed(tools, 0);
      await press('New Post')(tools.page);
      await postField(tools.page).fill('Only once');
      // The free quota is 0, so the price must show before Publish is pressed.
      await expect(price(tools.page)).toHaveText('10');
    },
    buy: press('Publish'),
    bought: openCards,
    cost: 10,
  },
  'a locked post': {
    path: `${POST_API}unlock_post`,
    open: (tools) => inFeed(tools, 0),
    buy: unlockFirst,
    next: async (page) => (await isMissing(openCards(page))) && unlockFirst(page),
    bought: openCards,
    cost: 20,
  },
  'the last free unlock, then another post': {
    path: `${POST_API}unlock_post`,
    open: (tools) => inFeed(tools, 1),
    buy: unlockFirst,
    // The lost unlock used up the free one, so the next costs 20. Two cards are open in the end;
    // charging for the first as well would make it 40.
    async next(page) {
      await expect(price(page).last()).toHaveText('20');
      await button(lockedCards(page).last(), 'Unlock').click();
    },
    bought: openCards,
    count: 2,
    cost: 20,
  },
  'another post in place of a locked one': {
    path: `${POST_API}refresh_post`,
    open: (tools) => inFeed(tools, 0),
    // A replaced card gives way to another locked one, so the count stays at three.
    buy: (page) => button(lockedCards(page).first(), 'Change').click(),
    bought: lockedCards,
    count: 3,
    cost: 0,
  },
  'a comment in the feed': {
    path: `${POST_API}create_post_comment`,
    async open(tools) {
      const { seed } = await member(tools);
      const [postId] = await seed('posts');
      // One comment is there beforehand; with the new one there must be two, however often it was
      // sent.
      await seed('post-comments', { postId, count: 1 });
      await tools.page.goto(`/post-detail?postId=${postId}`);
    },
    buy: comment,
    async next(page) {
      await comment(page);
      await expect(seen(page, 'comment')).toHaveCount(2);
      // After the reload the comments come from the service, so a double that the page had hidden
      // would show.
      await page.reload();
    },
    bought: (page) => seen(page, 'comment'),
    count: 2,
    cost: 0,
  },
  'a forum': {
    path: forumApi('create_forum'),
    open: (tools) => inNewForum(tools, false),
    buy: press('Create'),
    bought: (page) => heading(page, 'Only once'),
    cost: 60,
  },
  'the free forum, its topic corrected': {
    path: forumApi('create_forum'),
    open: (tools) => inNewForum(tools, true),
    buy: press('Create'),
    // The lost call already made the free forum with the old topic. Pressing again with another
    // topic must end in a forum under the corrected one, still at no cost.
    async next(page) {
      await field(page).first().fill('Corrected');
      await press('Create')(page);
    },
    bought: (page) => heading(page, 'Corrected'),
    cost: 0,
  },
  'a post in a forum': {
    path: forumApi('create_forum_post'),
    async open(tools) {
      await inForum(tools, '/forum-note-publish');
      await field(tools.page).first().fill('Only once');
    },
    buy: press('Send'),
    bought: (page) => heading(page, 'Only once'),
    cost: 20,
  },
  'new posts in a forum': {
    path: forumApi('refresh_forum_post'),
    open: (tools) => inForum(tools, '/forum-notes'),
    buy: press('Refresh'),
    // One refresh brings twelve new posts. With fewer on the page the press is repeated; with all
    // twelve there, another press would buy more.
    next: async (page) => (await seen(page, 'post-new').count()) < 12 && press('Refresh')(page),
    bought: (page) => seen(page, 'post-new'),
    count: 12,
    cost: 60,
  },
  'more comments in a forum': {
    path: forumApi('add_more_forum_comment'),
    open: (tools) => onPost(tools),
    buy: moreComments,
    // Twelve is the number of comments after one purchase, so a smaller number means that it has
    // not arrived.
    next: async (page) => (await comments(page).count()) < 12 && moreComments(page),
    bought: comments,
    count: 12,
    cost: 20,
  },
  'a comment in a forum': {
    path: forumApi('create_forum_comment'),
    open: (tools) => onPost(tools),
    buy: comment,
    bought: comments,
    count: 8,
    cost: 2,
  },
  'a comment below pages that are not loaded': {
    path: forumApi('create_forum_comment'),
    open: (tools) => onPost(tools, { comments: 45 }),
    buy: comment,
    // With 45 comments spread over pages, the number on screen says little, so the new one is
    // found by its words. Exactly one may match.
    bought: (page) => comments(page).filter({ hasText: /Only once/ }),
    cost: 2,
  },
};

/** The service carries the call out, and nothing gets through for a second after it. */
async function buyInOutage(page: Page, { path, buy }: Way) {
  const network = page.context();
  await page.route(
    `**${path}`,
    async (route) => {
      // The order matters. The service first carries the call out, then the network goes, and only
      // then does the app learn of the failure, so a retry made at once fails as well. Because of
      // the limit of one time, later calls pass through.
      await route.fetch();
      await network.setOffline(true);
      await route.abort();
    },
    { times: 1 },
  );
  // The wait is set up together with the press, so a quick failure is not missed.
  await Promise.all([page.waitForEvent('requestfailed'), buy(page)]);
  await page.waitForTimeout(1000);
  await network.setOffline(false);
}

// Somebody is quicker than the app, which looks every few seconds, or comes back to it later.
for (const [when, pause] of [
  ['at once', 0],
  ['later', 6000],
] as const)
  for (const [name, way] of Object.entries(WAYS))
    test(`${name}: the reply and the network are lost; ${when} it is there, and paid once`, async ({
      page,
      signedIn,
      door,
    }) => {
      const tools = { page, signedIn, door };
      await way.open(tools);
      await buyInOutage(page, way);
      // 6000 ms leaves the app time to look for the result by itself; with 0 the second press
      // comes first.
      await page.waitForTimeout(pause);
      await (way.next ?? way.buy)(page);
      // Exactly this many: fewer means that the purchase was lost, more that it was made twice.
      await expect(way.bought(page)).toHaveCount(way.count ?? 1);
      // For a message that is 100 - 1 = 99 hearts; a second charge would leave 98.
      await expectBalance(tools, 100 - way.cost);
    });

for (const name of ['new posts in a forum', 'more comments in a forum'])
  test(`${name}: what was lost has come, so the same press buys more`, async ({ page, signedIn, door }) => {
    const way = WAYS[name]!;
    const tools = { page, signedIn, door };
    await way.open(tools);
    // Two rounds of new posts cost 120, more than the usual 100 hearts.
    await door('user', { email: 'ann@example.com', messages: 200 });
    await buyInOutage(page, way);
    // Nothing is pressed before this: the lost results must arrive by themselves, or the next
    // press would count as a repeat of the first.
    await expect(way.bought(page)).toHaveCount(way.count!);
    await way.buy(page);
    await expect.poll(() => way.bought(page).count()).toBeGreaterThan(way.count!);
    // Both purchases count: 200 - 120 = 80 for the posts, 200 - 40 = 160 for the comments.
    await expectBalance(tools, 200 - 2 * way.cost);
  });

test('a comment whose reply was lost is found; the same words once more are another one', async ({
  page,
  signedIn,
  door,
}) => {
  const tools = { page, signedIn, door };
  await onPost(tools);
  // Only the reply to the next such call is dropped; the network itself stays up, unlike in
  // buyInOutage.
  await door('next', { path: forumApi('create_forum_comment'), drop: 'after' });
  // The first round loses its reply, the second does not. The count goes from 8 to 10, as one
  // press adds two comments.
  for (const count of [8, 10]) {
    await comment(page);
    await expect(comments(page)).toHaveCount(count);
    await expect(field(page)).toBeEditable();
    // The emptied field shows that the app takes the comment as sent, and makes comment() type the
    // same words anew.
    await expect(field(page)).toHaveValue('');
  }
  // Two comments at 2 hearts each: 100 - 4 = 96.
  await expectBalance(tools, 96);
});
