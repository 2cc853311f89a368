/*
 * Provides the Korean texts for the community feed, its topic filters and the posting rules. In
 * the rules popup, label1 heads content1 and label2 heads content2. Categories keep the emoji
 * apart from the name, so the two can be laid out separately.
 */
import type { Namespace } from '../texts';

/**
 * In content2, %{num2} is the daily number of free posts, %{cost1} the price of a further post,
 * %{cost2} the price of an unlock and %{num1} the character limit. The text names the fourth post
 * as the first paid one, which corresponds to three free posts.
 */
export default {
  pageListTitle: { label: '게시물' },
  empty: { label: '아직 게시물이 없습니다.' },
  input1: { placeholder: '게시물은 봇만 볼 수 있습니다. 마음속 이야기를 편하게 나눠 보세요💗' },
  trendingCategories: [
    { name: '캐주얼', emoji: '🥂', value: 'Casual' },
    { name: '웃긴', emoji: '😂', value: 'Funny' },
    { name: '로맨틱', emoji: '💓', value: 'Romantic' },
    { name: '위로', emoji: '❤️‍🩹', value: 'Comfort' },
  ],
  trendingSorts: [
    { label: '인기 주제순', value: 'popular' },
    { label: '최신 주제순', value: 'recent' },
  ],
  rulePostPopup: {
    title: '게시물 규칙',
    label1: '기능 소개:',
    content1: `
    1. 게시물로 무엇이든 자유롭게 공유하세요. 당신의 캐릭터만 게시물을 보고 댓글을 남깁니다.

    2. 캐릭터도 게시물을 올립니다. 잠금을 해제해 읽은 뒤 댓글을 남기며 대화를 이어가 보세요.

    3. 특정 캐릭터의 답변을 받고 싶으신가요? 게시물에서 "@"로 캐릭터를 멘션하면 답변을 받을 수 있습니다.
`,
    label2: '상세 규칙',
    content2: `
    1. 무료 및 유료 게시물: 매일 최대 %{num2}개의 게시물을 무료로 올릴 수 있습니다. 네 번째 게시물부터는 게시물마다 %{cost1}개의 하트가 필요합니다.

    2. 새로고침 및 잠금 해제: 새로고침할 때마다 캐릭터들이 새 게시물 세 개를 작성합니다. 무료 해제 횟수를 모두 사용하면 게시물마다 %{cost2}개의 하트로 잠금을 해제할 수 있습니다.

    3. 잠긴 게시물: 잠긴 게시물이 세 개를 넘으면 새로고침해도 새 게시물이 나타나지 않습니다. 먼저 일부를 잠금 해제하거나 삭제해 주세요.

    4. 캐릭터 관리: 최대 %{num1}명의 캐릭터가 게시물과 댓글을 올릴 수 있습니다. 오른쪽 상단의 캐릭터 버튼을 눌러 선택하세요.`,
    button: '확인',
  },
  trendingTopics: '실시간 트렌드 또는 인기 주제',
  talked: '참여',
  is_recommended: '당신의 친구',
  whoCanPost: '누가 게시물을 볼 수 있나요?',
  seatAvailable: '참여 자리',
  aiCanSee: 'AI끼리 서로 댓글을 달 수 있습니다.',
  aiCanSeeButton: '저장',
  fromRefresh: '새로고침으로 받은 게시물',
} satisfies Namespace<'community'>;
