import { randomUUID } from 'expo-crypto';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { openChat } from '@/actions/open-chat';
import { refreshAppUser } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import {
  createRoleApi,
  createRoleEditAuditApi,
  createUpdateRoleDraftApi,
  getRoleBackfillApi,
  getRoleDraftInfoApi,
  updateRoleInfoApi,
  type RoleDefinition,
} from '@/core/api/role';
import { appEvents } from '@/core/app-events';
import { CODES, ROLE_STATUS, USER_STATUS } from '@/core/codes';
import { NO_REPLY, type ApiResponse } from '@/core/endpoint';
import { CREATE_CHAR } from '@/core/event-names';
import { goBack, useLeaveIfOpen } from '@/core/navigation';
import { findProblem, type Problem } from '@/core/role-definition';
import type { RouteParams } from '@/core/routes';
import { UPDATE_UGC_KEY } from '@/core/storage-keys';
import { withTimeout } from '@/core/timing';
import { sayError, sayRefused, showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { storage } from '@/platform/storage';
import { store } from '@/state/store';

import { definitionOf, selectIsUploading, useFormStore } from './form-store';

export type FormParams = RouteParams<'/ugc'>;

/** The form takes touches only while it is "ready". */
type Phase = 'loading' | 'ready' | 'submitting' | 'saving';

type Popup = 'confirmDraft' | 'remain' | 'draftLimit' | 'update' | 'preview';

const problemText = ({ label, longest }: Problem) =>
  longest
    ? localize('ugc.errorToastLength', { field: localize(label), length: longest })
    : localize('ugc.errorToast', { field: localize(label) });

/** Always answers: the form is locked meanwhile, and a call that hung or threw would leave it so. */
const replyOf = <Data>(call: Promise<ApiResponse<Data>>) => withTimeout(call, NO_REPLY).catch(() => NO_REPLY);

const sayWhy = ({ code, msg }: ApiResponse) =>
  msg && code !== CODES.no_reply ? sayError(msg) : sayRefused();

function send(role: RoleDefinition, roleId: string | undefined) {
  if (!roleId) return createRoleApi(role);
  return (role.edit_status === 'no_edit' ? createRoleEditAuditApi : updateRoleInfoApi)({ ...role, roleId });
}

/** All that the form loads and sends, one request at a time, and the ways out of it. */
export function useFormSession({ id, draftId, isBack }: FormParams) {
  const form = useFormStore();
  const leaveIfOpen = useLeaveIfOpen();
  const [popup, setPopup] = useState<Popup>();
  const [phase, showPhase] = useState<Phase>(draftId || id ? 'loading' : 'ready');
  // Two quick taps come before the next drawing, so the guards read this one.
  const current = useRef(phase);
  // Chosen here and not by the service, so that whatever reply is lost, it stays one draft and one character.
  const [heldDraft] = useState(() => draftId ?? randomUUID());
  const setPhase = (next: Phase) => showPhase((current.current = next));

  const init = useEffectEvent(async () => {
    const call = draftId ? getRoleDraftInfoApi({ draftId }) : id && getRoleBackfillApi({ roleId: id });
    if (!call) return;
    const { code, data } = await replyOf(call);
    if (code !== 0 || !data) {
      // The form stays locked: saved empty, it would overwrite what did not load.
      return leaveIfOpen(() => {
        sayRefused();
        goBack();
      });
    }
    form.open(data);
    setPhase('ready');
  });
  useEffect(() => void init(), []);

  const mayAct = () => {
    if (!selectIsUploading(form.get())) return current.current === 'ready';
    sayError(localize('ugc.toast.avatarUploading'));
    return false;
  };

  const body = () => ({ ...definitionOf(form.get()), draftId: heldDraft });

  const handOn = (role: RoleDefinition, roleId: string) => {
    const { user } = store.getState().user;
    if (!user) return;
    const character = {
      ...role,
      id: roleId,
      creator_id: user.id,
      creator_name: user.user_name,
      role_desc: '',
      like_num: 0,
      chat_num: 0,
      collect_status: 'uncollect',
    };
    void triggerEvent(CREATE_CHAR, { characterid: roleId, charactername: role.role_name });
    // Read, not counted up: after a lost reply it may hold the character already.
    if (!id) void refreshAppUser();
    appEvents.emit('refresh-drafts');
    if (isBack !== undefined) {
      appEvents.emit('update-role', character);
      return leaveIfOpen(goBack);
    }
    const showIdCard = id || user.user_status === USER_STATUS.banned ? undefined : '1';
    leaveIfOpen(() => openChat(character, undefined, { replace: true, showIdCard }));
  };

  const onCreate = async () => {
    if (!mayAct()) return;
    Keyboard.dismiss();
    const role = body();
    const problem = findProblem(role);
    if (problem) return sayError(problemText(problem));
    if (id && role.role_status === ROLE_STATUS.public && !storage.get(UPDATE_UGC_KEY))
      return setPopup('update');
    setPhase('submitting');
    const reply = await replyOf(send(role, id));
    const roleId = reply.data?.role_id || id;
    if (reply.code === 0 && roleId) handOn(role, String(roleId));
    else sayWhy(reply);
    setPhase('ready');
  };

  const saveRoleDrafts = async () => {
    if (!mayAct()) return;
    if (popup === 'confirmDraft') setPopup(undefined);
    setPhase('saving');
    const reply = await replyOf(createUpdateRoleDraftApi(body()));
    setPhase('ready');
    if (reply.code === CODES.draft_count_limit) return setPopup('draftLimit');
    if (reply.code !== 0) return sayWhy(reply);
    showToast({ type: 'success', text1: localize('ugc.draftSaveSuccess') });
    appEvents.emit('refresh-drafts');
    setPopup(undefined);
    leaveIfOpen(goBack);
  };

  /** For the buttons of a popup, which a save switches off. */
  const close = () => {
    if (current.current === 'ready') setPopup(undefined);
  };

  return {
    phase,
    popup,
    open(next: Popup) {
      Keyboard.dismiss();
      setPopup(next);
    },
    close,
    onCreate,
    saveRoleDrafts,
    acknowledgeUpdate() {
      storage.set(UPDATE_UGC_KEY, 'Y');
      close();
      return onCreate();
    },
    discard() {
      close();
      if (current.current === 'ready') leaveIfOpen(goBack);
    },
    /** Tells whether the form may be left at once; else it asks. */
    async onBack() {
      if (current.current !== 'ready') return current.current === 'loading';
      if (id || !form.hasChanged()) return true;
      Keyboard.dismiss();
      setPopup('remain');
      return false;
    },
  };
}

export type FormSession = ReturnType<typeof useFormSession>;
