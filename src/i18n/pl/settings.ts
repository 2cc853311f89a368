/*
 * Polish row labels for the account settings, including account deletion and the app version.
 */
import type { Namespace } from '../texts';

/**
 * delete is a reserved word, yet valid as a property name.
 */
export default {
  pageTitle: { label: 'Ustawienia Konta' },
  email: { label: 'Adres E-mail' },
  userId: { label: 'ID Użytkownika' },
  userName: { label: 'Nazwa Użytkownika' },
  delete: { label: 'Usuń Konto' },
  version: { label: 'Wersja Aplikacji' },
  age: { label: 'Wiek' },
  genderPreference: { label: 'Preferencja Płci' },
} satisfies Namespace<'settings'>;
