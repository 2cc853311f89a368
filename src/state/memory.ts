import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'memory', initialState: {}, reducers: {} });

export const memoryReducer = slice.reducer;
