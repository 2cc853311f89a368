import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { InterviewCandidate, InterviewStatus } from '@/core/api/activity-records';

/** What an interview costs until the service has named its price. */
const VIEW_FESTIVAL_COST = 30;

/** The characters that can be interviewed, as far as they were read. */
export interface InterviewCandidatesData {
  items: InterviewCandidate[];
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

interface InterviewState {
  interview: InterviewStatus;
  interviewCandidatesData: InterviewCandidatesData;
}

const initialState: InterviewState = {
  interview: { is_free: false, price: VIEW_FESTIVAL_COST },
  interviewCandidatesData: NO_CANDIDATES,
};

const slice = createSlice({
  name: 'interview',
  initialState,
  reducers: {
    updateInterview(state, { payload }: PayloadAction<InterviewStatus>) {
      state.interview = payload;
    },
    updateInterviewCandidatesData(state, { payload }: PayloadAction<InterviewCandidatesData>) {
      state.interviewCandidatesData = { ...payload, isLoaded: true };
    },
    /** The character's interview exists from now on, and the free one is used up. */
    interviewGenerated(state, { payload }: PayloadAction<{ roleId: string; interviewId: string }>) {
      state.interview.is_free = false;
      for (const row of state.interviewCandidatesData.items)
        if (row.role_id === payload.roleId) row.interview_id = payload.interviewId;
    },
  },
});

export const { interviewGenerated, updateInterview, updateInterviewCandidatesData } = slice.actions;
export const interviewReducer = slice.reducer;
