/*
 * Keeps one flag in the store, `showTabBar`, which starts as true and takes whatever boolean is
 * dispatched.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const slice = createSlice({
  name: 'tabbar',
  initialState: { showTabBar: true },
  reducers: {
    showAppTabbar(state, { payload }: PayloadAction<boolean>) {
      state.showTabBar = payload;
    },
  },
});

export const { showAppTabbar } = slice.actions;
export const tabbarReducer = slice.reducer;
