import { deviceModel, osVersion } from '@/platform/device';
import { getNetWorkInfoApi } from '@/platform/network';
import { APP_VERSION, PLATFORM, settings } from '@/platform/settings';
import { timeZone } from '@/platform/time-zone';

import { CODES } from './codes';
import type { ApiResponse } from './endpoint';

const TITLES = {
  api: `app客户端-${PLATFORM}`,
  login: '登录失败',
  debug: 'Debug',
} as const;

/** Posts a message to the operators' chat and forgets about it. */
export function sendReport(kind: keyof typeof settings.webhooks, title: string, text: string) {
  fetch(`${settings.webhookHost}/open-apis/bot/v2/hook/${settings.webhooks[kind]}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      msg_type: 'post',
      content: { post: { zh_cn: { title, content: [[{ tag: 'text', text }]] } } },
    }),
  }).catch(() => {});
}

export const sendLoginErrorToFeishu = (text: string) => sendReport('login', TITLES.login, text);
export const sendFeishuDebug = (text: string) => sendReport('debug', TITLES.debug, text);

/**
 * A failure as text for a report. Only these fields: a whole error can carry its request, and with it the tokens,
 * and a reply of the hosted sign-in is one.
 */
export function describeFailure(failure: unknown): string {
  if (typeof failure !== 'object' || failure === null) return String(failure ?? '');
  const { message, name, code, status } = failure as Record<string, unknown>;
  return JSON.stringify({ message, name, code, status });
}

interface Failure {
  /** Why it failed; anything but a text is cut down to what a report may hold. */
  msg: unknown;
  apiName: string;
  requestId: string;
  diffTime: string;
  code?: number;
}

/** Tells the operators about a failed call and gives the envelope that its caller gets. */
export async function createApiErrorResponse(failure: Failure): Promise<ApiResponse<null>> {
  const msg = describeFailure(failure.msg);
  const lines = [
    'env: production',
    `version: ${APP_VERSION}`,
    `time: ${new Date().toString()}`,
    `userTimeZone: ${timeZone()}`,
    `Device: ${deviceModel} ${osVersion}`,
    `apiName: ${failure.apiName}`,
    `msg: ${msg}`,
    `request_id: ${failure.requestId}`,
    `diff_time: ${failure.diffTime}`,
    `network: ${JSON.stringify(await getNetWorkInfoApi())}`,
  ];
  sendReport('api', TITLES.api, lines.join('\n'));
  return { data: null, code: failure.code || CODES.no_reply, msg: msg || null };
}
