/*
 * Offers the default search parameters through the store; the slice has no reducers, so no action
 * changes them.
 */
import { createSlice } from '@reduxjs/toolkit';

export const DEFAULT_SEARCH_PARAMS = { tags: [] as string[], is_nsfw: 'limited' };

/** What a search starts from. */
const slice = createSlice({
  name: 'search',
  initialState: { searchBody: DEFAULT_SEARCH_PARAMS, is_expanded: false },
  reducers: {},
});

export const searchReducer = slice.reducer;
