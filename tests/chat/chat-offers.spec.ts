/*
 * Plays out the two paid dialogs that open over a chat: the offer with its advertisement or plan,
 * and the phone call with its price. A test first tells the service through `door` how to answer,
 * then opens the dialog and taps, so failures are queued before the request that is to meet them.
 * Results are read from the page, from what the device has stored and from the requests that
 * `sentTo` returns.
 */
import { fromActionBar, inChat, rows } from '../support/chat-steps';
import { stored } from '../support/device';
import { BILL, choose, PAYMENT, standIn } from '../support/hearts-steps';
import { expect, keep, test } from '../support/kivotalk';
import { withOffer } from '../support/sheet-steps';
import { button, sentTo } from '../support/steps';

const IS_FREE = '/api/go/phone/checkPhoneFreeApi';
const CHECK = '/api/go/phone/checkPhoneKivoApi';

test('the offer closes behind its advertisement, and the message has gone out meanwhile', async ({
  page,
  door,
  signedIn,
}) => {
  await withOffer({ page, door, signedIn });
  await page.getByText('Watch Ads').click();
  await standIn(page).getByText('Close').click();
  await expect(page.getByText('Watch Ads')).toBeHidden();
  await expect(rows(page)).toHaveCount(19);
});

test('without an advertisement the offer closes at once and says so', async ({ page, door, signedIn }) => {
  // Queued before the offer opens, so that an advertisement fetched that early fails too; the nine
  // refusals leave room for repeated attempts.
  await door('next', { path: '/fake-ads/interstitial', status: 500, times: 9 });
  await withOffer({ page, door, signedIn });
  await button(page, 'Close').click();
  await expect(page.getByText("Sorry, there's no advertisement")).toBeVisible();
  await expect(page.getByText('Watch Ads')).toBeHidden();
});

// The second value is how many bills the service must have received. The plan is tapped twice
// below, once to cancel and once to pay, so 2 means a bill for both taps, while group B must send
// none.
for (const [pay_group, bills] of [
  ['', 2],
  ['B', 0],
] as const)
  test(`pay group "${pay_group}" buys the plan at the price shown; cancelling keeps the offer`, async ({
    page,
    door,
    signedIn,
  }) => {
    await withOffer({ page, door, signedIn }, { pay_group });
    const store = standIn(page);
    const buy = button(page, 'Get Standard for €4.99');
    await buy.click();
    await store.getByText('Cancel').click();
    await buy.click();
    await expect(store.getByText('Standard plan for €4.99')).toBeVisible();
    await store.getByText('Paid at once').click();
    await expect(buy).toBeHidden();
    // The button can vanish before the device has rewritten its stored user info, hence the
    // polling instead of a single read.
    await expect
      .poll(async () => (await stored(page)).kivotalk_user_infos)
      .toContain('"meal_status":"standard"');
    const bill = { source: 'popupSubscription', productId: 'standardplan' };
    // An array given to `toMatchObject` must match in length too, so a third bill would fail here,
    // and so would a single one in group B.
    expect(await sentTo(door, BILL)).toMatchObject(Array.from({ length: bills }, () => bill));
  });

test('without a store the offer stays; a payment that the service refuses closes it and is explained', async ({
  page,
  door,
  signedIn,
}) => {
  await withOffer({ page, door, signedIn });
  const buy = button(page, 'Get Standard for €4.99');
  // This refusal meets the first tap alone; the same button must open the store on the second.
  await door('next', { path: '/fake-store/offer', status: 503 });
  await buy.click();
  await expect(page.getByText('Purchase unavailable').first()).toBeVisible();

  await door('next', { path: PAYMENT, code: 500, times: 9 });
  await buy.click();
  await expect(standIn(page)).toBeVisible();
  await choose(page, 'Paid at once');
  await expect(buy).toBeHidden();
  await expect(page.getByText('Payment received').first()).toBeVisible();
  expect((await stored(page)).kivotalk_user_infos).toContain('"meal_status":"none"');
});

// `looks` is the count seeded at the service, `mark` the number kept on the device. In the first
// row the device says 2 and the service 0, and "Free" shows that the service decides. In the
// discount row 60 less 20% is 48, and the badge's text follows it directly, giving "48-20%".
for (const { who, looks, user, mark, price, fails } of [
  { who: 'a first look is free, whatever the device counted', looks: 0, mark: 2, price: 'Free' },
  { who: 'looks used up elsewhere count', looks: 2, mark: 1, price: '60' },
  { who: 'the discount group pays less', looks: 2, user: { newyear_group: 'B' }, mark: 1, price: '48-20%' },
  { who: 'an unknown price is not "Free"', looks: 0, mark: 1, price: '60', fails: true },
])
  test(`the phone: ${who}`, async ({ page, door, signedIn }) => {
    await keep(page, { PHONE_COST_TYPE: JSON.stringify({ num: mark }) });
    const { userId, convId } = await inChat({ page, door, signedIn }, { user });
    await door('seed', { kind: 'phones', userId, count: looks });
    if (fails) await door('next', { path: IS_FREE, code: 500 });
    await fromActionBar(page, 'Phone');
    await expect(page.getByTestId('phone-price')).toHaveText(price);
    // The double tap must cost one check, which the length of 1 below proves.
    await button(page, 'Check').dblclick();
    await expect(page).toHaveURL(new RegExp(`/phone-index\\?.*convId=${convId}`));
    expect(await sentTo(door, CHECK)).toHaveLength(1);
  });

test('the phone tells a lost call from a lack of hearts, and its history is free', async ({
  page,
  door,
  signedIn,
}) => {
  // 59 is one short of the 60 that a call costs after two looks, so the check that gets through
  // ends in a lack of hearts.
  const { userId } = await inChat({ page, door, signedIn }, { user: { messages: 59 } });
  await door('seed', { kind: 'phones', userId, count: 2 });
  await door('next', { path: CHECK, drop: 'before' });
  await fromActionBar(page, 'Phone');
  await button(page, 'Check').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // An absent text counts as hidden at once, so this says something only after the error above has
  // appeared.
  await expect(page.getByText('No hearts left')).toBeHidden();

  await fromActionBar(page, 'Phone');
  await page.getByRole('link', { name: 'history' }).click();
  await expect(page).toHaveURL(/\/phone-history\?/);
  await page.goBack();
  await fromActionBar(page, 'Phone');
  await button(page, 'Check').click();
  await expect(page.getByText('No hearts left')).toBeVisible();
});
