/*
 * Supplies the Japanese title, reason prompt and submit label for rating a conversation.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '会話を評価' },
  reason: { label: '理由を入力してください' },
  submitButton: { label: '送信' },
} satisfies Namespace<'conversation'>;
