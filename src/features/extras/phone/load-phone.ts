import { currentUserId, refreshAppUser, setHearts } from '@/actions/user';
import { generateAndGetPhoneContentApi } from '@/core/api/chat';
import type { PhoneRecord } from '@/core/api/phone-records';
import { CODES } from '@/core/codes';
import type { RouteParams } from '@/core/routes';
import { UNSEEN_PHONE } from '@/core/storage-keys';
import { storage } from '@/platform/storage';

import { getCachePhoneCost, setCachePhoneCost } from './phone-cost-mark';

/** Generates a phone, or with `phoneId` reads an earlier one. Balance and count are written even after leaving. */
export async function loadPhone(params: RouteParams<'/phone-index'>): Promise<PhoneRecord | undefined> {
  const { convId = '', roleId = '', phoneId } = params;
  const userId = currentUserId();
  const ask = () => generateAndGetPhoneContentApi({ convId, roleId, userId, ...(phoneId && { phoneId }) });

  if (!phoneId) storage.set(UNSEEN_PHONE + convId, 'Y');
  let reply = await ask();
  // The call is idempotent: a phone that was paid for comes again, free.
  if (reply.code === CODES.no_reply) reply = await ask();
  if (reply.code === CODES.no_reply) void refreshAppUser();
  else if (reply.code !== 0 && !phoneId) storage.remove(UNSEEN_PHONE + convId);
  if (reply.code !== 0) return undefined;

  setHearts(userId, reply.data?.kivo_num ?? 0);
  if (!phoneId) setCachePhoneCost({ num: getCachePhoneCost() ? 2 : 1 });
  return reply.data ?? {};
}
