import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { APP_THEME } from '@/core/storage-keys';
import { storage } from '@/platform/storage';

const slice = createSlice({
  name: 'theme',
  // Asked anew after each reset of the store, which does not change how the app looks.
  initialState: () => ({ appTheme: storage.get(APP_THEME) ?? 'pink' }),
  reducers: {
    updateAppTheme(state, { payload }: PayloadAction<string>) {
      state.appTheme = payload;
    },
  },
});

export const { updateAppTheme } = slice.actions;
export const themeReducer = slice.reducer;
