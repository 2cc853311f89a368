/*
 * Polish texts for searching the FAQ and for an empty result.
 */
import type { Namespace } from '../texts';

export default { empty: { label: 'Brak wyników' }, search: 'Szukaj' } satisfies Namespace<'faq'>;
