import { post } from '../endpoint';

/** A day of the month that has an entry. */
export interface DiaryDayMarker {
  show_red_dot?: boolean;
  [field: string]: unknown;
}

export const getDiaryListApi = post<
  { convId: string; year: number; month: number },
  { items?: DiaryDayMarker[] }
>('/api/go/diary/get_diary_list');
