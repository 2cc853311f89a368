/*
 * Italian title and empty-state text for a character's thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭Pensieri Interni' },
  empty: { label: 'Ancora nessun pensiero' },
} satisfies Namespace<'innerThoughts'>;
