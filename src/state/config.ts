/*
 * Fetches three kinds of remote configuration through async thunks and keeps the results in one
 * slice. The reducers handle fulfilled requests only, so a rejected one leaves the state as it
 * was. `isLoaded` follows the app configuration alone and says nothing about the other two.
 */
import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';

import type { ActivityPageConfig } from '@/core/api/activity-records';
import { getActivityConfigApi, getAppConfig, getPersonalityConfigApi } from '@/core/api/config';

export interface AppConfigItem {
  key: string;
  value: unknown;
}

export interface ConfigState {
  isLoaded: boolean;
  config: AppConfigItem[] | null;
  personalityConfig: unknown;
  activityPageConfig: ActivityPageConfig | null;
}

const initialState: ConfigState = {
  isLoaded: false,
  config: null,
  personalityConfig: null,
  activityPageConfig: null,
};

export const getAppConfigAction = createAsyncThunk('config/getAppConfigAction', async () => {
  const { data } = await getAppConfig();
  return data as AppConfigItem[] | null;
});

export const getPersonalityConfigAction = createAsyncThunk(
  'config/getPersonalityConfigAction',
  async () => (await getPersonalityConfigApi()).data ?? [],
);

export const getActivityPageConfigAction = createAsyncThunk(
  'config/getActivityPageConfigAction',
  async () => (await getActivityConfigApi()).data ?? null,
);

const slice = createSlice({
  name: 'config',
  initialState,
  reducers: {},
  extraReducers: (on) =>
    on
      .addCase(getAppConfigAction.fulfilled, (state, { payload }) => {
        // A failed reload keeps what was known.
        state.config = payload ?? state.config ?? [];
        // Set even when the reply held no data: `config` is then the earlier list or an empty one,
        // so a loaded state never has null there.
        state.isLoaded = true;
      })
      .addCase(getPersonalityConfigAction.fulfilled, (state, { payload }) => {
        // Overwrites in every case: a reply without data arrives here as an empty list and
        // replaces what was stored.
        state.personalityConfig = payload;
      })
      .addCase(getActivityPageConfigAction.fulfilled, (state, { payload }) => {
        // A reply without data arrives as null and leaves the earlier page configuration standing.
        if (payload) state.activityPageConfig = payload;
      }),
});

export const configReducer = slice.reducer;

/** The first entry with that key. */
export const configValue = <Value>(config: AppConfigItem[] | null, key: string) =>
  config?.find((item) => item.key === key)?.value as Value | undefined;
