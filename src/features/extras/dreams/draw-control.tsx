/*
 * Joins the draw button, the count of free draws and the question before a paid draw for one
 * screen. A press ends in one of three ways: the count is checked again, the question opens, or
 * the draw runs at once. The question then runs its draw itself, so this control only opens and
 * closes it.
 */
import { useState } from 'react';

import { triggerEvent } from '@/core/analytics';
import { DREAM_RADIO_NOT_SHOW_KEY } from '@/core/storage-keys';
import { useLocalize } from '@/i18n/use-localize';
import { storage } from '@/platform/storage';
import { useAppSelector } from '@/state/hooks';
import { useDelayedPress } from '@/ui/use-delayed-press';

import type { DreamPlace } from './catch-dream';
import { DrawButton } from './draw-button';
import { DrawToast } from './draw-toast';
import { DRAW_DELAY_MS, useDreamDraw } from './use-dream-draw';
import type { useFreeDraws } from './use-free-draws';

/**
 * The two hosts differ in title, in the analytics event and in whether their direct draw cools
 * down.
 */
const HOSTS = {
  home: { title: 'dream.home_draw_btn', event: 'dream_draw', coolsDown: true },
  detail: { title: 'dream.detail_draw_btn', event: 'dream_again', coolsDown: false },
} as const;

interface DrawControlProps {
  host: keyof typeof HOSTS;
  place: DreamPlace;
  freeDraws: ReturnType<typeof useFreeDraws>;
}

/** A screen's draw button, with the question that comes before a paid draw. */
export function DrawControl({ host, place, freeDraws }: DrawControlProps) {
  const { title, event, coolsDown } = HOSTS[host];
  const localize = useLocalize();
  const freeLeft = useAppSelector(({ dream }) => dream.freeLeft[place.convId]);
  const [asks, setAsks] = useState(false);
  const { isDrawing, draw } = useDreamDraw(place, { coolsDown });

  const onBeginDraw = useDelayedPress(() => {
    // Nothing is drawn before the button has shown what it costs.
    if (freeLeft === undefined || freeDraws.hasFailed) return freeDraws.checkAgain();
    void triggerEvent(event);
    // With 2 free draws left the draw starts at once. With 0 the question opens first, unless the
    // user has earlier stored the wish not to be asked. The event above is sent in both cases, so
    // it counts presses and not finished draws.
    if (freeLeft <= 0 && !storage.get(DREAM_RADIO_NOT_SHOW_KEY)) setAsks(true);
    else draw();
  }, DRAW_DELAY_MS);

  return (
    <>
      <DrawButton
        title={localize(title)}
        freeLeft={freeLeft}
        busy={isDrawing || freeDraws.isChecking}
        onPress={onBeginDraw}
      />
      <DrawToast visible={asks} place={place} onClose={() => setAsks(false)} />
    </>
  );
}
