/*
 * Thai texts about closeness to a character; `days` is a bare unit without a number placeholder.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'ระดับความเกี่ยวข้อง' },
  connected: 'รู้จักกันมาแล้ว',
  days: 'วัน',
  affection: 'ความรู้สึกดี',
} satisfies Namespace<'afinityLevel'>;
