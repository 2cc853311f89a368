/*
 * Remembers which list the profile tab shows, at first the created characters.
 */
import { createAction, createSlice } from '@reduxjs/toolkit';

/** Which characters the profile tab lists. */
export type ProfileTabType = 'role-created' | 'role-collected';

/**
 * Its prefix is not the slice's name, so it is made here and matched in `extraReducers`.
 */
export const updateTabType = createAction<ProfileTabType>('goods/updateTabType');

const slice = createSlice({
  name: 'profile',
  initialState: { tabType: 'role-created' as ProfileTabType },
  reducers: {},
  extraReducers: (on) =>
    on.addCase(updateTabType, (state, { payload }) => {
      state.tabType = payload;
    }),
});

export const profileReducer = slice.reducer;
