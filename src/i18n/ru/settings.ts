/*
 * Labels the rows of the account settings page in Russian; every entry is a group, so a path ends
 * in label, as in settings.email.label.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Настройки аккаунта' },
  email: { label: 'Электронная почта' },
  userId: { label: 'Идентификатор' },
  userName: { label: 'Имя пользователя' },
  delete: { label: 'Удалить аккаунт' },
  version: { label: 'Версия приложения' },
  age: { label: 'Возраст' },
  genderPreference: { label: 'Предпочтение пола' },
} satisfies Namespace<'settings'>;
