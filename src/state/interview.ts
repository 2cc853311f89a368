import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'interview', initialState: {}, reducers: {} });

export const interviewReducer = slice.reducer;
