/*
 * Indonesian text for an assistant message page: its title and its empty state.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Pesan Asisten' },
  empty: { label: 'Belum ada komentar di sini' },
} satisfies Namespace<'assistant'>;
