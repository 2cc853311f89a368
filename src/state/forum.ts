import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { getForumConfigApi, type ForumConfig } from '@/core/api/config';
import type { ForumTemplate } from '@/core/api/forum-records';
import { getCacheKivoUser } from '@/core/cached-user';

export const getForumConfigAction = createAsyncThunk('forum/getForumConfigAction', async () => {
  const { code, data } = await getForumConfigApi({ userId: getCacheKivoUser()?.id });
  return code === 0 ? data : null;
});

const initialState = { config: null as ForumConfig | null, templateList: [] as ForumTemplate[] };

/** "Free" must be true: while the service has not answered, everything has its price. */
function dropFree({ config }: typeof initialState) {
  if (config) Object.assign(config, { isCreateForumFree: false, isCreateForumPostFree: false });
}

/** The prices of the forum, read when the tabs open, and the templates for a new one. */
const slice = createSlice({
  name: 'forum',
  initialState,
  reducers: {
    forgetFreeForum: dropFree,
    updateTemplateList(state, { payload }: PayloadAction<ForumTemplate[]>) {
      state.templateList = payload;
    },
  },
  extraReducers: (on) =>
    on
      .addCase(getForumConfigAction.pending, dropFree)
      .addCase(getForumConfigAction.fulfilled, (state, { payload }) => {
        if (payload) state.config = payload;
      }),
});

export const { forgetFreeForum, updateTemplateList } = slice.actions;
export const forumReducer = slice.reducer;
