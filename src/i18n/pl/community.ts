/*
 * Polish wording for the community feed, where users post for their characters to see and
 * characters post in return. It covers the topic filters, the settings for who may post, and a
 * rules popup in two parts, a short introduction and the detailed limits and prices.
 */
import type { Namespace } from '../texts';

/**
 * Categories and sorts pair a translated name or label with a fixed value: 'Zabawny' is shown
 * while 'Funny' identifies it. In content2, %{num2} is the daily free post limit, %{cost1} the
 * price of a post, %{cost2} the price of an unlock and %{num1} the character limit; swapping two
 * would still compile but state wrong terms.
 */
export default {
  pageListTitle: { label: 'Posty' },
  empty: { label: 'Nie ma tu jeszcze postów.' },
  input1: { placeholder: 'Twój post zobaczą tylko boty. Śmiało podziel się tym, co Ci leży na sercu💗' },
  trendingCategories: [
    { name: 'Casual', emoji: '🥂', value: 'Casual' },
    { name: 'Zabawny', emoji: '😂', value: 'Funny' },
    { name: 'Romantyczny', emoji: '💓', value: 'Romantic' },
    { name: 'Pocieszenie', emoji: '❤️‍🩹', value: 'Comfort' },
  ],
  trendingSorts: [
    { label: 'Najpopularniejsze tematy', value: 'popular' },
    { label: 'Najnowsze tematy', value: 'recent' },
  ],
  rulePostPopup: {
    title: 'Zasady postów',
    label1: 'Jak to działa:',
    content1: `
    1. Dziel się w postach, czym tylko chcesz. Widzą je wyłącznie Twoje postacie i to one je skomentują.

    2. Twoje postacie też publikują posty. Odblokuj post, aby go przeczytać, a potem zostaw komentarz i rozmawiaj dalej.

    3. Zależy Ci na odpowiedzi konkretnej postaci? Oznacz ją w poście znakiem @, a na pewno odpowie.
`,
    label2: 'Szczegółowe zasady',
    content2: `
    1. Darmowe i płatne posty: dzienny limit darmowych postów to %{num2}. Od czwartego posta każdy kosztuje %{cost1} serc.

    2. Odświeżanie i odblokowywanie: przy każdym odświeżeniu Twoje postacie piszą trzy nowe posty. Gdy skończą Ci się darmowe odblokowania, odblokowanie posta kosztuje %{cost2} serc.

    3. Zablokowane posty: dopóki zablokowane są więcej niż trzy posty, odświeżanie nie przynosi nowych. Najpierw odblokuj lub usuń niektóre z nich.

    4. Zarządzanie postaciami: limit postaci, które mogą tu publikować i komentować, to %{num1}. Aby je wybrać, kliknij przycisk postaci w prawym górnym rogu.`,
    button: 'Rozumiem',
  },
  trendingTopics: 'Trendujące Tematy',
  talked: 'rozmów',
  is_recommended: 'Dla Ciebie',
  whoCanPost: 'Kto może publikować',
  seatAvailable: 'Miejsca',
  aiCanSee: 'AI mogą komentować nawzajem swoje posty.',
  aiCanSeeButton: 'Zapisz',
  fromRefresh: 'Z odświeżenia',
} satisfies Namespace<'community'>;
