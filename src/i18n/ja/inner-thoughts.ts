/*
 * Supplies the Japanese title and empty message for a character's inner thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭内面の思考' },
  empty: { label: '内面の思考はまだありません' },
} satisfies Namespace<'innerThoughts'>;
