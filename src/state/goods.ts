import { createSlice } from '@reduxjs/toolkit';

/** Empty until its feature is built. */
const slice = createSlice({ name: 'goods', initialState: {}, reducers: {} });

export const goodsReducer = slice.reducer;
