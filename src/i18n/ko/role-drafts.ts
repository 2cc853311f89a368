/*
 * Supplies the Korean texts for the draft list, its delete prompt and the notice at the limit,
 * which `label1` writes out as 30.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '초안' },
  empty: { label: '아직 초안이 없습니다' },
  delete: { confirm: '이 초안을 삭제하시겠습니까?', yes: '예', no: '아니요' },
  draftToast: {
    title: '초안 한도 도달',
    label1: '초안 저장 한도인 30개에 도달했습니다.',
    label2: '새 초안을 저장하려면 기존 초안을 하나 이상 삭제해 주세요.',
    button2: '닫기',
    button1: '초안 보기',
  },
} satisfies Namespace<'roleDrafts'>;
