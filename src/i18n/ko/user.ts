/*
 * Supplies the Korean texts of a creator's profile page, including the block prompt and the notice
 * for a permanently banned user.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '창작자' },
  follower: { label: '팔로워' },
  tabs: [{ label: '캐릭터', value: 'role-created' }],
  block: {
    label: '차단',
    title: '이 창작자를 차단하시겠습니까?',
    content: '이 창작자의 콘텐츠가 더 이상 표시되지 않습니다.',
    button1: '취소',
    button2: '예',
  },
  userBanned: '이 사용자는 커뮤니티 가이드라인을 위반하는 캐릭터를 만들어 영구적으로 차단되었습니다.',
  showBtn: '펼치기',
  hideBtn: '접기',
} satisfies Namespace<'user'>;
