/*
 * German title and empty state of the message assistant page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Nachrichtenassistent' },
  empty: { label: 'Noch keine Kommentare' },
} satisfies Namespace<'assistant'>;
