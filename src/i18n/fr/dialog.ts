/*
 * Collects the French wording of the app's dialogs, grouped by dialog so that a caller takes one
 * group and reads its title, labels and buttons. The numbers in the keys only tell strings apart
 * and do not fix a role: button1 declines in chatHistoryDelete, confirms in inviteCode and leads
 * to buying hearts in chatModal. Some sentences are split over consecutive labels, so those labels
 * must be shown in order. Limits such as 3 conversations, 7 days and 18 years are written into the
 * text rather than passed in, so a changed rule has to be edited here by hand.
 */
import type { Namespace } from '../texts';

export default {
  appStore: {
    title: 'Vous aimez Kivotalk ?',
    subTitle: '!Votre avis compte pour nous',
    giveFeedback: 'Donner mon avis',
    rate5Stars: 'Donner 5 étoiles',
  },
  picker: { button1: 'Annuler', button2: 'Confirmer' },
  newVersion: { button1: 'Mettre à jour', button2: 'Plus tard' },
  chatBrank: {
    title: 'Commencer un nouveau chat ?',
    label1: "L'historique d'un personnage est limité à 3 conversations. Pour en débloquer plus, passez à",
    label2: "l'abonnement Kivotalk Pro ou Ultra",
    label3: '. Appuyez sur le bouton ci-dessous pour découvrir les offres.',
    button1: 'Non, merci',
    button2: 'Voir les offres',
    label4: "L'historique d'un personnage est limité à 3 conversations.",
    button3: 'Compris',
  },
  chatContext: {
    title: 'Pour les abonnés Pro et Ultra',
    label1: "Seuls les titulaires d'un ",
    label2: 'abonnement Kivotalk Pro ou Ultra',
    label3:
      ' peuvent utiliser ces fonctionnalités. Appuyez sur le bouton ci-dessous pour voir votre abonnement.',
    button1: 'Non, merci',
    button2: 'Voir les offres',
  },
  chatHistoryDelete: {
    title: "Supprimer l'historique des conversations",
    label1:
      "Après la suppression, la mémoire, l'affinité et l'historique seront perdus. Voulez-vous vraiment supprimer ces messages ?",
    button1: 'Non',
    button2: 'Supprimer',
  },
  chatSettings: {
    title: 'Longueur des réponses et mémoire',
    label1: 'Longueur maximale des réponses',
    label2:
      "C'est la longueur de la plus longue réponse que l'IA peut écrire. Plus la limite est élevée, plus l'IA peut vous en dire en un seul message.",
    label3: 'Longueur maximale des réponses',
    label4:
      "C'est la part de votre conversation dont l'IA se souvient. Avec plus de mémoire, l'IA peut revenir sur des messages plus anciens.",
  },
  deleteAccount: {
    title: 'Confirmez-vous ?',
    label1: 'Cette action est irréversible.',
    label2:
      'Vous perdrez toutes les données de votre compte : personnages, historique des conversations, abonnés, etc.',
    label3: 'Pour confirmer, saisissez votre identifiant (à copier dans les paramètres du compte)',
    label4: 'Note: After deleting your account, you cannot register with the same account within 7 days.',
    button1: 'Annuler',
    button2: 'Supprimer',
    placeholder: 'Votre identifiant',
    errorToast1: 'Veuillez saisir votre identifiant',
  },
  inviteCode: {
    title: "Saisir un code d'invitation",
    label1: "Saisissez le code d'invitation que vous avez reçu.",
    label2: "Chaque utilisateur ne peut être invité qu'une seule fois.",
    button1: 'Confirmer',
  },
  chatReset: {
    title: 'Réinitialiser le chat',
    label1:
      "Après la réinitialisation, toute la mémoire, l'affinité et l'historique seront supprimés, et votre persona par défaut sera rétabli. Voulez-vous vraiment réinitialiser le chat ?",
    button1: 'Non',
    button2: 'Réinitialiser',
  },
  chatModal1: {
    title: "Vous n'avez plus de Cœurs.",
    label1: '',
    label2:
      'Connectez-vous demain pour recevoir votre récompense quotidienne gratuite, ou achetez des Cœurs pour continuer à chatter.',
    button1: 'Obtenir des Cœurs',
    button2: 'Voir la récompense du jour',
  },
  chatModal: {
    title: "Vous n'avez plus de Cœurs 😭",
    label1:
      'Connectez-vous demain pour recevoir votre récompense quotidienne gratuite, ou achetez des Cœurs pour continuer à chatter ! ✨',
    button1: 'Obtenir des Cœurs',
  },
  affinity: {
    affinity: '❤️‍🔥Affinité',
    beta: 'Beta',
    label: "Vos mots influencent l'humeur du personnage et son affection pour vous",
    chatButton: 'Terminé',
    label2: '❤️Affinité',
    label3: 'Le personnage réagit à vos mots par des emojis, selon son humeur',
    label4: 'Quel plaisir de vous rencontrer',
  },
  messageEdit: { button1: 'Annuler', button2: 'Modifier' },
  mentionPopup: {
    button: 'Confirmer',
    label1: 'Qui voulez-vous mentionner avec @ ?',
    label2: 'Les personnages mentionnés avec @ répondront à coup sûr à votre publication.',
  },
  checkAgeModal: {
    button: 'Confirmer',
    title11: 'Avertissement sur le contenu',
    label11:
      'Certains contenus peuvent être explicites et sont réservés aux adultes. Ils ne conviennent pas aux moins de 18 ans.',
    title22: 'Contenu limité',
    label22:
      "Certaines fonctionnalités et certains contenus ne vous sont pas accessibles en raison de restrictions d'âge.",
    label33: 'Cela nous aide à protéger les moins de 18 ans.',
    label44: "J'ai 18 ans ou plus",
    label55: 'En continuant, vous acceptez les',
    label66: "Conditions d'utilisation",
    label77: "Non, j'ai 18 ans ou plus",
    label88: '(EULA)\u00a0',
  },
  regsiterLimit: {
    title: "À propos de l'inscription",
    label1: 'Votre ancien compte a été supprimé. Veuillez attendre 7 jours avant de vous réinscrire.',
    button1: 'OK',
  },
  giftCode: {
    title: 'Saisir un code cadeau',
    label1:
      "Saisissez le code cadeau que vous avez reçu. Suivez-nous sur {{link_discord}} ou {{link_x}} pour en obtenir d'autres.",
    label2: "Chaque code cadeau n'est valable qu'une fois par utilisateur.",
    button1: 'Confirmer',
  },
} satisfies Namespace<'dialog'>;
