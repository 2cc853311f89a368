/*
 * Provides the German sort options and the empty result, which offers creating the character
 * oneself.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: 'Beliebt', value: 'popular' },
    { label: 'Neu', value: 'new' },
  ],
  empty: { label: 'Der gesuchte Charakter wurde nicht gefunden.', btnTxt: 'Selbst erstellen' },
} satisfies Namespace<'searchResult'>;
