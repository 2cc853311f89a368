/*
 * Offers characters to mention in a picker and returns the ticked ones as full records. The loaded
 * rows are kept here as well, because confirming filters them by the ticked ids: with rows A, B, C
 * and ticks C, A the result is A, C. A ticked character that is not among the rows drops out.
 */
import { useState } from 'react';

import { getConnectRoleApi } from '@/core/api/post';
import type { MentionCandidate } from '@/core/api/post-records';
import { useLocalize } from '@/i18n/use-localize';
import { pageOfReply } from '@/ui/lists/page-of-reply';
import { PickerSheet } from '@/ui/popups/picker-sheet';

interface MentionSheetProps {
  visible: boolean;
  /** Ticked at each opening. */
  activeValue: readonly MentionCandidate[];
  /** Gets the ticked characters in the order of the list. */
  onConfirm: (mentions: readonly MentionCandidate[]) => void;
  onCancel: () => void;
}

export function MentionSheet({ visible, activeValue, onConfirm, onCancel }: MentionSheetProps) {
  const localize = useLocalize();
  const [rows, setRows] = useState<readonly MentionCandidate[]>([]);
  // If a reply gives no page, rows from an earlier load are offered again as a finished list.
  // Without any, undefined tells the picker that there is no page.
  const load = async () => {
    const page = pageOfReply(await getConnectRoleApi(), true);
    if (page) setRows(page.items);
    return page ?? (rows.length ? { items: rows, ended: true } : undefined);
  };
  return (
    <PickerSheet<MentionCandidate>
      visible={visible}
      title={localize('dialog.mentionPopup.label1')}
      subtitle={() => localize('dialog.mentionPopup.label2')}
      load={load}
      idOf={(row) => row.id}
      rowOf={(row) => ({ avatar: row.role_avatar_full, name: row.role_name, text: row.introduction })}
      chosen={activeValue}
      emptyText={localize('profile.emptyCharacter.label')}
      onConfirm={(ticked) => onConfirm(rows.filter((row) => ticked.some(({ id }) => id === row.id)))}
      onCancel={onCancel}
    />
  );
}
