import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'dream', initialState: {}, reducers: {} });

export const dreamReducer = slice.reducer;
