/*
 * Words the chat history with a character in Russian, including the results of renaming a chat.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'История чата' },
  empty: { label: 'Здесь пока ничего нет', btnTxt: 'Начать чат' },
  editTitle: 'Изменить название',
  updateTitleSuccess: 'Название изменено',
  updateTitleError: 'Не удалось изменить название',
} satisfies Namespace<'roleChatHistory'>;
