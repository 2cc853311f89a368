import { openPage } from '@/core/navigation';
import { APP_RATE_SCORE_NUM } from '@/core/codes';
import {
  HAS_JUMP_PAY_IN_CHAT,
  RECORD_APPEAR_APPSCORE,
  RECORD_CHAT_TIMES_FOR_APPSCORE,
} from '@/core/storage-keys';
import { compareVersion } from '@/core/text/compare-version';
import { storage } from '@/platform/storage';
import { updateHadJumpPayOnChat, updateShowAppStorePopup, updateShowSubModal } from '@/state/chat';
import { configValue } from '@/state/config';
import { store } from '@/state/store';

/** Replies between two offers of a subscription. */
const OFFER_EVERY = 8;
/** Older versions had no store to jump to. */
const FIRST_VERSION_WITH_JUMP = '1.2.26';

export const getCacheJumpPayMark = () => storage.get(HAS_JUMP_PAY_IN_CHAT) === 'Y';
export const updateCacheJumpPayMark = () => storage.set(HAS_JUMP_PAY_IN_CHAT, 'Y');

/** Offers a subscription now and then, and shows new users the store once. True when the offer interrupts a send. */
export function showSubscriptionPopup(): boolean {
  const { chat, user } = store.getState();
  if (user.user?.chat_ad_group === 'B') return false;
  // The greeting is no reply.
  const replies = chat.chatLists.filter((message) => message.role === 'char').length - 1;
  const rest = replies % OFFER_EVERY;
  const knowsJump = compareVersion(user.user?.app_version || '1.0.0', FIRST_VERSION_WITH_JUMP) >= 0;
  if (rest !== 0 && knowsJump && user.showPayDialog && !chat.hadJumpPayOnChat) {
    updateCacheJumpPayMark();
    store.dispatch(updateHadJumpPayOnChat(true));
    store.dispatch(updateShowSubModal(true));
    openPage('/messages', { type: 'store', from: 'new20', source: 'chat' });
    return false;
  }
  const isDue = replies !== 0 && rest === 0 && user.user?.meal_status === 'none';
  if (isDue) store.dispatch(updateShowSubModal(true));
  return isDue;
}

export interface AppScore {
  /** "Y": the app may ask to be rated. */
  android?: string;
  androidUrl?: string;
}

const isToday = (time: string | null) => new Date(time ?? '').toDateString() === new Date().toDateString();

/** Counts replies, and after a hundred of them asks for a rating of the app: in an open chat, else at the next. */
export function showAppScore(isOpen: boolean) {
  if (isToday(storage.get(RECORD_APPEAR_APPSCORE))) return;
  const count = (Number(storage.get(RECORD_CHAT_TIMES_FOR_APPSCORE)) || 0) + 1;
  const mayAsk = configValue<AppScore>(store.getState().config.config, 'app_score')?.android === 'Y';
  const asks = isOpen && mayAsk && count >= APP_RATE_SCORE_NUM;
  storage.set(RECORD_CHAT_TIMES_FOR_APPSCORE, asks ? '0' : String(count));
  if (asks) store.dispatch(updateShowAppStorePopup(true));
}
