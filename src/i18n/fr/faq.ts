/*
 * Supplies the French search label and no-results text for the FAQ.
 */
import type { Namespace } from '../texts';

export default { empty: { label: 'Aucun résultat' }, search: 'Rechercher' } satisfies Namespace<'faq'>;
