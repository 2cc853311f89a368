/*
 * Explains in Korean what changes when a character is recommended: it gains exposure, cannot be
 * deleted or made private, and later edits need approval.
 */
import type { Namespace } from '../texts';

export default {
  recommendToast: {
    title: '추천 캐릭터',
    label1:
      '모든 사용자에게 안정적이고 수준 높은 경험을 제공하기 위해, 캐릭터가 추천되면 다음 사항이 적용됩니다',
    label2: '1. 캐릭터가 더 많이 노출됩니다',
    label3:
      '2. 캐릭터를 삭제하거나 비공개로 설정할 수 없으며, 이후의 모든 수정은 에디터의 승인이 필요합니다 (일반적인 수정은 승인되니 걱정하지 마세요)',
    button1: '확인',
    button2: '취소',
  },
  toastMsg: '중복으로 제출하지 마세요',
} satisfies Namespace<'customActivity'>;
