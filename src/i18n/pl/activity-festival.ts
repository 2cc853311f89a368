/*
 * Polish wording for a Valentine's event in which users read street interviews with characters,
 * covering the rules popup, the character picker and the interview's own headings.
 */
import type { Namespace } from '../texts';

/**
 * The dates 13.02 – 25.02 and the allowance of one free interview are fixed words in the rules,
 * without markers, so a changed event needs a new text. The three interview labels ending in a
 * colon are meant to stand before a value.
 */
export default {
  rules: {
    title: 'Specjalne Wydarzenie Walentynkowe',
    content: `Co powie Twoja ulubiona postać w walentynkowym wywiadzie — w dziesięciu odpowiedziach prosto z serca?

1. W czasie wydarzenia (13.02 – 25.02) każdy użytkownik może za darmo obejrzeć wywiad z jedną postacią.
2. Obejrzany wywiad zostaje zapisany. Wybierz tę samą postać, aby zobaczyć go ponownie.
3. Po zakończeniu wydarzenia nie można odblokowywać nowych wywiadów, ale odblokowane pozostają dostępne.`,
    button: 'Rozumiem',
  },
  pageTitle: 'Wywiad uliczny na Walentynki',
  interviewee: 'Rozmówca',
  view: 'Zobacz',
  activityActive: 'Porozmawiaj z co najmniej 1 postacią, aby zobaczyć wywiad z nią.',
  activityEnd: 'To wydarzenie już się zakończyło. Wypatruj kolejnego!',
  interviewTime: 'Czas wywiadu:',
  interviewLocation: 'Miejsce wywiadu:',
  interviewInterviewee: 'Rozmówca:',
  selectCharacter: 'Wybierz postać',
  confirmBtn: 'Potwierdź',
  afterword: 'Posłowie',
} satisfies Namespace<'activityFestival'>;
