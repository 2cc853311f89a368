import { currentUserId, refreshAppUser, setHearts } from '@/actions/user';
import { generateAndGetPhoneContentApi } from '@/core/api/chat';
import type { PhoneRecord } from '@/core/api/phone-records';
import { CODES } from '@/core/codes';
import type { RouteParams } from '@/core/routes';

import { getCachePhoneCost, setCachePhoneCost } from './phone-cost-mark';

/** Generates a phone, or with `phoneId` reads an earlier one. Balance and count are written even after leaving. */
export async function loadPhone(params: RouteParams<'/phone-index'>): Promise<PhoneRecord | undefined> {
  const { convId = '', roleId = '', phoneId } = params;
  const userId = currentUserId();
  const ask = () => generateAndGetPhoneContentApi({ convId, roleId, userId, ...(phoneId && { phoneId }) });

  let reply = await ask();
  // The call is idempotent: a phone that was paid for comes again, free.
  if (reply.code === CODES.no_reply) reply = await ask();
  if (reply.code === CODES.no_reply) void refreshAppUser();
  if (!phoneId) noteLook(reply.code, convId);
  if (reply.code !== 0) return undefined;

  setHearts(userId, reply.data?.kivo_num ?? 0);
  return reply.data ?? {};
}

function noteLook(code: number, convId: string) {
  const { num, lostIn } = getCachePhoneCost() ?? {};
  if (code === 0) setCachePhoneCost({ num: num ? 2 : 1 });
  else if (code === CODES.no_reply) setCachePhoneCost({ num, lostIn: convId });
  else if (lostIn) setCachePhoneCost({ num });
}
