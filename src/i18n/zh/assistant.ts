/*
 * Traditional Chinese title and empty-state text for the message assistant.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '訊息小助手' },
  empty: { label: '目前沒有留言' },
} satisfies Namespace<'assistant'>;
