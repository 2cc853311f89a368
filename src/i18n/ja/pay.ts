/*
 * Gives the Japanese texts for purchase problems, pending payments and the top-up event. The two
 * pending cases differ: heartsWillFollow tells the user that payment was received and must not be
 * repeated, while paymentOpen says the order is still unpaid.
 */
import type { Namespace } from '../texts';

/**
 * The event period is written out in rules.content but passed to eventDuration as %{range}, so
 * both must change together. Bonus hearts and monthly passes do not count towards the total.
 */
export default {
  billingUnavailable: {
    title: '購入できません',
    content: 'Google Play ストアを最新バージョンに更新してから、もう一度お試しください。',
  },
  iapNotAvailable: { title: '購入に失敗しました', content: 'ネットワークまたは端末の設定をご確認ください。' },
  heartsWillFollow: {
    title: 'お支払いを受け付けました',
    content: '確認が取れ次第、ハートが追加されます。もう一度お支払いいただく必要はありません。',
  },
  paymentOpen: {
    title: 'お支払いが未完了です',
    content: 'この注文はまだお支払いが済んでいません。お支払いが完了すると、ハートが追加されます。',
  },
  waitsForAnotherAccount:
    'このパックは、この端末の別のアカウントで処理待ちです。ほかのパックを選んでください。',
  rules: {
    title: '累計チャージイベントのルール',
    content: `1. 開催期間：2026年2月13日 ～ 2026年2月25日
2. 累計の対象となるのは、実際に購入した「ハート」のみです。
 「100% MORE」などのキャンペーンで付与されたボーナスの「ハート」は対象外です。
3. 月間パスの購入は対象外です。
4. 各報酬を受け取れるのは1回のみです。`,
    button: '了解',
  },
  watchAds: '広告を見る',
  eventDuration: '開催期間：%{range}',
  bigMore: '大セール %{rate}',
  topUpEvent: '累計チャージイベント',
  totalTopUp: '次の報酬まで',
  claimBtn: 'ゲット',
} satisfies Namespace<'pay'>;
