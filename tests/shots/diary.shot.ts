/*
 * Registers the scenes of a character's diary: single entries, the empty and the failing page, the
 * calendar and its dialogs. Most hand a list of days to `inDiary`, and `inCalendar` builds a
 * longer list for the scenes that start on the calendar.
 */
import { people } from '../../service/sign-in/test-accounts';
import { fromActionBar } from '../support/chat-steps';
import { daysAgo, diaryApi, inDiary, openCalendar, withDiary } from '../support/diary-steps';
import { button, seen, type Tools } from '../support/steps';
import { scene } from './scene';

scene('diary-entry', (tools) => inDiary(tools, [{ types: ['normal'] }]));
scene('diary-special', (tools) => inDiary(tools, [{ types: ['lover', 'crush', 'normal'] }]));
scene('diary-empty', (tools) => inDiary(tools, []));
scene('diary-failed', async (tools) => {
  const { diary } = await withDiary(tools, []);
  // Arranged between `withDiary`, which returns the address, and the `goto`, so that the failure
  // is in place when the page asks for the entry.
  await tools.door('next', { path: diaryApi('get_diary_detail'), code: 500 });
  await tools.page.goto(diary);
});
scene('diary-rules', async (tools) => {
  await inDiary(tools, []);
  await button(tools.page, "Mia's Diary").click();
});

async function inCalendar(tools: Tools) {
  const kinds = [['normal'], [], ['crush'], ['normal'], [], [], ['normal'], ['lover'], ['normal']];
  // The days lie two apart, so index 0 is `daysAgo(0)` and index 8 is `daysAgo(16)`. Only index 2,
  // the 'crush' of `daysAgo(4)`, is unread, and the empty lists fall on 2, 8 and 10.
  const days = kinds.map((types, index) => ({ date: daysAgo(index * 2), types, isUnread: index === 2 }));
  await inDiary(tools, days, { user: { newyear_group: 'B' } });
  await openCalendar(tools.page);
}
scene('diary-calendar', inCalendar);
scene('diary-types', async (tools) => {
  await inCalendar(tools);
  await button(tools.page, 'Types of Diary').click();
});
scene('diary-unlock', async (tools) => {
  await inDiary(tools, [{}], { user: { newyear_group: 'B' } });
  await openCalendar(tools.page);
  await button(tools.page, daysAgo(0)).click();
});

scene('diary-sample', async ({ page, signedIn }) => {
  await signedIn({ email: people[0]!.email });
  // No helper gives this person's diary address, so the scene walks there through the first
  // conversation.
  await page.goto('/');
  await page.getByRole('tab', { name: 'Chats' }).click();
  await seen(page, 'conversation').first().click();
  await fromActionBar(page, 'Diary');
  await openCalendar(page);
});
