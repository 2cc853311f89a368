/*
 * Holds the Russian texts for creating and editing the user's own persona.
 */
import type { Namespace } from '../texts';

/**
 * Entries such as name and gender are groups, so their text is reached one step deeper, as in
 * persona.name.label, while setDefault is itself a text.
 */
export default {
  pageTitle: { label: 'Моя личность' },
  createTitle: { label: 'Создать личность' },
  editTitle: { label: 'Изменить личность' },
  deleteButton: { label: 'Удалить' },
  editButton: { label: 'Изменить' },
  submitButton1: { label: 'Готово' },
  submitButton2: { label: 'Создать' },
  submitButton3: { label: 'Обновить' },
  name: { label: 'Ваше имя' },
  gender: { label: 'Пол' },
  avatar: { label: 'Аватар персоны' },
  default: { label: 'По умолчанию' },
  prompt: {
    label: 'О себе',
    placeholder: 'Напишите всё, что персонажу стоит о вас знать.',
    age: 'Возраст',
    appearance: 'Внешность',
    personality: 'Личность',
  },
  setDefault: 'По умолчанию для всех чатов',
} satisfies Namespace<'persona'>;
