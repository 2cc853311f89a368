import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'searchHistory', initialState: {}, reducers: {} });

export const searchHistoryReducer = slice.reducer;
