/*
 * Polish wording for writing, unlocking, changing and deleting posts, and for the replies below
 * them. The confirmation popups share the shape title, content and button2, while the gift and
 * rules popups add values through %{...} markers.
 */
import type { Namespace } from '../texts';

/**
 * In postRulePopup the two numbers depend on each other: num1 is the daily free limit and num2 the
 * first paid post, so num2 has to be num1 plus one. With 3 and 4, posts one to three are free and
 * the fourth costs cost1. %{count} appears in three reply texts and must keep its name in each.
 */
export default {
  unlockPopup: {
    title: 'Odblokuj Post',
    content: 'Czy na pewno chcesz odblokować ten post?',
    button2: 'Odblokuj',
  },
  changePopup: { title: 'Zmienić Post', content: 'Czy na pewno chcesz zmienić ten post?', button2: 'Zmień' },
  deletePopup: { title: 'Usuń Post', content: 'Czy na pewno chcesz usunąć ten post?', button2: 'Usuń' },
  welcomeGiftPopup: {
    title: 'Prezent Powitalny',
    content: 'Odbieraj darmowe odblokowania postów w ciągu pierwszych %{days} dni!',
    tips: 'Jutro odbierzesz więcej',
    button: 'Kontynuuj',
  },
  postRulePopup: {
    title: 'Opublikuj Post',
    content: `
    Dzienny limit darmowych postów na każdym koncie to %{num1}.

    Od posta nr %{num2} każdy kolejny kosztuje %{cost1} Serc.
`,
    button2: 'Rozumiem',
  },
  commentSorts: [
    { value: 'latest', label: 'Najnowsze' },
    { value: 'top', label: 'Najlepsze' },
  ],
  label1: 'Niestety, twoja sieć wydaje się niestabilna.',
  label2: 'Spróbuj opublikować ponownie.',
  pageTitle: 'Nowy Post',
  newPostTips: 'Nowe posty. Kliknij, aby odświeżyć.',
  nonewPostTips: 'Brak nowych postów. Najpierw odblokuj.',
  trendingTopic: 'Tematy trendingowe',
  mentionedCharacters: 'Wspomniani postacie',
  createButton: 'Publikuj',
  free: 'Za darmo',
  replyTo: 'Odpowiedź dla',
  viewReplies: 'Zobacz %{count} odpowiedzi',
  hideReplies: 'Ukryj %{count} odpowiedzi',
  totalReplies: '%{count} odpowiedzi',
  replyBtn: 'Odpowiedz',
  inputPlaceHolder: 'Kliknij tutaj, aby coś napisać...',
  notShowAgain: 'Nie pokazuj ponownie',
} satisfies Namespace<'createPost'>;
