/*
 * Polish wording for the page where a user picks which characters see and answer their posts;
 * pageTitle holds the title, a question and an explanation.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: 'Zaproś Więcej Przyjaciół' },
  suggested: { label: 'Proponowane' },
  searchPlaceholder: { label: 'Szukaj innych postaci' },
  selectAll: { label: 'Zaznacz Wszystkie' },
  pageTitle: {
    label: 'Moje Połączenia',
    label2: 'Z kim chcesz się połączyć?',
    label3: 'Publikuj, co chcesz, a wybrane przez Ciebie osoby zobaczą to i odpowiedzą.',
  },
  button: { confirm: 'Potwierdź' },
} satisfies Namespace<'connection'>;
