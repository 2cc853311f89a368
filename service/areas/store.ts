/*
 * Offers hearts, the pass and the plan, pays out the pass's daily hearts and shows the ledger as a
 * history. What a user sees is worked out on each call from past purchases and booked rows, so
 * nothing has to be updated here after a purchase or a claim. The listing and the claim of the
 * pass meet in `passKey`: the claim books a row under it, and the listing looks for that row.
 */
import type { StoreItem } from '../../src/core/api/hearts-records';
import { createBillApi, getNoHeartsApi, getSubscriptionGoodsApi } from '../../src/core/api/pay';
import { claimMonthlyPassApi, getKivoHistoryApi, getUserMessagesDetailApi } from '../../src/core/api/user';
import { PAINTS, type Layer } from '../../src/icons/mascot';
import { stickers, type StickerName } from '../../src/icons/stickers';
import type { Area } from '../area';
import { answer, type UserCall } from '../http/answer';
import { pageOf, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { PACKS, PASS, PLAN, SMALL_PACK, SPECIAL_PACK, type Product } from '../records/goods';
import { boughtBy, hasBonus, passDaysLeft } from '../records/sales';
import { dayNumber } from '../rules/days';
import { balance, credit, isBooked, rowsOf } from '../rules/ledger';
import { movePurchases } from '../servers/fake-store';
import { table } from '../state';
import { userNamed } from '../testing/test-door';

/** Where purchases began. Only for the makers' figures: crediting never asks for a bill. */
const bills = table<{ userId: string; source: string; productId: string; at: number }>('bills');

/**
 * The price is the default label of the button; `passItem` spreads this first and then puts its
 * own label over it.
 */
const offerOf = ({ id, hearts, price }: Product) => ({
  id,
  googleProductId: id,
  num: hearts,
  btn_text: `$${price}`,
});

/**
 * One key a day, so the pass can be claimed again as soon as `dayNumber` moves on.
 */
const passKey = (call: UserCall) => `pass:${dayNumber(call)}`;

function passItem(call: UserCall): StoreItem {
  const left = passDaysLeft(call);
  // Three states follow: no days left gives an empty status, a running pass gives 'check', and
  // 'done' once today's row is booked.
  const isClaimed = isBooked(call.state, call.user.id, passKey(call));
  return {
    ...offerOf(PASS),
    category: 'monthly pass',
    action: 'claim',
    button_status: left ? (isClaimed ? 'done' : 'check') : '',
    btn_text: isClaimed ? 'Claimed' : 'Claim',
    ramaim_string: left ? `Your pass runs for ${left} more ${left === 1 ? 'day' : 'days'}` : '',
    purchase_btn_text: `$${PASS.price}`,
    $1: 'Right away',
    $2: String(PASS.hearts),
    $3: 'Every day',
    $4: String(PASS.daily),
    $5: `Up to ${PASS.hearts + PASS.days * PASS.daily} hearts in ${PASS.days} days. It does not renew.`,
    $6: 'Best value',
  };
}

/**
 * The special pack disappears once it was bought; the others stay. It is recognised by identity,
 * so `PACKS` must hold the very object `SPECIAL_PACK` and not a copy.
 */
const packItems = (call: UserCall): StoreItem[] =>
  PACKS.filter((pack) => pack !== SPECIAL_PACK || !boughtBy(call).includes(pack.id)).map((pack) => ({
    ...offerOf(pack),
    category: pack === SPECIAL_PACK ? 'one-time offer' : 'heart packs',
    action: 'purchase',
    show_special: pack === SPECIAL_PACK || hasBonus(call, pack),
  }));

/** One of the app's stickers as a picture address. */
function stickerAddress(name: StickerName) {
  // A colour that is missing or not in `PAINTS` becomes 'none', so a layer without a stroke gets
  // no outline.
  const paint = (given?: string) => PAINTS[given as keyof typeof PAINTS] ?? 'none';
  // The defaults keep the word "undefined" out of the attributes when a layer leaves something
  // out.
  const paths = stickers[name].map(
    ({ d, fill, stroke, line = 0, opacity = 1, transform = 'scale(1)' }: Layer) =>
      `<path d="${d}" fill="${paint(fill)}" stroke="${paint(stroke)}" stroke-width="${line}" stroke-linecap="round" opacity="${opacity}" transform="${transform}"/>`,
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">${paths.join('')}</svg>`;
  // Base64 avoids escaping: quotes and a `#` would otherwise need it inside a data address.
  return `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`;
}

/**
 * `as const` keeps the icons as exact names instead of plain strings, which `stickerAddress` needs
 * for its `StickerName`.
 */
const BENEFITS = [
  { icon: 'hearts3', title: `${PLAN.hearts} hearts right away`, subTitle: 'For chats, voices and more' },
  { icon: 'message', title: 'No more interruptions', subTitle: 'No offers or advertisements in your chats' },
  { icon: 'gift', title: 'All daily rewards stay yours', subTitle: 'Check in and collect as before' },
] as const;

export const store: Area = {
  answers: [
    answer(getUserMessagesDetailApi, (_body, call) => ({ details: [passItem(call), ...packItems(call)] })),

    answer(getNoHeartsApi, () => offerOf(SMALL_PACK)),

    answer(getSubscriptionGoodsApi, () => ({
      banner: {
        appName: 'kivotalk',
        mealName: 'Standard',
        btn_text: `Get Standard for $${PLAN.price}`,
        googleProductId: PLAN.id,
      },
      lists: BENEFITS.map((benefit) => ({ ...benefit, icon: stickerAddress(benefit.icon) })),
    })),

    answer(createBillApi, ({ source, productId }, { state, user, now }) => {
      const bill = { userId: user.id, source: text(source, 40), productId: text(productId, 80), at: now };
      bills(state).set(crypto.randomUUID(), bill);
      return null;
    }),

    answer(claimMonthlyPassApi, (_body, call) => {
      const { state, user, now } = call;
      const row = { key: passKey(call), amount: PASS.daily, reason: 'Monthly pass', at: now };
      // The order matters: without a running pass `credit` is not reached and nothing is booked.
      // With one, a falsy result means that today's hearts were already taken.
      if (!passDaysLeft(call) || !credit(state, user.id, row)) refuse(400, 'There is nothing to claim.');
      return { kivoNum: { total: balance(state, user.id) } };
    }),

    answer(getKivoHistoryApi, (body, { state, user, timeZone }) => {
      // Anything but 'usage' lists the income. A row of 0 hearts has the sign 0 and appears in
      // neither list.
      const sign = body.type === 'usage' ? -1 : 1;
      // `filter` makes a new array, so the `reverse` below, which works in place, leaves the
      // ledger's own order alone.
      const rows = rowsOf(state, user.id).filter(({ amount }) => Math.sign(amount) === sign);
      const time = { dateStyle: 'medium', timeStyle: 'short', timeZone } as const;
      return {
        kivo_history: pageOf(rows.reverse(), body).map(({ reason, amount, at }) => ({
          reason,
          num_string: amount > 0 ? `+${amount}` : String(amount),
          created_at: new Date(at).toLocaleString('en', time),
        })),
      };
    }),
  ],
  seeds: {
    /** `count` rows of `amount` hearts each, an hour apart; a negative amount was spent. */
    hearts(body, service, { state, now }) {
      const { id } = userNamed(body, service);
      const [count, amount] = [whole(body.count, 1), whole(body.amount, 10)];
      for (let n = 1; n <= count; n++) {
        const reason = `${text(body.reason) || 'Gift'} ${n}`;
        // The last row falls on now and earlier ones lie further back: with `count` 3 they are 2,
        // 1 and 0 hours old. Booking the oldest first lets the history, which reverses the rows,
        // show the newest on top. Random keys let the same seed run again and add more.
        credit(state, id, { key: crypto.randomUUID(), amount, reason, at: now - (count - n) * 3600_000 });
      }
    },
  },
  door: { purchase: movePurchases },
};
