/*
 * Holds the French text for a discovery page with character lists and creator rankings. The tab
 * arrays pair a visible label with a fixed value, while popupBanner and rankRules explain in prose
 * how often the lists behind those tabs are refreshed. Labels and explanations are separate
 * strings that nothing links, so they have to be kept in step by hand.
 */
import type { Namespace } from '../texts';

/**
 * "Tout" names two different tabs. In cate1 its value is 'all', and popupBanner.label1 gives it a
 * refresh every 3 months; in cate3 its value is 'total_msg', and rankRules describes a daily
 * refresh. The four popupBanner labels follow the order of cate1.items, so renaming "Semaine"
 * means changing label3 too. rankRules.content is a template literal: its blank lines and the six
 * spaces before points 2 to 5 are part of the string.
 */
export default {
  home_tabs3: [
    { label: '👣 Suivis', value: 'following' },
    { label: '👍 Recommandé', value: 'recommend' },
    { label: '🔥 Populaire', value: 'popular' },
  ],
  cate3: [
    { label: 'Tout', value: 'total_msg' },
    { label: 'Tendance', value: 'week_msg' },
    { label: 'Abonnés', value: 'total_follower' },
  ],
  cate4: [
    { label: 'Personnage', value: 'character' },
    { label: 'Créateur', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: 'Tout', value: 'all' },
      { label: 'Jour', value: 'day' },
      { label: 'Semaine', value: 'week' },
      { label: 'Mois', value: 'month' },
    ],
  },
  empty: { label: 'Le personnage que vous cherchez est introuvable.', btnTxt: 'En créer un' },
  popupBanner: {
    title: 'Calendrier des mises à jour',
    label1: 'Tout : mis à jour tous les 3 mois, le 1er à 11:00 (heure JST)',
    label2: 'Jour : mis à jour chaque jour à 11:00 (heure JST)',
    label3: 'Semaine : mis à jour chaque lundi à 11:00 (heure JST)',
    label4: 'Mois : mis à jour le 1er de chaque mois à 11:00 (heure JST)',
  },
  rankRules: {
    title: 'Règles du classement des créateurs',
    content: `1. Il existe trois classements des créateurs : Tout, Tendance et Abonnés.

      2. Tout : mis à jour chaque jour à 11:00 (heure de Tokyo). Il classe les 20 meilleurs créateurs selon le nombre total de discussions avec leurs personnages avant la mise à jour.

      3. Tendance : mis à jour chaque jour à 11:00 (heure de Tokyo). Il classe les 20 meilleurs créateurs selon la hausse du nombre de discussions avec leurs personnages au cours de la journée précédente.

      4. Abonnés : mis à jour chaque jour à 11:00 (heure de Tokyo). Il classe les 20 meilleurs créateurs selon leur nombre d'abonnés.

      5. Seules les discussions avec des personnages publics sont prises en compte.`,
  },
  nofollowData: "Rien pour le moment. Suivez d'autres créateurs !",
  foryou: 'Pour vous',
  chat: 'Discussions',
  characters: 'Personnages',
  followers: 'Abonnés',
} satisfies Namespace<'square'>;
