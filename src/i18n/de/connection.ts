/*
 * German texts for choosing the characters who can see and answer a post, with search, suggestions
 * and the button that confirms the choice.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: 'Mehr Freunde einladen' },
  suggested: { label: 'Vorschläge' },
  searchPlaceholder: { label: 'Weitere Charaktere suchen' },
  selectAll: { label: 'Alle auswählen' },
  pageTitle: {
    label: 'Meine Kontakte',
    label2: 'Mit wem möchtest du dich vernetzen?',
    label3: 'Poste, was du willst: Deine ausgewählten Kontakte können es sehen und antworten.',
  },
  button: { confirm: 'Bestätigen' },
} satisfies Namespace<'connection'>;
