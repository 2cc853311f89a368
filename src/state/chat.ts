import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'chat', initialState: {}, reducers: {} });

export const chatReducer = slice.reducer;
