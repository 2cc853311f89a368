/*
 * Provides the Korean texts for reading and unlocking character diaries. The three diaryConfig
 * titles match the relationship stages described in the rules, from crush to lover to partner.
 * Each numbered label in diaryRules heads the content with the same suffix.
 */
import type { Namespace } from '../texts';

/**
 * The free diary goes to the character who got the most messages the day before, at least five. If
 * A got 30 and B got 12 but A's diary was already paid for, B's is free; if both were paid for, no
 * free diary is written. The unlock price of 20 hearts is fixed in the text.
 */
export default {
  pageTitle: { title: '%{MYCODE}의 일기' },
  button: { label: '채팅 시작' },
  unlockDiary: { title: '일기 잠금 해제', content: '이날의 일기를 잠금 해제하시겠습니까?', button: '해제' },
  diaryConfig: {
    crush: '%{char}의 짝사랑 일기——The Unspoken HeartBeat',
    lover: '%{char}의 러버 일기——A Paired Heartbeat',
    partner: '%{char}의 파트너 일기——Days Woven Together',
  },
  diaryGuide: [
    { id: 1, title: '잠긴 일기', label: '일상 대화에서 얻을 수 있지만 잠금을 해제해야 읽을 수 있습니다.' },
    { id: 2, title: '일반 일기', label: '일상 대화에서 얻을 수 있으며 바로 읽을 수 있습니다.' },
    { id: 3, title: '특별 일기', label: '호감도를 높이면 열리는 희귀한 일기입니다.' },
  ],
  diaryRules: {
    title: '일기 규칙',
    label_11: '1. 일기 생성 규칙',
    content_11: `전날 메시지를 5개 이상 보낸 캐릭터가 쓴 일기를 매일 한 편 무료로 받을 수 있습니다.
- 시간: 일기는 매일 오전 10시에서 낮 12시 사이에 작성됩니다. 완성되면 알려 드립니다.
- 순서: 메시지를 가장 많이 보낸 캐릭터가 우선입니다.`,
    label_21: '2. 일기 잠금 해제 방법',
    content_21: `- 방법: 달력에서 잠긴 날짜를 선택하고 하트 20개로 그날의 일기를 잠금 해제하세요.
- 조건: 해당 날짜의 전날에 캐릭터에게 메시지를 1개 이상 보냈어야 합니다.
- 기한: 없습니다. 나중에 언제든지 잠금을 해제할 수 있습니다.`,
    label_31: '3. 스페셜 일기',
    content_31:
      '캐릭터와의 관계가 깊어지면 스페셜 일기가 나타납니다. 짝사랑 → 연인 → 파트너의 세 단계가 있습니다. 계속 대화하며 다음 단계에 도달해 보세요!',
    label_41: '4. 스페셜 일기와 일반 일기',
    content_41: `- 같은 날: 스페셜 일기가 있는 날에는 스페셜 일기가 일반 일기를 대신합니다.
- 이미 해제한 경우: 일반 일기를 먼저 잠금 해제했더라도 스페셜 일기를 받을 수 있습니다.`,
    label_51: '5. 무료 일기와 유료 일기',
    content_51: `- 다음 캐릭터: 첫 번째 캐릭터의 일기를 이미 유료로 해제했다면, 무료 일기는 메시지가 두 번째로 많은 캐릭터부터 차례로 넘어갑니다.
- 무료 일기가 없는 경우: 해당하는 모든 캐릭터의 일기를 유료로 해제했다면 그날은 무료 일기가 작성되지 않습니다.
- 추가 일기: 무료 일기 한 편 이후에는 일기마다 하트 20개가 필요합니다.`,
  },
  nodiary: '오늘은 %{MYCODE}의 일기가 없습니다.',
  congratulations: '축하합니다!',
  check: '확인',
  diaryUnlocked: '일기 잠금이 해제되었습니다.',
  diaryLockedFaild: '일기 잠금을 해제하지 못했습니다. 다시 시도해 주세요.',
  typeDiary: '일기 종류',
  specialDiaryTips: '당신을 위해 특별 일기를 남겼습니다.',
} satisfies Namespace<'diaryDetail'>;
