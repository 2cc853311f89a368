import { triggerEvent } from '@/core/analytics';
import { IDCARD_DROP } from '@/core/event-names';
import { showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { store } from '@/state/store';
import { openIdCardModal } from '@/ui/id-card/open-id-card';
import { buildIdCardPayload } from '@/ui/id-card/payload';

import { aboutCharacter } from './after-reply';

/** Tells about the card of a character that was just made. What it gives drops what was not said yet. */
export function announceIdCard(): (() => void) | undefined {
  const data = buildIdCardPayload(store.getState().role.roleInfo);
  if (!data) return undefined;
  const character = aboutCharacter();
  const top = { position: 'top', topOffset: 50 } as const;
  const timers = [
    setTimeout(
      () =>
        showToast({
          ...top,
          type: 'simpleInfoToast',
          text1: localize('chat.idCardToast.generatingTitle'),
          visibilityTime: 2050,
        }),
      500,
    ),
    setTimeout(
      () =>
        showToast({
          ...top,
          type: 'customToast',
          text1: localize('chat.idCardToast.successTitle'),
          text2: localize('chat.idCardToast.successSubtitle'),
          visibilityTime: 4000,
          props: { status: 'success', onPressText: 'OK', onPress: open },
        }),
      3050,
    ),
  ];
  function open() {
    void triggerEvent(IDCARD_DROP, character);
    const { characterid: roleId, charactername: roleName } = character;
    openIdCardModal({ data: data!, meta: { roleId, roleName, source: 'create' } });
  }
  return () => timers.forEach(clearTimeout);
}
