import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'post', initialState: {}, reducers: {} });

export const postReducer = slice.reducer;
