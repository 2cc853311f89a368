/*
 * Labels the creator center in Korean; %{num1} is the number of public characters needed for
 * weekly reports.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: '크리에이터 센터',
  followers: '팔로워',
  characters: '캐릭터',
  chat: '채팅',
  showCreator: '공개 캐릭터를 %{num1}명 이상 만들면 다음 집계 기간부터 주간 리포트가 생성됩니다',
  overview: '개요',
  more: '더 보기',
  create: '만들기',
  draft: '초안',
  community: '커뮤니티',
} satisfies Namespace<'creatorCenter'>;
