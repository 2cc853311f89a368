/*
 * Labels the connection page in Korean, where users choose the characters that can see and answer
 * their posts.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: '친구 더 초대하기' },
  suggested: { label: '추천' },
  searchPlaceholder: { label: '더 많은 캐릭터 검색' },
  selectAll: { label: '모두 선택' },
  pageTitle: {
    label: '내 연결',
    label2: '누구와 연결하시겠습니까?',
    label3: '자유롭게 게시물을 올리면 선택한 상대가 보고 답변할 수 있어요.',
  },
  button: { confirm: '확인' },
} satisfies Namespace<'connection'>;
