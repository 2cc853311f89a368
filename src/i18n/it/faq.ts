/*
 * Italian search label and no-results text for the FAQ.
 */
import type { Namespace } from '../texts';

export default {
  empty: { label: 'Nessun risultato' },
  search: 'Cerca',
} satisfies Namespace<'faq'>;
