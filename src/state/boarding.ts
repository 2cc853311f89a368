import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { TextAt } from '@/i18n/texts';

/** One person's gender, or one that they like in characters: 1 female, 2 male, 3 others. */
export type GenderCode = 1 | 2 | 3;
export type GenderRow = TextAt<'boarding.gender'>[number];

/** The ages to choose from. */
export const AGE_LIST = Array.from({ length: 100 }, (_, index) => ({ label: index + 1, value: index + 1 }));
export type AgeRow = (typeof AGE_LIST)[number];

export interface OnboardingAnswers {
  /** As the sign-in provider gave it; most give none. */
  name: string;
  /** Not chosen yet while its `value` is empty. */
  gender: GenderRow | { label: ''; value: '' };
  age: AgeRow;
  /** In the order in which they were picked. */
  interest_gender: GenderRow[];
  /** The step that the "onboarding" event names. */
  progress: number;
}

export const MOCK_BOARDING_DATA: OnboardingAnswers = {
  name: '',
  gender: { label: '', value: '' },
  age: { label: 20, value: 20 },
  interest_gender: [],
  progress: 1,
};

const slice = createSlice({
  name: 'boarding',
  initialState: MOCK_BOARDING_DATA,
  reducers: {
    updateName(state, { payload }: PayloadAction<string>) {
      state.name = payload;
    },
    updateGender(state, { payload }: PayloadAction<GenderRow>) {
      state.gender = payload;
    },
    updateAge(state, { payload }: PayloadAction<AgeRow>) {
      state.age = payload;
    },
    updateInterestGender(state, { payload }: PayloadAction<GenderRow[]>) {
      state.interest_gender = payload;
    },
  },
});

export const { updateName, updateGender, updateAge, updateInterestGender } = slice.actions;
export const boardingReducer = slice.reducer;
