/*
 * Vietnamese title and empty message for a character's inner thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭Ý tưởng bên trong' },
  empty: { label: 'Chưa có ý tưởng bên trong nào' },
} satisfies Namespace<'innerThoughts'>;
