import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface DailyState {
  /** The statuses of the check-in's days, the first day first. */
  dailyTasks: string[];
  isLoaded: boolean;
  /** Whose they are and of which day: with another user or day they have to be read again. */
  loadedFor: string;
}

const initialState: DailyState = { dailyTasks: [], isLoaded: false, loadedFor: '' };

const slice = createSlice({
  name: 'daily',
  initialState,
  reducers: {
    updateDailyTasks: {
      prepare: (statuses: string[], loadedFor = '') => ({ payload: statuses, meta: { loadedFor } }),
      reducer: (_state, { payload, meta }: PayloadAction<string[], string, { loadedFor: string }>) => ({
        dailyTasks: payload,
        isLoaded: true,
        loadedFor: meta.loadedFor,
      }),
    },
  },
});

export const { updateDailyTasks } = slice.actions;
export const dailyReducer = slice.reducer;
