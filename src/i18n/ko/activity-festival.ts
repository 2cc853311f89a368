/*
 * Holds the Korean texts for a Valentine event in which characters answer interview questions.
 */
import type { Namespace } from '../texts';

/**
 * The rules allow one free interview per user and keep unlocked ones readable after the event
 * ends. The event period is fixed inside rules.content, so another run needs that text changed.
 */
export default {
  rules: {
    title: '발렌타인 특별 이벤트',
    content: `당신이 가장 좋아하는 캐릭터는 발렌타인 인터뷰에서 어떤 이야기를 할까요? 10가지 질문에 진심을 담아 답합니다.

1. 이벤트 기간: 02.13 – 02.25. 이벤트 기간에는 누구나 캐릭터 1명의 인터뷰를 무료로 볼 수 있습니다.
2. 한 번 본 인터뷰는 저장됩니다. 같은 캐릭터를 선택하면 다시 볼 수 있습니다.
3. 이벤트가 끝나면 새 인터뷰는 잠금 해제할 수 없지만, 이미 해제한 인터뷰는 계속 볼 수 있습니다.`,
    button: '확인',
  },
  pageTitle: '발렌타인 길거리 인터뷰',
  interviewee: '인터뷰 대상',
  view: '보기',
  activityActive: '인터뷰를 보려면 최소 1명의 공개 캐릭터와 채팅해 주세요.',
  activityEnd: '이벤트가 종료되었습니다. 다음 이벤트도 기대해 주세요!',
  interviewTime: '인터뷰 시간:',
  interviewLocation: '인터뷰 장소:',
  interviewInterviewee: '인터뷰 대상:',
  selectCharacter: '캐릭터 선택',
  confirmBtn: '확인',
  afterword: '후기',
} satisfies Namespace<'activityFestival'>;
