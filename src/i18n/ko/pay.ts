/*
 * Supplies the Korean texts for buying hearts, watching ads and the cumulative top-up event,
 * including the notices for purchases that can't complete at once.
 */
import type { Namespace } from '../texts';

/**
 * `heartsWillFollow` tells a user whose payment was received not to pay again, while `paymentOpen`
 * is for an order that is still unpaid. Swapping them could lead a user to pay twice.
 */
export default {
  billingUnavailable: {
    title: '구매 불가',
    content: 'Google Play 스토어를 최신 버전으로 업데이트한 후 다시 시도해 주세요.',
  },
  iapNotAvailable: { title: '구매 실패', content: '네트워크 또는 기기 설정을 확인해 주세요.' },
  heartsWillFollow: {
    title: '결제 접수 완료',
    content: '결제가 확인되는 대로 하트가 지급됩니다. 다시 결제하실 필요는 없습니다.',
  },
  paymentOpen: {
    title: '결제 대기 중',
    content: '아직 결제되지 않은 주문입니다. 결제가 완료되면 하트가 지급됩니다.',
  },
  waitsForAnotherAccount: '이 상품은 이 기기의 다른 계정에 지급 대기 중입니다. 다른 상품을 선택해 주세요.',
  rules: {
    title: '누적 충전 이벤트 규칙',
    content: `1. 이벤트 기간: 2026.02.13 – 2026.02.25。
2. 실제로 구매한 '하트'만 누적 수량에 포함되며, '100% MORE' 혜택이나 다른 프로모션으로 받은 보너스 '하트'는 포함되지 않습니다。
3. 월간 패스 구매는 포함되지 않습니다。
4. 각 보상은 1회만 받을 수 있습니다。`,
    button: '확인',
  },
  watchAds: '광고 보기',
  eventDuration: '이벤트 기간: %{range}',
  bigMore: '특별 세일 %{rate}',
  topUpEvent: '누적 충전 이벤트',
  totalTopUp: '다음 보상까지',
  claimBtn: '받기',
} satisfies Namespace<'pay'>;
