/*
 * Holds the Korean wording of a creator's weekly report. Six metrics each have a label, a
 * description and a key that repeats the property name, so an entry still identifies itself when
 * passed on alone. The three popups explain the overview, the top characters and the trending
 * character, pairing headings with numbered content texts.
 */
import type { Namespace } from '../texts';

/**
 * Growth is twice the change divided by the sum of both weeks: going from 10 to 30 gives 2 × 20 ÷
 * 40 = 1, or 100%. Growth from zero therefore gives 200%. Displayed counts are cut to steps, so
 * 250 appears as 99+ and 1,000 as 999+. overRate has no percent sign of its own, so %{rate} must
 * include one.
 */
export default {
  chats: { label: '채팅 수', key: 'chats', desc: '캐릭터의 신규 채팅 수' },
  chars: { label: '캐릭 수', key: 'chars', desc: '새로 만든 캐릭터 수' },
  views: { label: '노출 수', key: 'views', desc: '여러 페이지에서 캐릭터가 새로 노출된 횟수' },
  users: { label: '사용자 수', key: 'users', desc: '당신의 캐릭터와 채팅을 시작한 신규 사용자 수' },
  follower: { label: '팔로워', key: 'follower', desc: '신규 팔로워 수' },
  favorites: { label: '즐겨찾기 수', key: 'favorites', desc: '새로 받은 즐겨찾기 수' },
  overviewPopup: {
    title: '개요',
    content1: '이 페이지에서는 지난 한 주 동안의 6가지 핵심 지표 성장세와 전체 순위를 보여 줍니다.',
    label1: '지표 정의',
    content2: `1. 팔로워: 새로 늘어난 팔로워 수입니다.
2. 채팅 수: 당신의 캐릭터와의 채팅에서 새로 오간 메시지 수입니다.
3. 캐릭 수: 새로 만든 캐릭터 수입니다.
4. 노출 수: 모든 페이지에서 캐릭터가 노출된 횟수입니다.
5. 사용자 수: 당신의 캐릭터와 채팅을 시작한 신규 사용자 수입니다. 사용자당 한 번만 집계됩니다.
6. 즐겨찾기 수: 캐릭터가 즐겨찾기에 추가된 횟수입니다.`,
    label2: '레이더 차트',
    content3: '차트는 안쪽부터 바깥쪽으로 0% / 50% / 75% / 99%의 4단계로 나뉩니다.\n',
    content4: `1. 연분홍색 영역은 전체 사용자의 평균입니다.
2. 진분홍색 표시는 당신의 위치입니다. 바깥쪽에 가까울수록 성과가 좋습니다.`,
    label3: '성장률 계산',
    content5: `아래의 백분율은 지난주 대비 성장률입니다:
2 × (이번 주 신규 수 − 지난주 신규 수) ÷ (|이번 주 신규 수| + |지난주 신규 수|)`,
  },
  top3CharactersPopup: {
    title: '인기 캐릭터 TOP 3',
    content1: '채팅 수와 즐겨찾기 수의 합계가 가장 높은 캐릭터 3명과 최근 성장세를 보여 줍니다.',
    label1: '순위 규칙',
    content2: `1. 순위는 누적 채팅 수와 누적 즐겨찾기 수를 기준으로 합니다.
2. 숫자 옆의 화살표는 이번 기간의 증감을 나타냅니다.`,
    label2: '숫자 표시 방식',
    content3: `1. 100 미만: 정확한 숫자가 표시됩니다.
2. 100 – 999: '99+'로 표시됩니다.
3. 1,000 이상: '999+'로 표시됩니다.`,
  },
  trendingCharactersPopup: {
    title: '급상승 캐릭터',
    content1: '당신의 신규 캐릭터 중 가장 돋보이는 캐릭터를 보여 줍니다.',
    label1: '선정 대상',
    content2: '이번 기간에 만든 공개 캐릭터 중 성과가 가장 좋은 캐릭터입니다.',
    label2: '순위 기준',
    content3: '주로 신규 채팅 수를 기준으로 합니다.',
    label3: '표시 정보',
    content4: `1. 채팅 수: 이번 기간의 신규 채팅 수입니다.
2. TOP: 전체 신규 공개 캐릭터 중에서의 위치입니다. 백분율이 작을수록 순위가 높습니다.`,
  },
  weeklyReport: '주간 리포트',
  overview: '개요',
  average: '평균',
  yourData: '당신의 데이터',
  overRate: '%{rate}의 사용자보다 앞섰습니다',
  top3Characters: '인기 캐릭터 TOP %{rankNum}',
  trendingCharacters: '급상승 캐릭터',
  notrending: '이번 주에는 급상승 캐릭터가 없습니다.\n창작을 계속 이어가 보세요!',
} satisfies Namespace<'creatorPoster'>;
