/*
 * Holds the French text for the store and reward tabs, plus the outcomes of asking for an advert.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'Magasin', value: 'store' },
    { label: 'Récompense', value: 'reward' },
  ],
  noAds: "Désolé, aucune publicité n'est disponible pour le moment",
  reward: { success: "Merci d'avoir regardé ! Vos Cœurs ont été ajoutés." },
} satisfies Namespace<'messages'>;
