import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'forum', initialState: {}, reducers: {} });

export const forumReducer = slice.reducer;
