/*
 * Supplies the Japanese title, empty message, delete label and message label for favorites.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'お気に入り' },
  empty: { label: 'お気に入りはまだありません' },
  deleteBtn: { label: '削除' },
  dialoges: { label: 'メッセージ' },
} satisfies Namespace<'favorites'>;
