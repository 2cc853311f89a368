/*
 * Italian texts for choosing which characters to connect with; pageTitle groups the heading, the
 * question and an explanation of who sees posts.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: 'Invita altri amici' },
  suggested: { label: 'Suggeriti' },
  searchPlaceholder: { label: 'Cerca altri personaggi' },
  selectAll: { label: 'Seleziona tutti' },
  pageTitle: {
    label: 'Le mie connessioni',
    label2: 'Con chi vuoi connetterti?',
    label3: 'Pubblica liberamente: chi scegli potrà vedere i tuoi post e rispondere.',
  },
  button: { confirm: 'Conferma' },
} satisfies Namespace<'connection'>;
