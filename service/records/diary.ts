import type { DiaryEntry } from '../../src/core/api/diary';
import { table, type State } from '../state';

/** A day of a conversation's diary that its user may read. Locked days have no row, and so no text to give away. */
export interface DiaryDay {
  userId: string;
  convId: string;
  /** "2026-12-26", where the user lives. */
  date: string;
  /** Newest first. */
  entries: Omit<DiaryEntry, 'date'>[];
  isUnread: boolean;
}

const diaryDays = table<DiaryDay>('diaryDays');

export const diaryDay = (state: State, convId: string, date: string) =>
  diaryDays(state).get(`${convId}>${date}`);

export const keepDiaryDay = (state: State, day: DiaryDay) =>
  void diaryDays(state).set(`${day.convId}>${day.date}`, day);

export const diaryOf = (state: State, convId: string) =>
  [...diaryDays(state).values()].filter((day) => day.convId === convId);

/** What was paid for stays readable in the copy of a conversation. */
export function copyDiary(state: State, fromConvId: string, convId: string) {
  for (const day of diaryOf(state, fromConvId))
    keepDiaryDay(state, { ...structuredClone(day), convId, isUnread: false });
}
