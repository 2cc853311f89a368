/*
 * Supplies the Portuguese sort labels and empty state for character search; the sort values are
 * identifiers and stay untranslated.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: 'Populares', value: 'popular' },
    { label: 'Novos', value: 'new' },
  ],
  empty: { label: 'O personagem que você procura não foi encontrado.', btnTxt: 'Criar Personagem' },
} satisfies Namespace<'searchResult'>;
