/*
 * Words a feedback form in Russian, covering the message, an attachment, contact details and
 * whether a reply is wanted.
 */
import type { Namespace } from '../texts';

/**
 * tabs holds the yes and no answers and tab2s the kinds of feedback; their labels can change
 * freely, but each value is a code.
 */
export default {
  pageTitle: { label: 'Обратная связь' },
  info: { label: 'Ваши контакты' },
  submitButton: { label: 'Отправить' },
  attachment: { label: 'Вложение' },
  reason: {
    label: 'Что вы хотите нам сказать?',
    placeholder: 'Напишите здесь свой отзыв — ваше мнение очень важно для нас! 🌟',
  },
  feedback: {
    label: 'Вам нужен ответ от Kivotalk?',
    placeholder: 'Как с вами связаться (Discord/почта/другое)',
  },
  tabs: [
    { label: 'Да', value: 'yes' },
    { label: 'Нет', value: 'no' },
  ],
  tab2s: [
    { label: '🐛 Ошибки', value: 'bugs' },
    { label: '🙋 Предложения', value: 'suggestion' },
    { label: 'Другое', value: 'others' },
    { label: 'Подписка', value: 'subscription' },
  ],
  errorToast1: 'Заполните все обязательные поля.',
} satisfies Namespace<'survey'>;
