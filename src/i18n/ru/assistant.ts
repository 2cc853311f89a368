/*
 * Holds the Russian title and empty-list text of a message assistant.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Ассистент Сообщений' },
  empty: { label: 'Комментариев пока нет' },
} satisfies Namespace<'assistant'>;
