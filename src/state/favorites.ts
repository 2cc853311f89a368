import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ConversationItem } from '@/core/api/chat-records';

const slice = createSlice({
  name: 'favorites',
  initialState: { chatLists: [] as ConversationItem[] },
  reducers: {
    updateTalkLists(state, { payload }: PayloadAction<ConversationItem[]>) {
      state.chatLists = payload;
    },
  },
});

export const { updateTalkLists } = slice.actions;
export const favoritesReducer = slice.reducer;
