import { registerToastHost, type ToastRequest } from '@/core/toast';

const READING_TIME = 4000;
export const FADE_OUT = 160;

export interface ShownToast {
  request: ToastRequest;
  /** Tells two notices with the same words apart. */
  id: number;
  isLeaving: boolean;
}

type Draw = (toast: ShownToast | undefined) => void;

/** The app's window, then those of the open popups; the last one lies in front. */
let windows: readonly Draw[] = [];
/** There is one notice at a time, and one window draws it. */
let shown: ShownToast | undefined;
let drawnBy: Draw | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let count = 0;

function draw(toast: ShownToast | undefined, by = windows.at(-1)) {
  if (by !== drawnBy) drawnBy?.(undefined);
  shown = toast;
  drawnBy = by;
  by?.(toast);
}

function show(request: ToastRequest) {
  clearTimeout(timer);
  draw({ request, id: ++count, isLeaving: false });
  if (request.autoHide !== false) timer = setTimeout(hide, request.visibilityTime ?? READING_TIME);
}

function hide() {
  if (!shown || shown.isLeaving) return;
  clearTimeout(timer);
  draw({ ...shown, isLeaving: true }, drawnBy);
  timer = setTimeout(() => draw(undefined), FADE_OUT);
}

/**
 * A notice outlives the popup that closes in the same moment, and follows into one that opens. Only one that stays
 * until it is dealt with waits behind a new popup: it would cover a part of it for good.
 */
export function openWindow(window: Draw): () => void {
  windows = [...windows, window];
  const unregister = registerToastHost({ show, hide });
  if (shown?.request.autoHide !== false) draw(shown);
  return () => {
    unregister();
    windows = windows.filter((other) => other !== window);
    if (!windows.length) clearTimeout(timer);
    if (drawnBy === window) draw(windows.length ? shown : undefined);
  };
}
