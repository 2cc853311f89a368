/*
 * Supplies the Dutch texts for choosing the characters a user connects with, who can then see and
 * answer the user's posts.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: 'Meer Vrienden Uitnodigen' },
  suggested: { label: 'Voorgesteld' },
  searchPlaceholder: { label: 'Zoek meer personages' },
  selectAll: { label: 'Alles Selecteren' },
  pageTitle: {
    label: 'Mijn Verbindingen',
    label2: 'Met wie wil je in contact komen?',
    label3: 'Plaats wat je wilt: iedereen die je kiest, kan het zien en erop antwoorden.',
  },
  button: { confirm: 'Bevestigen' },
} satisfies Namespace<'connection'>;
