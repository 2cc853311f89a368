import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'talkLists', initialState: {}, reducers: {} });

export const talkReducer = slice.reducer;
