import type { UserInfo } from '../cached-user';

/** The `id` of the one store item that is no heart pack. */
export const MONTHLY_PASS = 'monthlypass';

/** An offer of the store. The fields from `button_status` on belong to the monthly pass. */
export interface StoreItem {
  id: string;
  /** The title of its section. */
  category: string;
  action?: string;
  googleProductId: string;
  num: number;
  /** A pack's price as the service writes it; the text of the pass's claim button. */
  btn_text: string;
  /** A pack's price at the store, written on the device. */
  btn_text_price?: string;
  show_special?: boolean;
  button_status?: string;
  $1?: string;
  $2?: string;
  $3?: string;
  $4?: string;
  $5?: string;
  $6?: string;
  ramaim_string?: string;
  purchase_btn_text?: string;
}

export interface NoHeartsOffer {
  id: string;
  googleProductId: string;
  num: number;
  btn_text: string;
}

export interface SubscriptionGoods {
  /** `btn_text` holds the price as "$4.99", for the app to put the store's in its place. */
  banner: { appName: string; mealName: string; btn_text: string; googleProductId: string };
  lists: { icon: string; title: string; subTitle?: string }[];
}

export interface PaymentReply {
  remains?: number | string;
  mealStatus?: UserInfo['meal_status'];
}

export interface TaskItem {
  id: string;
  /** The title of its section. */
  category: string;
  title: string;
  detail: string;
  /** What stands between two asterisks is emphasised. */
  subtitle: string;
  num: number;
  btn_text: string;
  button_status: string;
  /** Of the gift-code task: Discord, then X. */
  links?: string[];
}

export interface CheckInProgress {
  /** By day: "check" can be claimed, "done" was, anything else is not due. */
  loginStatus?: string[];
  total?: number;
}

export interface RebateLevel {
  /** "L1" to "L6". */
  level: string;
  /** Hearts that have to be bought. */
  message: number;
  rebate: number;
  status: 'claimed' | 'unclaimed' | 'unclaimable';
}

export interface Rebates {
  rebate_list: RebateLevel[];
  total_purchase: number;
}

/** All three are shown as they come. */
export interface HistoryRow {
  reason: string;
  num_string: string;
  created_at: string;
}
