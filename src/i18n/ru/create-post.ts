/*
 * Holds the Russian texts for writing, unlocking, replacing and deleting posts, and for the
 * replies below them. Numbers reach the texts through %{...} names, which have to match the params
 * that ParamsOf derives from the English.
 */
import type { Namespace } from '../texts';

/**
 * postRulePopup.content is a template literal, so its line breaks and leading spaces are part of
 * the text. There num2 is an ordinal with "-го" attached: with num1 3 and num2 4 it says that 3
 * posts a day are free and that payment starts "с 4-го".
 */
export default {
  unlockPopup: {
    title: 'Разблокировать пост',
    content: 'Вы уверены, что хотите разблокировать этот пост?',
    button2: 'Разблокировать',
  },
  changePopup: {
    title: 'Заменить пост',
    content: 'Вы уверены, что хотите заменить этот пост?',
    button2: 'Заменить',
  },
  deletePopup: {
    title: 'Удалить пост',
    content: 'Вы уверены, что хотите удалить этот пост?',
    button2: 'Удалить',
  },
  welcomeGiftPopup: {
    title: 'Подарок приветствия',
    content: 'Получайте бесплатные разблокировки постов в течение первых %{days} дней!',
    tips: 'Завтра можно получить еще',
    button: 'Продолжить',
  },
  postRulePopup: {
    title: 'Опубликовать пост',
    content: `
    С одного аккаунта можно бесплатно публиковать до %{num1} постов в день.

    Начиная с %{num2}-го каждый пост стоит %{cost1} сердец.
`,
    button2: 'Понятно',
  },
  commentSorts: [
    { value: 'latest', label: 'Последние' },
    { value: 'top', label: 'Лучшие' },
  ],
  label1: 'Похоже, соединение нестабильно.',
  label2: 'Попробуйте опубликовать еще раз.',
  pageTitle: 'Новый пост',
  newPostTips: 'Есть новые посты. Обновить?',
  nonewPostTips: 'Новых постов нет. Разблокируйте прежние.',
  trendingTopic: 'Популярные темы',
  mentionedCharacters: 'Упомянутые персонажи',
  createButton: 'Опубликовать',
  free: 'Бесплатно',
  replyTo: 'Ответ для',
  viewReplies: 'Показать ответы (%{count})',
  hideReplies: 'Скрыть ответы (%{count})',
  totalReplies: 'Ответов: %{count}',
  replyBtn: 'Ответить',
  inputPlaceHolder: 'Напишите что-нибудь...',
  notShowAgain: 'Больше не показывать',
} satisfies Namespace<'createPost'>;
