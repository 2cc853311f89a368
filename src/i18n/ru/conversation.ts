/*
 * Labels a form in Russian for rating a conversation and giving reasons.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Оценка разговора' },
  reason: { label: 'Укажите причины' },
  submitButton: { label: 'Отправить' },
} satisfies Namespace<'conversation'>;
