import { triggerEvent } from '@/core/analytics';
import { IDCARD_DROP } from '@/core/event-names';
import { showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { store } from '@/state/store';
import { openIdCardModal } from '@/ui/id-card/open-id-card';
import { buildIdCardPayload } from '@/ui/id-card/payload';

import { aboutCharacter } from './after-reply';

const AT_TOP = { position: 'top', topOffset: 50 } as const;

/** Tells about the card of a character that was just made. What it gives drops what was not said yet. */
export function announceIdCard(roleId: string): () => void {
  const timers = [setTimeout(sayGenerating, 500), setTimeout(() => sayReady(roleId), 3050)];
  return () => timers.forEach(clearTimeout);
}

const sayGenerating = () =>
  showToast({
    ...AT_TOP,
    type: 'simpleInfoToast',
    text1: localize('chat.idCardToast.generatingTitle'),
    visibilityTime: 2050,
  });

/** The card is filled in only now: the character's full record may come later than its messages. */
function sayReady(roleId: string) {
  const data = buildIdCardPayload(store.getState().role.roleInfo);
  const character = aboutCharacter();
  if (!data || character.characterid !== roleId) return;
  const open = () => {
    void triggerEvent(IDCARD_DROP, character);
    openIdCardModal({ data, meta: { roleId, roleName: character.charactername, source: 'create' } });
  };
  showToast({
    ...AT_TOP,
    type: 'customToast',
    text1: localize('chat.idCardToast.successTitle'),
    text2: localize('chat.idCardToast.successSubtitle'),
    visibilityTime: 4000,
    props: { status: 'success', onPressText: 'OK', onPress: open },
  });
}
