/*
 * Words the chat list in Korean, with paired pin and unpin actions and an empty state that leads
 * to browsing.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: '내 즐겨찾기' },
  seeAll: { label: '모두 보기' },
  recentChats: { label: '최근 채팅' },
  remove: { label: '삭제' },
  pin: { label: '고정' },
  unpin: { label: '고정 해제' },
  banned: { label: '차단됨' },
  empty: { label: '아직 시작한 채팅이 없습니다.', btnTxt: '둘러보기' },
} satisfies Namespace<'chatHistory'>;
