import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { MAX_LOCKED_POSTS, type AiPostInfo, type Post } from '@/core/api/post-records';

/** What the user agreed to: by a tap on "Free", by a tap on the price, or in the question that follows it. */
export type UnlockConsent = 'free' | 'price' | 'confirmed';

export interface PostSlice {
  posts: readonly Post[];
  /** A refresh would bring new posts. */
  hasNewPosts: boolean;
  /** Null while unknown. It holds for the local day on which it was asked for. */
  aiPostInfo: (AiPostInfo & { day: string }) | null;
  isGiftDue: boolean;
  /** One unlock runs at a time; of the taps during it, the last one waits. */
  unlockingId: string;
  waitingUnlock: { postId: string; consent: UnlockConsent } | null;
  changingIds: string[];
  /** The question that is open. */
  confirm: { kind: 'unlock' | 'change' | 'delete'; postId: string } | null;
}

const initialState: PostSlice = {
  posts: [],
  hasNewPosts: false,
  aiPostInfo: null,
  isGiftDue: false,
  unlockingId: '',
  waitingUnlock: null,
  changingIds: [],
  confirm: null,
};

const slice = createSlice({
  name: 'post',
  initialState,
  reducers: {
    updateFeed: (state, { payload }: PayloadAction<Partial<PostSlice>>) => ({ ...state, ...payload }),
    updatePosts: (state, { payload }: PayloadAction<readonly Post[]>) => ({
      ...state,
      posts: payload,
      hasNewPosts: payload.filter((post) => post.is_locked).length !== MAX_LOCKED_POSTS,
    }),
    updateAiPostInfo(state, { payload }: PayloadAction<PostSlice['aiPostInfo']>) {
      state.aiPostInfo = payload;
    },
  },
});

export const { updateFeed, updatePosts, updateAiPostInfo } = slice.actions;
export const postReducer = slice.reducer;
