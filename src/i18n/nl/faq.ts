/*
 * Gives the Dutch search label and no-results text for the faq namespace.
 */
import type { Namespace } from '../texts';

export default { empty: { label: 'Geen resultaten gevonden' }, search: 'Zoeken' } satisfies Namespace<'faq'>;
