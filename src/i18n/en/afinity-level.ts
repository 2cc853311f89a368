/**
 * Labels a page about affinity in English; `connected` and `days` are separate pieces, leaving
 * room for a number between them.
 */
export default {
  pageTitle: { label: 'Afinity Level' },
  connected: 'Connected for',
  days: 'days',
  affection: 'Affection',
} as const;
