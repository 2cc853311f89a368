import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The rating of a conversation while it is filled in. */
export interface CommentForm {
  /** Stars. */
  rateNum: number;
  tags: string[];
  content: string;
}

const slice = createSlice({
  name: 'comment',
  initialState: { formData: { rateNum: 0, tags: [], content: '' } as CommentForm },
  reducers: {
    updateCommentForm(state, { payload }: PayloadAction<CommentForm>) {
      state.formData = payload;
    },
  },
});

export const { updateCommentForm } = slice.actions;
export const commentReducer = slice.reducer;
