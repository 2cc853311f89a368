/*
 * Names the inner thoughts page and its empty state in Korean.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭내면의 생각' },
  empty: { label: '아직 내면의 생각이 없습니다' },
} satisfies Namespace<'innerThoughts'>;
