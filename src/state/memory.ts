/*
 * Holds the chosen filter of the memory list.
 */
import { createAction, createSlice } from '@reduxjs/toolkit';

import { localize } from '@/i18n/translator';

/** Which memories the list shows: a value of "memory.options". */
export const updateMemorySortAction = createAction<string>('daily/updateMemorySortAction');

const slice = createSlice({
  name: 'memory',
  // Worked out anew for each empty state, in the language of that moment. The options need at
  // least one entry, or this throws.
  initialState: () => ({ sort: localize('memory.options')[0].value as string }),
  reducers: {},
  extraReducers: (on) =>
    on.addCase(updateMemorySortAction, (state, { payload }) => {
      state.sort = payload;
    }),
});

export const memoryReducer = slice.reducer;
