import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { APP_LANGUAGE } from '@/core/storage-keys';
import { chooseLocale } from '@/i18n/locale-choice';
import { currentLocale, setLocale } from '@/i18n/translator';
import { preferredLocales } from '@/platform/device';
import { storage } from '@/platform/storage';

/** Before the store is there, so that the first frame and the first request already speak the right language. */
function loadLanguage() {
  const { locale, store } = chooseLocale(storage.get(APP_LANGUAGE), preferredLocales());
  if (store) storage.set(APP_LANGUAGE, locale);
  void setLocale(locale);
}
loadLanguage();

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
