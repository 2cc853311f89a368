/*
 * Supplies the Traditional Chinese texts for buying hearts, for payment problems and for the
 * top-up event. heartsWillFollow tells a user who has paid not to pay again, while paymentOpen
 * asks for the payment to be completed, so the two must not be swapped.
 */
import type { Namespace } from '../texts';

export default {
  billingUnavailable: { title: '目前無法購買', content: '請將 Google Play 商店更新至最新版本後再試一次。' },
  iapNotAvailable: { title: '購買失敗', content: '請檢查您的網路或裝置設定。' },
  heartsWillFollow: { title: '已收到付款', content: '款項確認後，愛心就會入帳，不需要再次付款。' },
  paymentOpen: { title: '付款尚未完成', content: '這筆訂單尚未付款。完成付款後，愛心就會入帳。' },
  waitsForAnotherAccount: '這個組合包正等待此裝置上的另一個帳戶領取，請選擇其他組合包。',
  rules: {
    title: '累積儲值活動規則',
    content: `1. 活動期間：2026/02/13 – 2026/02/25。
2. 只有實際購買的「愛心」才會計入累積總額。「100%MORE」優惠或其他促銷活動贈送的「愛心」不列入計算。
3. 購買月卡不列入計算。
4. 每項獎勵限領取一次。`,
    button: '知道了',
  },
  watchAds: '觀看廣告',
  eventDuration: '活動期間：%{range}',
  bigMore: '超值特惠 %{rate}',
  topUpEvent: '累積儲值活動',
  totalTopUp: '距下個獎勵還差',
  claimBtn: '領取',
} satisfies Namespace<'pay'>;
