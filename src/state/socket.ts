import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const slice = createSlice({
  // The action's type begins with "auth": other code matches that text.
  name: 'auth',
  initialState: { socketStatus: false },
  reducers: {
    updateSockketStatus(state, { payload }: PayloadAction<boolean>) {
      state.socketStatus = payload;
    },
  },
});

export const { updateSockketStatus } = slice.actions;
export const socketReducer = slice.reducer;
