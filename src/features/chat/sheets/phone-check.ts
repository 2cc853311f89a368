/*
 * Prices a look at the character's phone and carries it out. `loadPhonePrice` joins the check for
 * a free look with the configured cost and the user's discount. `checkPhone` asks for the look,
 * closes the popup and only then opens the page, reports a failure or says that the hearts are
 * out. The history takes a shorter way, with no request before its page opens.
 */
import { sayOutOfHearts } from '@/actions/paid-call';
import { watchPopup } from '@/actions/popup-watch';
import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { checkPhoneFreeApi, checkPhoneKivoApi } from '@/core/api/chat';
import { CHECK_PHONE_COST, CODES } from '@/core/codes';
import { dealDiscount20 } from '@/core/discount';
import { FREE_PHONE_CLICK, PAID_PHONE_CLICK, PHONEHISTORY_CLICK, RECHARGE_POPUP } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { UNSEEN_PHONE } from '@/core/storage-keys';
import { sleep } from '@/core/timing';
import { sayFailed } from '@/core/toast';
import { getCachePhoneCost } from '@/features/extras/phone/phone-cost-mark';
import { storage } from '@/platform/storage';
import { updateShowCheckPhonePopup } from '@/state/chat';
import { configValue, getAppConfigAction } from '@/state/config';
import { store } from '@/state/store';

import { aboutCharacter } from '../session/after-reply';
import type { ChatSession } from '../session/chat-session';

/** The dialog is gone before the next thing comes. */
const CLOSING_MS = 300;

export interface PhonePrice {
  isFree: boolean;
  /** Of a look after the free ones, in hearts. */
  cost: number;
  /**
   * False for a free look, even if the user's own cost is below the configured one.
   */
  isDiscounted: boolean;
}

/**
 * Loads the config only when the phone entry is not in the store yet. If the entry is still
 * missing afterwards, or its cost is 0, the built-in cost is used, since `||` treats 0 as absent.
 */
async function configuredCost() {
  // A function, so that the second call reads the store as it is after the load.
  const read = () => configValue<{ cost?: number }>(store.getState().config.config, 'phone_config');
  if (!read()) await store.dispatch(getAppConfigAction());
  return read()?.cost || CHECK_PHONE_COST;
}

export async function loadPhonePrice(): Promise<PhonePrice> {
  const [cost, { code, data }] = await Promise.all([
    configuredCost(),
    checkPhoneFreeApi({ userId: currentUserId() }),
  ]);
  // An unknown price is not "Free".
  const isFree = code === 0 && !data?.isNotFree;
  const own = dealDiscount20(cost, store.getState().user.user?.newyear_group);
  return { isFree, cost: own, isDiscounted: !isFree && own !== cost };
}

export const closePhonePopup = () => store.dispatch(updateShowCheckPhonePopup(false));

function openPhonePage(path: '/phone-index' | '/phone-history', session: ChatSession) {
  const { convId, roleId } = session.chatIds();
  openPage(path, { roleName: aboutCharacter().charactername, convId, roleId });
}

/** Asks for a new phone. One that was never seen comes instead, and for nothing: it may have been paid for. */
async function askForPhone(session: ChatSession) {
  // 0 is also the service's code for success, so `checkPhone` can treat both ways alike.
  if (storage.get(UNSEEN_PHONE + session.chatIds().convId)) return 0;
  return (await checkPhoneKivoApi({ userId: currentUserId() })).code;
}

export async function checkPhone(session: ChatSession, leaveIfOpen: (leave: () => void) => void) {
  // Started before the request, so that it can tell after the wait whether the popup is still
  // wanted. If it is not, no page opens and no message appears.
  const isWanted = watchPopup('showCheckPhonePopup');
  void triggerEvent(getCachePhoneCost()?.num === 2 ? PAID_PHONE_CLICK : FREE_PHONE_CLICK);
  const code = await askForPhone(session);
  if (!isWanted()) return;
  closePhonePopup();
  await sleep(CLOSING_MS);
  leaveIfOpen(() => {
    if (code === 0) return openPhonePage('/phone-index', session);
    if (code === CODES.no_reply) return sayFailed();
    // Every code other than 0 and `no_reply` ends up here and is taken as a lack of hearts.
    void triggerEvent(RECHARGE_POPUP);
    sayOutOfHearts();
    session.setPage({ barOpen: false });
  });
}

export function openPhoneHistory(session: ChatSession) {
  void triggerEvent(PHONEHISTORY_CLICK);
  session.setPage({ barOpen: false });
  openPhonePage('/phone-history', session);
  closePhonePopup();
}
