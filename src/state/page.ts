/*
 * Remembers one page URL. The thunk hands its argument back unchanged, so the state follows with
 * `fulfilled`, not yet when `dispatch` returns.
 */
import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';

export const createCurrentPageUrlAction = createAsyncThunk(
  'page/createCurrentPageUrlAction',
  (pageUrl: string) => pageUrl,
);

const slice = createSlice({
  name: 'auth',
  initialState: { pageUrl: '' },
  reducers: {},
  extraReducers: (on) =>
    on.addCase(createCurrentPageUrlAction.fulfilled, (state, { payload }) => {
      state.pageUrl = payload;
    }),
});

export const pageReducer = slice.reducer;
