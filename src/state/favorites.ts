import { createSlice } from '@reduxjs/toolkit';

/** One row of the chats tab. */
export interface ConversationItem {
  conv_id: string;
  role_id: string;
  role_name: string;
  role_avatar_full: string;
  role_status: string;
  is_pinned: boolean;
  is_read: boolean;
  time: string;
  last_time: string;
  last_message: string;
}

const slice = createSlice({
  name: 'favorites',
  initialState: { chatLists: [] as ConversationItem[] },
  reducers: {},
});

export const favoritesReducer = slice.reducer;
