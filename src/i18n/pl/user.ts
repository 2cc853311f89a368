/*
 * Holds the Polish texts of a creator's profile page, including the block confirmation and the
 * notice for a permanently banned user. In tabs, label is display text while 'role-created' is an
 * identifier that stays untranslated.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Twórca' },
  follower: { label: 'Obserwujący' },
  tabs: [{ label: 'postacie', value: 'role-created' }],
  block: {
    label: 'Zablokuj',
    title: 'Zablokować tego użytkownika?',
    content:
      'Czy na pewno chcesz zablokować tego użytkownika? Nie zobaczysz już żadnych stworzonych przez niego treści.',
    button1: 'Anuluj',
    button2: 'Tak',
  },
  userBanned:
    'Ten użytkownik został zablokowany na stałe z powodu utworzenia postaci, która narusza zasady społeczności.',
  showBtn: 'Pokaż',
  hideBtn: 'Ukryj',
} satisfies Namespace<'user'>;
