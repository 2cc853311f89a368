/*
 * Provides the French text for notifications, their category tabs and the rewards that can be
 * claimed from them. The two reward kinds share one shape, with text before and after the details
 * and a popup for the claim, so the same display code can serve both.
 */
import type { Namespace } from '../texts';

/**
 * Each popup label starts with a space because it continues a sentence that begins with the
 * reward: 50 Cœurs followed by the label reads as one phrase, and trimming it would join the
 * words. Tab values stay in English with a capital letter while their labels are translated.
 */
export default {
  pageTitle: { label: 'Notifications' },
  empty: { label: 'Aucune notification ici' },
  tabs: [
    { label: 'Toutes', value: 'All' },
    { label: 'Favoris', value: 'Favorites' },
    { label: 'Abonnés', value: 'Followers' },
    { label: 'Système', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'Bravo ! Votre personnage fait désormais partie des personnages recommandés !',
      after:
        'Un grand merci d’avoir créé un personnage aussi réussi. Nous adorons sa personnalité et son style, et nous sommes sûrs que les autres utilisateurs l’adoreront aussi !',
      popup: {
        title: 'Récompense réclamée',
        label: ` ont été ajoutés à votre compte.
Merci pour votre créativité — nous espérons que vous créerez encore bien d’autres personnages formidables !`,
      },
    },
    share_post: {
      before: 'Félicitations ! La publication que vous avez soumise a été approuvée !',
      after: '',
      popup: {
        title: 'Récompense réclamée',
        label: ` ont été ajoutés à votre compte.
Merci pour votre créativité — nous espérons que vous créerez encore bien d’autres publications formidables !`,
      },
    },
    name: 'Nom',
    reward: 'Récompense',
    views: 'Vues',
    link: 'Lien',
    discord: { label1: 'Échangez avec les développeurs de Kivotalk', label2: 'Rejoignez notre Discord' },
    btn: { claimed: 'Réclamée', claimReward: 'Réclamer la récompense', gotIt: 'Compris' },
  },
  viewDetails: 'Voir les détails',
} satisfies Namespace<'notification'>;
