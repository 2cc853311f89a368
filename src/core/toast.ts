import { localize } from '@/i18n/translator';

import { CODES } from './codes';

/** Lets code without a screen speak to the user. The hosts that draw toasts register here; the newest one shows them. */
export type ToastKind =
  | 'error'
  | 'success'
  | 'info'
  | 'customToast'
  | 'simpleInfoToast'
  | 'favoriteCheckToast'
  | 'diaryToast'
  | 'specialDiaryToast'
  | 'payToast'
  | 'bannedToast'
  | 'chatToast';

export interface ToastRequest {
  type: ToastKind;
  text1?: string;
  text2?: string;
  props?: Record<string, unknown>;
  autoHide?: boolean;
  visibilityTime?: number;
  position?: 'top' | 'bottom';
  topOffset?: number;
  onPress?: () => void;
  /** For a notice that stays until it is answered, or until `hideToastAbout` hears of the same. */
  about?: string;
}

export interface ToastHost {
  show(request: ToastRequest): void;
  hide(): void;
}

const hosts: ToastHost[] = [];

/** A popup carries a host of its own, since a toast of the page below would lie under it. */
export function registerToastHost(host: ToastHost): () => void {
  hosts.push(host);
  return () => void hosts.splice(hosts.indexOf(host), 1);
}

let last: ToastRequest | undefined;

export function showToast(request: ToastRequest) {
  last = request;
  hosts.at(-1)?.show(request);
}

export const hideToast = () => hosts.forEach((host) => host.hide());

/** Takes back a notice that would stay for good, but not one that has replaced it since. */
export function hideToastAbout(subject: string) {
  if (last?.about === subject) hideToast();
}

export const sayError = (text1: string) => showToast({ type: 'error', text1 });

/** For a failure that has no text of its own. */
export const sayFailed = () => sayError(localize('common.failedToast'));

/** For a wish that the service did not carry out. */
export const sayRefused = () => sayError(localize('ugc.postFailed'));

export const sayTryLater = () => sayError(localize('role.idCardModal.toastSaveErrorSubtitle'));

/** For a failed call: blames the network when no reply came, else asks to try later. */
export const failureText = (code: number) =>
  localize(code === CODES.no_reply ? 'createPost.label1' : 'role.idCardModal.toastSaveErrorSubtitle');
