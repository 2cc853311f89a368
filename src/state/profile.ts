import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'profile', initialState: {}, reducers: {} });

export const profileReducer = slice.reducer;
