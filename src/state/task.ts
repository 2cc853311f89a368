import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'task', initialState: {}, reducers: {} });

export const taskReducer = slice.reducer;
