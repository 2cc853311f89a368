/*
 * Supplies the Dutch title and empty-list text of the message assistant.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Berichtenassistent' },
  empty: { label: 'Er zijn nog geen reacties' },
} satisfies Namespace<'assistant'>;
