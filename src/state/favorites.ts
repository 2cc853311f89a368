/*
 * Holds two lists for the screens, favourite characters and conversations. Each action replaces
 * its list whole, so a caller that reads further pages must hand over the rows it already has
 * along with the new ones.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ConversationItem } from '@/core/api/chat-records';
import type { FavoriteRole } from '@/core/api/role-records';

const slice = createSlice({
  name: 'favorites',
  initialState: { favoritesLists: [] as FavoriteRole[], chatLists: [] as ConversationItem[] },
  reducers: {
    updateFavoritesLists(state, { payload }: PayloadAction<FavoriteRole[]>) {
      state.favoritesLists = payload;
    },
    updateTalkLists(state, { payload }: PayloadAction<ConversationItem[]>) {
      state.chatLists = payload;
    },
  },
});

export const { updateFavoritesLists, updateTalkLists } = slice.actions;
export const favoritesReducer = slice.reducer;
