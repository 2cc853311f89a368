/*
 * Lets the user pick the characters that may post and set one switch in the footer, both sent
 * together on confirm. The state last known from the service is filled page by page and replaced
 * after a successful save, while an unsaved change of the switch is held apart. A failed save
 * leaves the sheet open with that change intact.
 */
import { useState } from 'react';

import { getAffinityLabelByScore } from '@/core/affinity';
import { triggerEvent } from '@/core/analytics';
import { connectRoleApi, getRoleConnectCandidateApi } from '@/core/api/post';
import { NEW_VERSION_POSTS_MAX_CHARACTERS, type CircleCandidate } from '@/core/api/post-records';
import { sayFailed } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Radio } from '@/ui/form/radio';
import { countedPage } from '@/ui/lists/counted-page';
import { PickerSheet } from '@/ui/popups/picker-sheet';

const PAGE_SIZE = 10;

/** Chooses the characters that post in the feed. */
export function CharacterCircleSheet({ visible, onCancel }: { visible: boolean; onCancel: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // As the service has it. It stands in when a later opening fails to load.
  const [saved, setSaved] = useState<{ rows: CircleCandidate[]; canAiSee: boolean }>();
  // Undefined means untouched, so false is a real choice.
  const [flipped, setFlipped] = useState<boolean>();
  const rows = saved?.rows ?? [];
  // The user's change wins, then the service's value, then true until something has loaded. With
  // ?? a flipped false still beats a saved true.
  const canAiSee = flipped ?? saved?.canAiSee ?? true;

  const load = async (page: number) => {
    const paging = { page, pageSize: PAGE_SIZE };
    const { code, data } = await getRoleConnectCandidateApi(paging);
    // If page 1 fails, the rows already held are shown and paging ends there. A later page that
    // fails gives undefined.
    if (code !== 0 || !data) return page === 1 && saved ? { items: rows, ended: true } : undefined;
    const items = data.items ?? [];
    // Page 1 replaces everything; later pages only append ids not yet held. If ten rows are held
    // and the next page repeats one of them among its ten, nine are added.
    setSaved((before) =>
      page > 1 && before
        ? { ...before, rows: [...before.rows, ...items.filter(({ id }) => !holds(before.rows, id))] }
        : { rows: items, canAiSee: data.canAiSee },
    );
    return countedPage(paging, items, data.total);
  };

  const close = () => {
    setFlipped(undefined);
    onCancel();
  };

  const connectRole = async (marked: readonly CircleCandidate[]) => {
    void triggerEvent('postchar_save');
    if (!marked.length) return;
    // Sets the flag anew on each held row, so a row that was unmarked loses it.
    const wished = rows.map((row) => ({ ...row, is_chosen: holds(marked, row.id) }));
    // In the list's order; a pull-down may have dropped the page of a marked row.
    const roleIds = [...new Set([...wished.filter((row) => row.is_chosen), ...marked].map(({ id }) => id))];
    // The whole choice is sent, not the changes. With a, b held and b, a, z marked, roleIds is a,
    // b, z.
    const { code } = await connectRoleApi({ roleIds, canAiSee });
    if (code !== 0) return sayFailed();
    // Saved takes the new switch value before close drops the flipped one, so the next opening
    // shows what was sent.
    setSaved({ rows: wished, canAiSee });
    close();
  };

  const onToggleChecked = (isOn: boolean) => {
    void triggerEvent('postchar_comment');
    setFlipped(isOn);
  };

  return (
    <PickerSheet<CircleCandidate>
      visible={visible}
      title={localize('community.whoCanPost')}
      subtitle={(count) =>
        `${localize('community.seatAvailable')} ${count}/${NEW_VERSION_POSTS_MAX_CHARACTERS}`
      }
      load={load}
      idOf={(row) => row.id}
      rowOf={(row) => ({
        avatar: row.role_avatar_full,
        name: row.role_name,
        note: row.is_recommended
          ? localize('community.is_recommended')
          : getAffinityLabelByScore(row.total_score, localize),
      })}
      chosen={rows.filter((row) => row.is_chosen)}
      max={NEW_VERSION_POSTS_MAX_CHARACTERS}
      footer={
        <Radio
          label={localize('community.aiCanSee')}
          checked={canAiSee}
          onChecked={onToggleChecked}
          activeColor={theme.colors.brandFill}
        />
      }
      confirmTitle={localize('community.aiCanSeeButton')}
      onConfirm={connectRole}
      onCancel={close}
    />
  );
}

/**
 * Compares ids, since wished and saved hold copies and a marked row need not be the same object.
 */
const holds = (rows: readonly CircleCandidate[], id: string) => rows.some((row) => row.id === id);
