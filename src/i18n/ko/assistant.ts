/*
 * Names the message helper page and its empty state in Korean.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '메시지 도우미' },
  empty: { label: '아직 댓글이 없습니다' },
} satisfies Namespace<'assistant'>;
