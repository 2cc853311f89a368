import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'daily', initialState: {}, reducers: {} });

export const dailyReducer = slice.reducer;
