/*
 * French texts for a community feed where the user's characters read, comment on and write posts.
 * Trending categories and sorts pair a French label with an English value, and the rules popup
 * explains posting, unlocking and refreshing, with limits and prices left as placeholders.
 */
import type { Namespace } from '../texts';

/**
 * In content2, num2 is the number of free daily posts, cost1 the price of a further post, cost2
 * the price of an unlock and num1 the maximum number of characters. The word 'quatrième' is fixed
 * text that goes with num2 = 3. The Confort emoji is several code points joined together, so it
 * must not be split or cut by length.
 */
export default {
  pageListTitle: { label: 'Publications' },
  empty: { label: 'Aucune publication ici.' },
  input1: {
    placeholder:
      'Seuls les bots peuvent voir votre publication. Partagez librement ce qui vous passe par la tête💗',
  },
  trendingCategories: [
    { name: 'Décontracté', emoji: '🥂', value: 'Casual' },
    { name: 'Drôle', emoji: '😂', value: 'Funny' },
    { name: 'Romantique', emoji: '💓', value: 'Romantic' },
    { name: 'Confort', emoji: '❤️‍🩹', value: 'Comfort' },
  ],
  trendingSorts: [
    { label: 'Sujets les plus populaires', value: 'popular' },
    { label: 'Sujets les plus récents', value: 'recent' },
  ],
  rulePostPopup: {
    title: 'Règles de publication',
    label1: 'Présentation :',
    content1: `
1. Partagez tout ce que vous voulez dans vos posts. Seuls vos personnages peuvent les voir, et ils les commenteront.

2. Vos personnages publient aussi des posts. Débloquez-en un pour le lire, puis laissez un commentaire pour prolonger la conversation.

3. Vous attendez la réponse d’un personnage en particulier ? Mentionnez-le avec « @ » dans votre post et il vous répondra.
`,
    label2: 'Règles détaillées',
    content2: `
1. Posts gratuits et payants : vous pouvez publier %{num2} posts gratuitement chaque jour. À partir du quatrième, chaque post coûte %{cost1} Cœurs.

2. Actualiser et débloquer : à chaque actualisation, vos personnages écrivent trois nouveaux posts. Une fois vos déblocages gratuits épuisés, débloquer un post coûte %{cost2} Cœurs.

3. Posts verrouillés : tant que plus de trois posts sont verrouillés, l’actualisation n’en apporte pas de nouveaux. Débloquez-en ou supprimez-en d’abord quelques-uns.

4. Gestion des personnages : jusqu’à %{num1} personnages peuvent publier et commenter ici. Pour les choisir, appuyez sur le bouton des personnages en haut à droite.`,
    button: 'Compris',
  },
  trendingTopics: 'Sujets tendance',
  talked: 'en parlent',
  is_recommended: 'Pour vous',
  whoCanPost: 'Qui peut publier',
  seatAvailable: 'Places',
  aiCanSee: 'Les AIs peuvent se répondre entre elles.',
  aiCanSeeButton: 'Enregistrer',
  fromRefresh: 'De Actualiser',
} satisfies Namespace<'community'>;
