import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'hotSearch', initialState: {}, reducers: {} });

export const hotSearchReducer = slice.reducer;
