import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The characters that can be interviewed, as far as they were read. */
export interface InterviewCandidatesData {
  items: unknown[];
  total: number;
  /** The page to ask for next. */
  page: number;
  pageSize: number;
  isLoaded: boolean;
}

export const NO_CANDIDATES: InterviewCandidatesData = {
  items: [],
  total: 0,
  page: 1,
  pageSize: 10,
  isLoaded: false,
};

const slice = createSlice({
  name: 'interview',
  initialState: { interviewCandidatesData: NO_CANDIDATES },
  reducers: {
    updateInterviewCandidatesData(state, { payload }: PayloadAction<InterviewCandidatesData>) {
      state.interviewCandidatesData = { ...payload, isLoaded: true };
    },
  },
});

export const { updateInterviewCandidatesData } = slice.actions;
export const interviewReducer = slice.reducer;
