/*
 * Keeps the popular search terms; each new list replaces the old one.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface HotSearchState {
  /** What many people search for, in the service's order. */
  hots: string[];
  isLoaded: boolean;
}

const slice = createSlice({
  name: 'hotSearch',
  initialState: { hots: [], isLoaded: false } as HotSearchState,
  reducers: {
    // An empty list counts as loaded too, which tells "nothing is popular" from "not answered
    // yet".
    updateHotSearchPoular: (_state, { payload }: PayloadAction<string[]>) => ({
      hots: payload,
      isLoaded: true,
    }),
  },
});

export const { updateHotSearchPoular } = slice.actions;
export const hotSearchReducer = slice.reducer;
