/*
 * Supplies the French wording for the creator centre, including a notice whose %{num1} token is
 * the number of public characters needed before weekly reports begin.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Centre des créateurs',
  followers: 'Abonnés',
  characters: 'Personnages',
  chat: 'Discussions',
  showCreator:
    'Dès que vous aurez créé au moins %{num1} personnages publics, le rapport hebdomadaire sera généré à partir de la période d’analyse suivante',
  overview: 'Aperçu',
  more: 'Plus',
  create: 'Créer',
  draft: 'Brouillons',
  community: 'Communauté',
} satisfies Namespace<'creatorCenter'>;
