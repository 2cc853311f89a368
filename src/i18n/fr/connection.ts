/*
 * French texts for choosing which characters the user connects with; pageTitle holds a heading, a
 * question and an explanation of who can read and answer posts.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: "Inviter d'autres amis" },
  suggested: { label: 'Suggestions' },
  searchPlaceholder: { label: "Rechercher d'autres personnages" },
  selectAll: { label: 'Tout sélectionner' },
  pageTitle: {
    label: 'Mes connexions',
    label2: 'Avec qui voulez-vous vous lier ?',
    label3: 'Publiez librement : ceux que vous choisissez pourront vous lire et vous répondre.',
  },
  button: { confirm: 'Confirmer' },
} satisfies Namespace<'connection'>;
