/*
 * Provides the German texts for character drafts, including deletion and the draft limit.
 */
import type { Namespace } from '../texts';

/**
 * The limit of 30 is written into label1, not passed in, so a changed limit needs a new text.
 */
export default {
  pageTitle: { label: 'Entwürfe' },
  empty: { label: 'Noch keine Entwürfe' },
  delete: { confirm: 'Diesen Entwurf löschen?', yes: 'Ja', no: 'Nein' },
  draftToast: {
    title: 'Entwurfslimit erreicht',
    label1: 'Sie haben die Höchstzahl von 30 Entwürfen erreicht.',
    label2: 'Bitte löschen Sie mindestens einen Entwurf, um diesen neuen zu speichern.',
    button2: 'Schließen',
    button1: 'Zu Entwürfen',
  },
} satisfies Namespace<'roleDrafts'>;
