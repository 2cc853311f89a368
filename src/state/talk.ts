import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Only holds its key in the store: the rows of the chats tab are in `favorites`. */
const slice = createSlice({
  name: 'talkLists',
  initialState: { talkLists: [] as unknown[] },
  reducers: { updateTalkList: (_, { payload }: PayloadAction<unknown[]>) => ({ talkLists: payload }) },
});

export const { updateTalkList } = slice.actions;
export const talkReducer = slice.reducer;
