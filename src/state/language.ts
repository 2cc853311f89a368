import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { currentLocale } from '@/i18n/translator';

const slice = createSlice({
  name: 'language',
  // Asked anew after each reset of the store, which does not change the language of the texts.
  initialState: () => ({ appLanguage: currentLocale() as string }),
  reducers: {
    updateAppLanguage(state, { payload }: PayloadAction<string>) {
      state.appLanguage = payload;
    },
  },
});

export const { updateAppLanguage } = slice.actions;
export const languageReducer = slice.reducer;
