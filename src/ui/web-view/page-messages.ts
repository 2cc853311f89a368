import { triggerEvent, type EventParams } from '@/core/analytics';

import { isTrusted } from './addresses';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function parseWebData(text: string): { type: unknown; data?: unknown } {
  try {
    return { type: '', ...JSON.parse(text) };
  } catch {
    return { type: '' };
  }
}

/** The yearly report tells what was done in it: each entry is an event with its parameters. */
export function takePageMessage(text: string, sender: string) {
  if (!isTrusted(sender)) return;
  const { type, data } = parseWebData(text);
  if (type !== 'annual_report' || !isRecord(data)) return;
  for (const [name, params] of Object.entries(data))
    if (isRecord(params)) void triggerEvent(name, params as EventParams);
}
