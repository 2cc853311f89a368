/*
 * Supplies the Korean texts for the home tabs, the character and creator rankings and their rules.
 * Tabs and filters pair a Korean label with a fixed key.
 */
import type { Namespace } from '../texts';

/**
 * The same label can stand for different keys: 전체 is `total_msg` in `cate3` but `all` in `cate1`,
 * so tell entries apart by `value`, not by wording. The update hour in `popupBanner` and
 * `rankRules` is written out as 11:00 Japan time, so a new schedule means editing both texts.
 */
export default {
  home_tabs3: [
    { label: '👣 팔로잉', value: 'following' },
    { label: '👍 추천', value: 'recommend' },
    { label: '🔥 인기', value: 'popular' },
  ],
  cate3: [
    { label: '전체', value: 'total_msg' },
    { label: '트렌드', value: 'week_msg' },
    { label: '팔로워', value: 'total_follower' },
  ],
  cate4: [
    { label: '캐릭터', value: 'character' },
    { label: '크리에이터', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: '전체', value: 'all' },
      { label: '일간', value: 'day' },
      { label: '주간', value: 'week' },
      { label: '월간', value: 'month' },
    ],
  },
  empty: { label: '찾으시는 캐릭터가 없습니다.', btnTxt: '직접 만들기' },
  popupBanner: {
    title: '업데이트 일정',
    label1: '전체: 3개월마다 1일 오전 11시 (JST 시간)에 업데이트',
    label2: '매일: 매일 오전 11시 (JST 시간)에 업데이트',
    label3: '매주: 매주 월요일 오전 11시 (JST 시간)에 업데이트',
    label4: '매월: 매월 1일 오전 11시 (JST 시간)에 업데이트',
  },
  rankRules: {
    title: '크리에이터 랭킹 규칙',
    content: `1. 크리에이터 랭킹은 전체, 트렌드, 팔로워의 세 가지입니다.

2. 전체: 매일 도쿄 시간 11:00에 업데이트됩니다. 업데이트 전까지 캐릭터의 누적 채팅 수를 기준으로 상위 20명을 선정합니다.

3. 트렌드: 매일 도쿄 시간 11:00에 업데이트됩니다. 지난 하루 동안 늘어난 캐릭터의 채팅 수를 기준으로 상위 20명을 선정합니다.

4. 팔로워: 매일 도쿄 시간 11:00에 업데이트됩니다. 팔로워 수를 기준으로 상위 20명을 선정합니다.

5. 공개 캐릭터와의 채팅만 집계됩니다.`,
  },
  nofollowData: '아직 콘텐츠가 없습니다. 더 많은 크리에이터를 팔로우해 보세요!',
  foryou: '당신을 위해',
  chat: '채팅',
  characters: '캐릭터',
  followers: '팔로워',
} satisfies Namespace<'square'>;
