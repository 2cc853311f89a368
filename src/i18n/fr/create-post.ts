/*
 * French texts for writing posts and replying to them, with popups that confirm unlocking,
 * changing or deleting a post. Amounts, days and reply counts are %{...} placeholders filled in at
 * run time.
 */
import type { Namespace } from '../texts';

/**
 * In postRulePopup num1 is the free daily quota and num2 the first paid post, so num2 must be num1
 * + 1: with 3 free posts, payment starts at post 4. The community texts use the same two names for
 * other quantities, so values can't be shared by name. The four-space indentation inside that
 * content is part of the string.
 */
export default {
  unlockPopup: {
    title: 'Débloquer le Post',
    content: 'Voulez-vous vraiment débloquer ce post ?',
    button2: 'Débloquer',
  },
  changePopup: {
    title: 'Changer le Post',
    content: 'Voulez-vous vraiment changer ce post?',
    button2: 'Changer',
  },
  deletePopup: {
    title: 'Supprimer le Post',
    content: 'Voulez-vous vraiment supprimer ce post?',
    button2: 'Supprimer',
  },
  welcomeGiftPopup: {
    title: 'Cadeau de bienvenue',
    content: 'Recevez des crédits gratuits pour débloquer des posts pendant les %{days} premiers jours!',
    tips: "Réclamez-en d'autres demain",
    button: 'Continuer',
  },
  postRulePopup: {
    title: 'Publier le Post',
    content: `
    Chaque compte peut publier gratuitement jusqu’à %{num1} posts par jour.

    À partir du post n° %{num2}, chaque post supplémentaire coûte %{cost1} Cœurs.
`,
    button2: 'Compris',
  },
  commentSorts: [
    { value: 'latest', label: 'Plus récent' },
    { value: 'top', label: 'Les plus populaires' },
  ],
  label1: 'Désolé, votre connexion semble instable.',
  label2: 'Veuillez réessayer de publier.',
  pageTitle: 'Nouveau Post',
  newPostTips: 'Nouveaux posts. Appuyez pour actualiser.',
  nonewPostTips: "Aucun nouveau post. Débloquez-en d'abord.",
  trendingTopic: 'Sujets tendance',
  mentionedCharacters: 'Personnages mentionnés',
  createButton: 'Publier',
  free: 'Gratuit',
  replyTo: 'En réponse à',
  viewReplies: 'Voir %{count} réponses',
  hideReplies: 'Masquer %{count} réponses',
  totalReplies: '%{count} réponses',
  replyBtn: 'Répondre',
  inputPlaceHolder: 'Appuyez ici pour écrire...',
  notShowAgain: 'Ne plus afficher',
} satisfies Namespace<'createPost'>;
