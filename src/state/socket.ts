/*
 * Mirrors the state of a socket as one flag, false until told otherwise; it opens or closes
 * nothing itself.
 */
import { createAction, createSlice } from '@reduxjs/toolkit';

export const updateSockketStatus = createAction<boolean>('auth/updateSockketStatus');

const slice = createSlice({
  name: 'socket',
  initialState: { socketStatus: false },
  reducers: {},
  extraReducers: (on) =>
    on.addCase(updateSockketStatus, (state, { payload }) => {
      state.socketStatus = payload;
    }),
});

export const socketReducer = slice.reducer;
