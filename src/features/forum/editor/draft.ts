import { getForumApi } from '@/core/api/forum';
import type { ForumPersona, ForumRole } from '@/core/api/forum-records';
import { sayFailed } from '@/core/toast';
import { store } from '@/state/store';

import { templateNamed } from './templates';

/** What stands in the editor's form. */
export interface Draft {
  topic: string;
  description: string;
  persona: ForumPersona;
  roles: ForumRole[];
}

const NOBODY: ForumPersona = { id: '', name: '', avatar_full: '', prompt: '' };

/** A new forum begins with its template, and with the persona of the open chat. */
export async function newDraft(templateId: string | undefined): Promise<Draft> {
  const template = await templateNamed(templateId);
  const { currentPersona } = store.getState().chat;
  // NOBODY is spread first to supply the empty `prompt`, which is not taken from the chat.
  const persona = {
    ...NOBODY,
    id: currentPersona?.persona_id ?? '',
    name: currentPersona?.persona_name ?? '',
    avatar_full: currentPersona?.persona_avatar_full ?? '',
  };
  return { topic: template?.topic ?? '', description: template?.description ?? '', persona, roles: [] };
}

export async function draftOf(forumId: string): Promise<Draft | undefined> {
  const { code, data } = await getForumApi({ forumId });
  // Gives undefined after the message, so the caller can tell a failed load from an empty draft.
  if (code !== 0 || !data) return void sayFailed();
  return {
    topic: data.topic,
    description: data.description,
    persona: data.persona ?? NOBODY,
    roles: data.roles ?? [],
  };
}
