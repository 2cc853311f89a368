import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface DreamState {
  /** Free draws by conversation; missing while the service's count is unknown. */
  freeLeft: Record<string, number | undefined>;
  /** Counts the dreams that were caught or written, so that a covered history knows it is out of date. */
  changes: number;
}

const slice = createSlice({
  name: 'dream',
  initialState: { freeLeft: {}, changes: 0 } as DreamState,
  reducers: {
    updateUserFreeLeft(state, { payload }: PayloadAction<{ convId: string; freeLeft: number | undefined }>) {
      state.freeLeft[payload.convId] = payload.freeLeft;
    },
    noteDreamChange(state) {
      state.changes += 1;
    },
  },
});

export const { updateUserFreeLeft, noteDreamChange } = slice.actions;
export const dreamReducer = slice.reducer;
