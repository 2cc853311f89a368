/*
 * Italian texts for saved character drafts, covering deletion and the notice that the limit of 30,
 * typed in label1, is reached.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Bozze' },
  empty: { label: 'Ancora nessuna bozza' },
  delete: { confirm: 'Eliminare questa bozza?', yes: 'Sì', no: 'No' },
  draftToast: {
    title: 'Limite di bozze raggiunto',
    label1: 'Hai raggiunto il limite massimo di 30 bozze.',
    label2: 'Per salvare questa nuova bozza, eliminane una o più tra quelle esistenti.',
    button2: 'Chiudi',
    button1: 'Vai alle bozze',
  },
} satisfies Namespace<'roleDrafts'>;
