/*
 * Polish texts for character drafts: the empty list, the delete question and the notice shown when
 * the draft limit is reached.
 */
import type { Namespace } from '../texts';

/**
 * The limit of 30 is part of the sentence, so it must be edited whenever the limit changes.
 */
export default {
  pageTitle: { label: 'Szkice' },
  empty: { label: 'Nie masz jeszcze szkiców' },
  delete: { confirm: 'Usunąć ten szkic?', yes: 'Tak', no: 'Nie' },
  draftToast: {
    title: 'Osiągnięto limit szkiców',
    label1: 'Osiągnąłeś maksymalny limit 30 szkiców.',
    label2: 'Aby zapisać nowy szkic, usuń co najmniej jeden z istniejących.',
    button2: 'Zamknij',
    button1: 'Do szkiców',
  },
} satisfies Namespace<'roleDrafts'>;
