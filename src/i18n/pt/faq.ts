/*
 * Supplies the Portuguese search label and no-results text for the FAQ.
 */
import type { Namespace } from '../texts';

export default {
  empty: { label: 'Nenhum resultado encontrado' },
  search: 'Pesquisar',
} satisfies Namespace<'faq'>;
