import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'comment', initialState: {}, reducers: {} });

export const commentReducer = slice.reducer;
