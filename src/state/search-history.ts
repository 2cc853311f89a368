import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const LONGEST = 10;

/** What the user searched for, newest first. Its copy on the device is kept by `actions/search-terms`. */
const slice = createSlice({
  name: 'searchHistory',
  initialState: { history: [] as string[] },
  reducers: {
    loadSearchHistory(state, { payload }: PayloadAction<string[]>) {
      state.history = payload;
    },
    updateSearchHistory(state, { payload }: PayloadAction<string>) {
      state.history = [payload, ...state.history.filter((term) => term !== payload)].slice(0, LONGEST);
    },
    clearSearchHistory(state) {
      state.history = [];
    },
  },
});

export const { loadSearchHistory, updateSearchHistory, clearSearchHistory } = slice.actions;
export const searchHistoryReducer = slice.reducer;
