import { post } from '../endpoint';

/** An ordinary entry, or the relationship level that it marks. */
export type DiaryType = 'normal' | 'crush' | 'lover' | 'partner';

export interface DiaryEntry {
  /** Ready to show. */
  date: string;
  diary_type: DiaryType;
  /** Passages between double asterisks are highlights. */
  content: string;
}

export interface DiaryDayMarker {
  /** "2026-12-26". */
  date: string;
  type: 'not_unlockable' | 'locked' | 'normal' | 'special';
  show_red_dot: boolean;
}

interface DiaryMonth {
  convId: string;
  year: number;
  /** 1 to 12. */
  month: number;
}
type DiaryDay = DiaryMonth & { day: number };

/** Before any discount. */
export const DIARY_UNLOCK_COST = 20;

export const getDiaryListApi = post<DiaryMonth, { items?: DiaryDayMarker[] }>('/api/go/diary/get_diary_list');
export const getDiaryDetailApi = post<DiaryDay, { items?: DiaryEntry[] }>('/api/go/diary/get_diary_detail');
export const unlockDiaryApi = post<DiaryDay, { remains?: number }>('/api/go/diary/unlock_diary');
