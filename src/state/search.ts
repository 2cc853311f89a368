import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'search', initialState: {}, reducers: {} });

export const searchReducer = slice.reducer;
