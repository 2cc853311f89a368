/*
 * Supplies the German texts of the `user` namespace: a page title, one tab, a dialog for blocking
 * and a ban notice. `satisfies` checks the object against `Namespace<'user'>` but keeps its own
 * inferred type. The tab's `value` is a code, so only its `label` is translated.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Ersteller' },
  follower: { label: 'Follower' },
  tabs: [{ label: 'Charaktere', value: 'role-created' }],
  block: {
    label: 'Blockieren',
    title: 'Diesen Nutzer blockieren?',
    content: 'Möchten Sie diesen Nutzer wirklich blockieren? Sie sehen dann keine Inhalte mehr von ihm.',
    button1: 'Abbrechen',
    button2: 'Ja',
  },
  userBanned:
    'Dieser Nutzer wurde dauerhaft gesperrt, weil er einen Charakter erstellt hat, der gegen die Community-Richtlinien verstößt.',
  showBtn: 'Anzeigen',
  hideBtn: 'Ausblenden',
} satisfies Namespace<'user'>;
