/*
 * Holds the Russian texts for a character's memory: listing, adding, editing and deleting entries,
 * buying more slots, and two variants of the popup that explains the rules. The variants differ in
 * how they state the slots, one by level of affection and the other by a free number per
 * character.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} means something different from text to text: the character in buyMemoryToast,
 * deleteToast and inputPlaceHolder, the price in popupConfigB.label3, and the character limit in
 * formFieldLength, where 500 gives "Не более 500 символов". popupConfigA.label2 uses memSlot and
 * memoryCost instead. The numeric values under popupConfigB.options are codes and must agree with
 * the English.
 */
export default {
  pageTitle: { label: 'Память' },
  empty: {
    label: 'Память персонажа пока пуста. \nНажмите +, чтобы добавить воспоминание, или перейдите в чат.',
  },
  options: [
    { label: 'Все', value: 'all' },
    { label: 'Важное', value: 'important' },
  ],
  popover: [
    { label: 'Изменить', value: 'edit' },
    { label: 'Удалить', value: 'delete' },
  ],
  buyMemoryToast: {
    label: 'Купить новую ячейку памяти? Она будет доступна только персонажу %{MYCODE}.',
    button: 'Да',
  },
  remainToast: { label1: 'Изменения в памяти не сохранятся. Выйти? ', button1: 'Да', button2: 'Отмена' },
  deleteToast: {
    label: 'Это воспоминание будет удалено из памяти персонажа %{MYCODE}. Удалить? ',
    button1: 'Да',
    button2: 'Отмена',
  },
  popupConfigB: {
    title: 'Память',
    label1: '1. Память пополняется из ваших чатов. Вы можете изменять воспоминания и добавлять новые.',
    label2: '2. Число ячеек памяти зависит от уровня привязанности персонажа:',
    label3: '3. Новую ячейку памяти можно купить за %{MYCODE} сердец.',
    button: 'Понятно',
    options: [
      { label: '🙂 Знакомый', value: 3 },
      { label: '🧑‍🤝‍🧑 Друг', value: 6 },
      { label: '💓 Симпатия', value: 9 },
      { label: '🌹 Любовник', value: 12 },
      { label: '💍 Партнер', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'Память',
    label1: '1. Память пополняется из ваших чатов. Вы можете изменять воспоминания и добавлять новые.',
    label2:
      '2. Бесплатных ячеек памяти у каждого персонажа: %{memSlot}. Новую ячейку можно купить за %{memoryCost} сердец.',
    button: 'Понятно',
  },
  addToImportant: 'Добавить в важное',
  removeFromImportant: 'Убрать из важного',
  inputPlaceHolder:
    'Добавьте всё, что %{MYCODE} должен запомнить. Слишком подробный и сложный текст %{MYCODE} может не понять.',
  createTitle: 'Добавить в память',
  editTitle: 'Изменить память',
  formButton: 'Готово',
  formFieldLength: 'Не более %{MYCODE} символов',
  memoryFullToast:
    'Память заполнена. Новые воспоминания не сохраняются. Измените прежние или купите новую ячейку.',
  remainingMemory: 'Воспоминания',
} satisfies Namespace<'memory'>;
