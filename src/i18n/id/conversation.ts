/*
 * Indonesian text for rating a conversation and giving a reason.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Nilai Percakapan' },
  reason: { label: 'Masukkan alasan Anda' },
  submitButton: { label: 'Kirim' },
} satisfies Namespace<'conversation'>;
