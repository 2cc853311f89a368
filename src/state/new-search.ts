import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Stands for every gender. */
export const MOCK_GENDER_KEY = 'All';

/** The pages of the home tab, from left to right. */
export const HOME_PAGE = { following: 0, recommend: 1, popular: 2 } as const;

export interface NewSearchState {
  is_expanded: boolean;
  /** The gender that searches ask for: one of the values of "common.gender". */
  tags: string[];
  /** The page of the home tab that shows. */
  swiperIndex: number;
  searchContent: string;
  language: string;
  /** Preferred genders of characters: 1 female, 2 male, 3 others. */
  genderPreference: number[];
}

const initialState: NewSearchState = {
  is_expanded: false,
  tags: [MOCK_GENDER_KEY],
  swiperIndex: HOME_PAGE.recommend,
  searchContent: '',
  language: 'all',
  genderPreference: [],
};

const slice = createSlice({
  // The same name as the slice under the key `search`; their actions differ.
  name: 'search',
  initialState,
  reducers: {
    updateSwiperIndex(state, { payload }: PayloadAction<number>) {
      state.swiperIndex = payload;
    },
    updateGenderPreference(state, { payload }: PayloadAction<number[]>) {
      state.genderPreference = payload;
    },
    updateTags(state, { payload }: PayloadAction<string[]>) {
      state.tags = payload;
    },
  },
});

export const { updateSwiperIndex, updateGenderPreference, updateTags } = slice.actions;
export const newSearchReducer = slice.reducer;
