import type { Page } from '@playwright/test';

import { prepareChat, type ChatSetup } from './chat-steps';
import { button, type Tools } from './steps';

export const diaryApi = (name: string) => `/api/go/diary/${name}`;

/** As the test door's seed "diary" takes it. Without `types` the day is locked. */
interface SeededDay {
  date?: string;
  sent?: number;
  types?: string[];
  isUnread?: boolean;
}

/** A conversation with these days in its diary. The app is not opened yet. */
export async function withDiary(tools: Tools, days: SeededDay[], setup?: ChatSetup) {
  const chat = await prepareChat(tools, setup);
  for (const day of days) await tools.door('seed', { kind: 'diary', convId: chat.convId, ...day });
  return { ...chat, diary: `/diary-detail?convId=${chat.convId}&roleId=${chat.roleId}&roleName=Mia` };
}

export async function inDiary(...given: Parameters<typeof withDiary>) {
  const chat = await withDiary(...given);
  await given[0].page.goto(chat.diary);
  return chat;
}

export const openCalendar = (page: Page) => button(page, 'Calendar').click();

/** "2026-12-26", by the service's clock. */
export const daysAgo = (days: number) =>
  new Date(Date.now() - days * 24 * 3600_000).toISOString().slice(0, 10);

/** A day of last month, which is whole and past whatever today is. */
export function lastMonth(day: number) {
  const now = new Date();
  return new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - 1, day)).toISOString().slice(0, 10);
}
