/*
 * French text for search results: two sort choices and the message for a search that finds
 * nothing.
 */
import type { Namespace } from '../texts';

/**
 * Translate label only; value is an identifier, and code comparing it with 'popular' or 'new'
 * would stop matching.
 */
export default {
  sorts: [
    { label: 'Populaire', value: 'popular' },
    { label: 'Nouveau', value: 'new' },
  ],
  empty: { label: 'Le personnage que vous cherchez est introuvable.', btnTxt: 'En créer un' },
} satisfies Namespace<'searchResult'>;
