/*
 * Fits the shared picker sheet to the forum's two choices, several characters or a single persona.
 * Each picker supplies a paged search and a mapping from record to row, and turns what the sheet
 * confirms into the value that the form keeps.
 */
import { useRef } from 'react';

import { searchSersonaApi } from '@/core/api/forum';
import type { ForumPersona, ForumRole } from '@/core/api/forum-records';
import { searchTalkedRoleApi } from '@/core/api/role';
import { useLocalize } from '@/i18n/use-localize';
import { PickerSheet } from '@/ui/popups/picker-sheet';

import { FORUM_CHARACTER_MAX_LENGTH } from '../constants';
import { forumPage, pageRequest } from '../paging';

interface PickerProps<Value> {
  visible: boolean;
  activeValue: Value;
  onConfirm: (value: Value) => void;
  onCancel: () => void;
}

const idOf = ({ id }: { id: string }) => id;

export function ForumCharacterPicker({ activeValue, onConfirm, ...sheet }: PickerProps<ForumRole[]>) {
  const localize = useLocalize();
  // The ids of the rows loaded so far, in order. A ref is enough, as they are read on confirming
  // and not while drawing.
  const listed = useRef<string[]>([]);
  const load = async (page: number, searchContent: string) => {
    const rows = forumPage(page, await searchTalkedRoleApi({ ...pageRequest(page), searchContent }));
    // Page 1 starts a new list, so ids of an earlier search go; later pages are appended. A page
    // without rows to give leaves the list alone.
    if (rows) listed.current = [...(page > 1 ? listed.current : []), ...rows.items.map(idOf)];
    return rows;
  };
  // In the order of the rows; those that a search hides come first.
  const inRowOrder = (a: ForumRole, b: ForumRole) =>
    listed.current.indexOf(a.id) - listed.current.indexOf(b.id);
  // Confirming sorts a copy, since sort works in place. With rows a, b, c and the choice c, x, a,
  // the hidden x has index -1 and the result is x, a, c.
  return (
    <PickerSheet<ForumRole>
      {...sheet}
      title={localize('forum.searchTitle2')}
      searchPlaceholder={localize('forum.searchPlaceholder2')}
      confirmTitle={localize('forum.searchBtn')}
      load={load}
      idOf={idOf}
      rowOf={({ name, avatar_full, introduction }) => ({ name, avatar: avatar_full, text: introduction })}
      max={FORUM_CHARACTER_MAX_LENGTH}
      chosen={activeValue}
      onConfirm={(roles) => onConfirm([...roles].sort(inRowOrder))}
    />
  );
}

const loadPersonas = async (page: number, searchContent: string) =>
  forumPage(page, await searchSersonaApi({ ...pageRequest(page), searchContent }));

export function ForumPersonaPicker({ activeValue, onConfirm, ...sheet }: PickerProps<ForumPersona>) {
  const localize = useLocalize();
  // The sheet deals in lists, so the persona is wrapped in one and unwrapped again. Confirming an
  // empty choice keeps the present persona.
  return (
    <PickerSheet<ForumPersona>
      {...sheet}
      title={localize('forum.searchTitle1')}
      searchPlaceholder={localize('forum.searchPlaceholder1')}
      confirmTitle={localize('forum.searchBtn')}
      load={loadPersonas}
      idOf={idOf}
      rowOf={({ name, avatar_full, prompt }) => ({ name, avatar: avatar_full, text: prompt })}
      max={1}
      chosen={[activeValue]}
      onConfirm={([persona = activeValue]) => onConfirm(persona)}
    />
  );
}
