import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'ugc', initialState: {}, reducers: {} });

export const ugcReducer = slice.reducer;
