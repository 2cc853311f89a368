import type { ConversationItem } from '@/core/api/chat-records';

type Row = { conv_id: string };

export const without = <Item extends Row>(rows: readonly Item[], { conv_id }: Row) =>
  rows.filter((row) => row.conv_id !== conv_id);

/** For a row that returns after the service refused a change. */
export function placedAt<Item extends Row>(rows: readonly Item[], row: Item, index: number) {
  const others = without(rows, row);
  return [...others.slice(0, index), row, ...others.slice(index)];
}

type Pinnable = Pick<ConversationItem, 'conv_id' | 'is_pinned' | 'last_time'>;

/** A time that cannot be read counts as the oldest. */
const timeOf = (row: Pinnable) => new Date(row.last_time).getTime() || 0;

/** A pin puts the row on top and sorts nothing; an unpin lets it fall into its place among the unpinned rows. */
export function withPinFlipped<Item extends Pinnable>(rows: readonly Item[], row: Item): Item[] {
  const all = placedAt(rows, { ...row, is_pinned: !row.is_pinned }, 0);
  if (!row.is_pinned) return all;
  const loose = all.filter(({ is_pinned }) => !is_pinned).sort((a, b) => timeOf(b) - timeOf(a));
  return [...all.filter(({ is_pinned }) => is_pinned), ...loose];
}
