/*
 * Provides the French text of the weekly creator report: the names of six metrics, the section
 * titles and three explanatory popups. Each metric entry pairs a translated label and description
 * with a key equal to its own property name, so display text can change without touching the
 * identifier. The popups describe ranking, rounding and growth rules in prose; nothing here
 * calculates them, so the wording has to follow the code that does.
 */
import type { Namespace } from '../texts';

/**
 * The growth text divides twice the change by the sum of the absolute gains: 30 this week against
 * 10 last week gives 2 × 20 ÷ 40 = 1, or 100 %. The result stays between -200 % and 200 %, and two
 * zero gains leave it undefined. The radar rings are unevenly spaced, with 50 points from the
 * centre to the first ring but 25 to the next. For counts, 99 is shown as is, 100 and 250 read
 * 99+, and 1000 reads 999+. The overRate text has no percent sign, so one must come with %{rate}.
 */
export default {
  chats: { label: 'Discussions', key: 'chats', desc: 'Nombre de nouvelles discussions avec le personnage' },
  chars: { label: 'Personnages', key: 'chars', desc: 'Nombre de nouveaux personnages créés' },
  views: {
    label: 'Vues',
    key: 'views',
    desc: 'Nombre de nouveaux affichages du personnage sur les différentes pages',
  },
  users: {
    label: 'Utilisateurs',
    key: 'users',
    desc: 'Nombre de nouveaux utilisateurs qui ont commencé à chatter avec vos personnages',
  },
  follower: { label: 'Abonnés', key: 'follower', desc: 'Nombre de nouveaux abonnés' },
  favorites: { label: 'Favoris', key: 'favorites', desc: 'Nombre de nouveaux ajouts aux favoris' },
  overviewPopup: {
    title: 'Aperçu',
    content1:
      'Cette page présente la croissance et le classement général de vos six indicateurs clés sur la semaine écoulée.',
    label1: 'Définition des indicateurs',
    content2: `1. Abonnés : les nouveaux abonnés que vous avez gagnés.
2. Discussions : les nouveaux messages échangés avec vos personnages.
3. Personnages : les nouveaux personnages que vous avez créés.
4. Vues : le nombre d'affichages de vos personnages sur toutes les pages.
5. Utilisateurs : les nouveaux utilisateurs qui ont commencé à chatter avec vos personnages. Chacun ne compte qu'une fois.
6. Favoris : le nombre d'ajouts de vos personnages aux favoris.`,
    label2: 'Graphique en radar',
    content3: 'Le graphique comporte quatre niveaux, du centre vers le bord : 0 %, 50 %, 75 % et 99 %.\n',
    content4: `1. La zone rose clair représente la moyenne de tous les utilisateurs.
2. Les repères rose foncé indiquent votre position. Plus ils sont loin du centre, meilleurs sont vos résultats.`,
    label3: 'Calcul du taux de croissance',
    content5: `Le pourcentage ci-dessous indique la croissance par rapport à la semaine dernière :
    2 × (gain de cette semaine − gain de la semaine dernière) ÷ (|gain de cette semaine| + |gain de la semaine dernière|)`,
  },
  top3CharactersPopup: {
    title: 'Top 3 des personnages',
    content1:
      'Cette section présente vos trois personnages qui cumulent le plus de discussions et de favoris, ainsi que leur progression récente.',
    label1: 'Règles du classement',
    content2: `1. Le classement repose sur le total des discussions et des favoris.
2. La flèche à côté d’un nombre indique sa hausse ou sa baisse sur la période.`,
    label2: 'Affichage des nombres',
    content3: `1. Moins de 100 : le nombre exact est affiché.
2. 100 – 999 : « 99+ » est affiché.
3. 1000 ou plus : « 999+ » est affiché.`,
  },
  trendingCharactersPopup: {
    title: 'Personnages populaires',
    content1: 'Cette section présente le plus remarqué de vos nouveaux personnages.',
    label1: 'Éligibilité',
    content2: 'Votre meilleur personnage public créé pendant la période.',
    label2: 'Critère de classement',
    content3: 'Principalement le nombre de nouvelles discussions.',
    label3: 'Informations affichées',
    content4: `1. Discussions : le nombre de nouvelles discussions sur la période.
2. Top : la position du personnage parmi tous les nouveaux personnages publics. Plus le pourcentage est faible, meilleur est son rang.`,
  },
  weeklyReport: 'Rapport hebdomadaire',
  overview: 'Aperçu',
  average: 'Moyenne',
  yourData: 'Vos données',
  overRate: 'Plus de %{rate} utilisateurs',
  top3Characters: 'Top %{rankNum} Caractères',
  trendingCharacters: 'Caractères populaires',
  notrending: 'Aucun personnage populaire cette semaine.\nContinuez à créer!',
} satisfies Namespace<'creatorPoster'>;
