/*
 * Labels the favorites page in Korean, including its empty state.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '즐겨찾기' },
  empty: { label: '아직 즐겨찾기가 없습니다' },
  deleteBtn: { label: '삭제' },
  dialoges: { label: '대화' },
} satisfies Namespace<'favorites'>;
