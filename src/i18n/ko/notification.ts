/*
 * Supplies the Korean notification texts: the tabs, the empty list and the messages that come with
 * a reward. The tab labels are translated, while their values stay English words.
 */
import type { Namespace } from '../texts';

/**
 * Both `popup.label` texts begin with a space and a subject particle, so they need the reward
 * placed directly in front of them to read as a sentence.
 */
export default {
  pageTitle: { label: '알림' },
  empty: { label: '아직 알림이 없습니다' },
  tabs: [
    { label: '모두', value: 'All' },
    { label: '즐겨찾기', value: 'Favorites' },
    { label: '팔로워', value: 'Followers' },
    { label: '시스템', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: '축하합니다! 당신의 캐릭터가 추천 캐릭터로 선정되었습니다!',
      after:
        '이렇게 멋진 캐릭터를 만들어 주셔서 정말 감사합니다. 캐릭터의 성격과 분위기에 푹 빠졌습니다. 다른 사용자들도 분명 좋아할 것입니다!',
      popup: {
        title: '보상 수령 완료',
        label: ` 가 계정에 추가되었습니다.
멋진 창작에 감사드립니다. 앞으로도 더 매력적인 캐릭터를 많이 만들어 주세요!`,
      },
    },
    share_post: {
      before: '축하합니다! 제출하신 게시물이 승인되었습니다!',
      after: '',
      popup: {
        title: '보상 수령 완료',
        label: ` 가 계정에 추가되었습니다.
멋진 창작에 감사드립니다. 앞으로도 더 좋은 게시물을 많이 올려 주세요!`,
      },
    },
    name: '이름',
    reward: '보상',
    views: '조회 수',
    link: '링크',
    discord: { label1: 'Kivotalk 개발자와 이야기해 보세요', label2: 'Discord 참여하기' },
    btn: { claimed: '수령 완료', claimReward: '보상 받기', gotIt: '확인' },
  },
  viewDetails: '자세히 보기',
} satisfies Namespace<'notification'>;
