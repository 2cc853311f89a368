import { logFailure } from '@/platform/log';

import type { IdCardPayload } from './payload';

export interface IdCardRequest {
  data: IdCardPayload;
  /** For the events: whose card it is, and which screen opened it. */
  meta?: { roleId?: string; roleName?: string; source?: 'create' | 'characterdetail' | 'my' };
  onClose?: () => void;
  /** Runs after the card was saved. */
  onSave?: () => void;
}

type Open = (request: IdCardRequest) => void;

let host: Open | null = null;

export function registerIdCardHost(open: Open): () => void {
  host = open;
  return () => {
    if (host === open) host = null;
  };
}

/** Shows a character's ID card over whatever is on the screen. */
export function openIdCardModal(request: IdCardRequest) {
  if (host) host(request);
  else logFailure('[IDCardPage] Tried to open modal before host mounted', new Error('nothing opens'));
}
