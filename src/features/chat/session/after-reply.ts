import { getTalkLists } from '@/actions/conversations';
import { triggerEvent } from '@/core/analytics';
import type { AskReply, SpecialDiary } from '@/core/api/chat-records';
import {
  AFFINITY_RAISEHIGH,
  CHARACTER_CARD_TALK,
  INNERTHOUGHT_SHOW,
  SPDIARY_CLICK,
  SPDIARY_DROP,
  VOICE_DROP,
} from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { showToast } from '@/core/toast';
import { updatePopWindow } from '@/state/chat';
import { store } from '@/state/store';

import { guarded } from './guarded';
import { showAppScore } from './offers';
import type { Binding } from './step-session';

/** Who the open character is, as events name it. */
export function aboutCharacter() {
  const { roleInfo } = store.getState().role;
  return { characterid: roleInfo?.id ?? '', charactername: roleInfo?.role_name ?? '' };
}

/** What follows a paid reply, also when its chat was left meanwhile; each step for itself. */
export function afterReply(
  data: AskReply | null,
  binding: Binding,
  { counts, isOpen }: { counts: boolean; isOpen: boolean },
) {
  const character = { characterid: binding.roleId, charactername: binding.roleName };
  const last = data?.chat_history?.at(-1);
  const messageid = last?.msg_id ?? '';
  const steps = [
    () => triggerEvent(CHARACTER_CARD_TALK, { ...character, messagetype: data?.cost ?? '' }),
    () => counts && showAppScore(isOpen),
    () => last?.voice_id && triggerEvent(VOICE_DROP, { messageid, ...character }),
    () => last?.inner_thought && triggerEvent(INNERTHOUGHT_SHOW, { messageid }),
    () => last?.affinity_msg && triggerEvent(AFFINITY_RAISEHIGH, { messageid }),
    () => isOpen && store.dispatch(updatePopWindow(data?.pop_window ?? '')),
    () => void getTalkLists(),
    () => data?.special_diary && announceDiary(data.special_diary, binding),
  ];
  steps.forEach(guarded);
}

/** The toast may be pressed when another conversation is open: it leads to the diary that it was made for. */
function announceDiary(
  { diary_type, year, month, day }: SpecialDiary,
  { convId, roleId, roleName }: Binding,
) {
  void triggerEvent(SPDIARY_DROP);
  showToast({
    type: 'specialDiaryToast',
    text1: roleName,
    text2: '',
    autoHide: false,
    about: convId,
    props: {
      diary_type,
      toDetail() {
        void triggerEvent(SPDIARY_CLICK);
        openPage('/diary-detail', { convId, source: 'toast', roleName, year, month, day, roleId });
      },
    },
  });
}
