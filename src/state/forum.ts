import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';

import { getForumConfigApi, type ForumConfig } from '@/core/api/config';
import { getCacheKivoUser } from '@/core/cached-user';

export const getForumConfigAction = createAsyncThunk('forum/getForumConfigAction', async () => {
  const { code, data } = await getForumConfigApi({ userId: getCacheKivoUser()?.id ?? '' });
  return code === 0 ? data : null;
});

/** The prices of the forum, read when the tabs open. */
const slice = createSlice({
  name: 'forum',
  initialState: { config: null as ForumConfig | null },
  reducers: {},
  extraReducers: (on) =>
    on.addCase(getForumConfigAction.fulfilled, (state, { payload }) => {
      state.config = payload;
    }),
});

export const forumReducer = slice.reducer;
