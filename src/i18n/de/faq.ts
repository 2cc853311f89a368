/*
 * Provides the German search label and empty-result text for the FAQ.
 */
import type { Namespace } from '../texts';

export default { empty: { label: 'Keine Ergebnisse gefunden' }, search: 'Suchen' } satisfies Namespace<'faq'>;
