/*
 * Keeps the subscription offer in the store, together with a mark that it has arrived; one action
 * sets both.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { SubscriptionGoods } from '@/core/api/hearts-records';

export interface GoodsState {
  /** What the chat's subscription sheet offers. */
  subscriptionGoods: SubscriptionGoods | null;
  /**
   * Turns true with the first offer and goes back to false only when the store is reset.
   */
  hasLoadedSubscriptionGoods: boolean;
}

const initialState: GoodsState = { subscriptionGoods: null, hasLoadedSubscriptionGoods: false };

const slice = createSlice({
  name: 'goods',
  initialState,
  reducers: {
    setSubscriptionGoods(state, { payload }: PayloadAction<SubscriptionGoods>) {
      state.subscriptionGoods = payload;
      state.hasLoadedSubscriptionGoods = true;
    },
  },
});

export const { setSubscriptionGoods } = slice.actions;
export const goodsReducer = slice.reducer;
