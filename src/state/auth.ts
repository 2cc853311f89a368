import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const slice = createSlice({
  name: 'auth',
  initialState: { loading: false },
  reducers: {
    /** A sign-in is running: its screens cover themselves. */
    showLoading(state, { payload }: PayloadAction<boolean>) {
      state.loading = payload;
    },
  },
});

export const { showLoading } = slice.actions;
export const authReducer = slice.reducer;
