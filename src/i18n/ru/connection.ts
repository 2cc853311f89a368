/*
 * Words a page for choosing which characters stay connected in Russian; label2 and label3 of
 * pageTitle explain that the chosen ones see and answer posts.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: 'Пригласить больше друзей' },
  suggested: { label: 'Рекомендуемые' },
  searchPlaceholder: { label: 'Найти других персонажей' },
  selectAll: { label: 'Выбрать всех' },
  pageTitle: {
    label: 'Мои связи',
    label2: 'С кем вы хотите быть на связи?',
    label3: 'Публикуйте что хотите: те, кого вы выберете, увидят это и смогут ответить.',
  },
  button: { confirm: 'Подтвердить' },
} satisfies Namespace<'connection'>;
