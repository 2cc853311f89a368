/*
 * Italian sort labels and the no-match message for character search, which offers creating one
 * instead.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: 'Popolare', value: 'popular' },
    { label: 'Nuovo', value: 'new' },
  ],
  empty: { label: 'Non abbiamo trovato il personaggio che cercavi.', btnTxt: 'Creane uno' },
} satisfies Namespace<'searchResult'>;
