import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { getForumConfigApi, type ForumConfig } from '@/core/api/config';
import type { ForumTemplate } from '@/core/api/forum-records';
import { getCacheKivoUser } from '@/core/cached-user';

export const getForumConfigAction = createAsyncThunk('forum/getForumConfigAction', async () => {
  const { code, data } = await getForumConfigApi({ userId: getCacheKivoUser()?.id });
  return code === 0 ? data : null;
});

/** The prices of the forum, read when the tabs open, and the templates for a new one. */
const slice = createSlice({
  name: 'forum',
  initialState: { config: null as ForumConfig | null, templateList: [] as ForumTemplate[] },
  reducers: {
    updateTemplateList(state, { payload }: PayloadAction<ForumTemplate[]>) {
      state.templateList = payload;
    },
  },
  extraReducers: (on) =>
    on.addCase(getForumConfigAction.fulfilled, (state, { payload }) => {
      state.config = payload;
    }),
});

export const { updateTemplateList } = slice.actions;
export const forumReducer = slice.reducer;
