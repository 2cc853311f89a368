/*
 * Holds the Dutch texts for listing and deleting drafts.
 */
import type { Namespace } from '../texts';

/**
 * The limit of 30 is typed into label1. button2 is listed before button1, so go by key, not
 * position.
 */
export default {
  pageTitle: { label: 'Concepten' },
  empty: { label: 'Nog geen concepten' },
  delete: { confirm: 'Dit concept verwijderen?', yes: 'Ja', no: 'Nee' },
  draftToast: {
    title: 'Conceptlimiet bereikt',
    label1: 'U hebt het maximum van 30 concepten bereikt.',
    label2: 'Verwijder één of meer van uw concepten om dit nieuwe concept op te slaan.',
    button2: 'Sluiten',
    button1: 'Naar concepten',
  },
} satisfies Namespace<'roleDrafts'>;
