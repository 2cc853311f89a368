import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import {
  createPersonaApi,
  deletePersonaApi,
  getPersonaListApi,
  selectPersonaApi,
  updatePersonaApi,
} from '@/core/api/chat';
import type { ByForm } from '@/core/api/fields';
import type { Persona, PersonaForm } from '@/core/api/persona-records';
import { appEvents } from '@/core/app-events';
import { CODES } from '@/core/codes';
import { PERSONA_DELETE } from '@/core/event-names';
import { sayError, sayFailed } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { updateCurrentPersona } from '@/state/chat';
import { store } from '@/state/store';

/** Of the About Me text, in UTF-16 code units. */
export const LONGEST_PROMPT = 4000;

export interface PersonaRow extends Persona {
  persona_gender_label?: string;
}

export const isInOpenChat = (personaId: string) =>
  store.getState().chat.currentPersona?.persona_id === personaId;

/** The list as it last came. The form finds its row here: in an address, private text would reach logs. */
let listed = { userId: '', rows: [] as PersonaRow[] };

export const listedPersona = (personaId: string) =>
  listed.userId === currentUserId() ? listed.rows.find(({ id }) => id === personaId) : undefined;

/** Gives nothing when the call failed. */
export async function loadPersonas(chat: { roleId?: string; convId?: string } = {}) {
  const asker = currentUserId();
  const { code, data } = await getPersonaListApi({ ...chat, userId: asker });
  if (code !== 0) return undefined;
  const genders = localize('common.gender').filter(({ value }) => value !== 'All');
  const rows = (data?.personas ?? []).map((persona): PersonaRow => ({
    ...persona,
    persona_name: persona.persona_name ?? '',
    persona_gender: persona.persona_gender ?? '',
    persona_prompt: persona.persona_prompt ?? '',
    persona_gender_label: genders.find(({ value }) => value === persona.persona_gender)?.label,
  }));
  listed = { userId: asker, rows };
  return { rows, defaultId: data?.default_persona_id, selectedId: data?.selected_persona_id };
}

/** Tells the user what keeps the form from being saved, if anything does. */
export function checkParams({ persona_name, persona_gender, persona_prompt }: PersonaForm): boolean {
  const tooLong = { propname: localize('persona.prompt.label'), length: LONGEST_PROMPT };
  const fault =
    !persona_name.trim() || !persona_gender
      ? localize('ugc.toast.notEmpty')
      : persona_prompt.length > LONGEST_PROMPT && localize('ugc.fieldLengthLimit', tooLong);
  if (fault) sayError(fault);
  return !fault;
}

/** A new persona, or with `personaId` a changed one. Tells whether the service has it. */
export async function savePersona(form: PersonaForm & ByForm, personaId?: string): Promise<boolean> {
  const body = {
    persona_gender_full: '',
    ...form,
    persona_name: form.persona_name.trim(),
    persona_prompt: form.persona_prompt.trim(),
    userId: currentUserId(),
  };
  const { code, msg } = await (personaId ? updatePersonaApi({ ...body, personaId }) : createPersonaApi(body));
  if (code !== 0) {
    // The words of a failure on the device are meant for its makers.
    sayError((code !== CODES.no_reply && msg) || localize('ugc.postFailed'));
    return false;
  }
  // A second edit must not start from the old row, should the list be slow or fail to come again.
  listed.rows = [];
  appEvents.emit('persona-refresh');
  return true;
}

export async function deletePersona({ id }: Persona, convId?: string) {
  void triggerEvent(PERSONA_DELETE);
  const { code } = await deletePersonaApi({ personaId: id, userId: currentUserId(), convId });
  if (code !== 0) sayFailed();
  if (isInOpenChat(id)) appEvents.emit('refresh-persona');
}

/** Tells whether the user now plays this persona in the conversation. */
export async function selectPersona(persona: Persona, convId?: string): Promise<boolean> {
  const { code } = await selectPersonaApi({ personaId: persona.id, userId: currentUserId(), convId });
  if (code !== 0) sayFailed();
  else if (store.getState().chat.convId === convId) {
    store.dispatch(updateCurrentPersona({ ...persona, persona_id: persona.id }));
    appEvents.emit('refresh-persona');
  }
  return code === 0;
}
