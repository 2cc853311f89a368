/*
 * Holds the French labels for editing a profile, along with the results of redeeming a gift code.
 */
import type { Namespace } from '../texts';

/**
 * The giftCode group separates invalid, used, expired and exhausted codes so the user learns which
 * one applies. With field Pseudo and length 20, fieldMaxLength asks for fewer than 20 characters.
 */
export default {
  pageTitle: { label: 'Profil' },
  avatar: { label: 'Avatar' },
  gender: { label: "Comment souhaitez-vous qu'on vous désigne ?" },
  submitButton: { label: 'Enregistrer' },
  nickname: { label: 'Pseudo', placeholder: 'Votre nom' },
  introduction: { label: 'Introduction', placeholder: "Ce texte s'affichera sur votre profil." },
  giftCode: {
    invalidCodeError: "Ce code n'est pas valide.",
    alreadyUsedError: 'Ce code a déjà été utilisé.',
    expiredError: 'Ce code a expiré.',
    limitError: "Ce code a atteint sa limite d'utilisation.",
    successToast: 'Le code a bien été utilisé.',
  },
  fieldMaxLength: 'Le champ « %{field} » doit compter moins de %{length} caractères.',
} satisfies Namespace<'editProfile'>;
