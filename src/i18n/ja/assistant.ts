/*
 * Supplies the Japanese title and empty-list message of a message assistant.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'メッセージアシスタント' },
  empty: { label: 'コメントはまだありません' },
} satisfies Namespace<'assistant'>;
