import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The tip that a task's page shows in a popup; `tipText` is HTML from the service. */
const slice = createSlice({
  name: 'task',
  initialState: { showTipPopup: false, tipText: '' },
  reducers: {
    updateShowTipPopup(state, { payload }: PayloadAction<boolean>) {
      state.showTipPopup = payload;
    },
    updateTipText(state, { payload }: PayloadAction<string>) {
      state.tipText = payload;
    },
  },
});

export const { updateShowTipPopup, updateTipText } = slice.actions;
export const taskReducer = slice.reducer;
