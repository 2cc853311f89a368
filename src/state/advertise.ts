/*
 * Keeps the advertising configuration in a Redux slice that starts with empty units and counts as
 * loaded from the first update on.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface AdUnit {
  requestOptions: Record<string, unknown>;
  /** Empty: no unit is configured. */
  adUnitId: string;
}

export interface AdConfig {
  type: string;
  showAndroidAd: boolean;
  interstitial: AdUnit;
  rewarded: AdUnit;
  ios: { interstitial?: AdUnit; rewarded?: AdUnit };
  android: { interstitial?: AdUnit; rewarded?: AdUnit };
}

const none: AdUnit = { requestOptions: {}, adUnitId: '' };

const slice = createSlice({
  name: 'advertise',
  initialState: {
    isLoaded: false,
    config: {
      type: 'admob',
      showAndroidAd: false,
      interstitial: none,
      rewarded: none,
      ios: { interstitial: none, rewarded: none },
      android: { interstitial: none, rewarded: none },
    } as AdConfig,
  },
  reducers: {
    updateAdvertiseConfig(state, { payload }: PayloadAction<Partial<AdConfig>>) {
      // Merges the top level only. A payload of `{ ios: { rewarded } }` replaces the whole `ios`
      // object, so its `interstitial` is gone afterwards, while `android` and the other absent
      // keys stay.
      state.config = { ...state.config, ...payload };
      state.isLoaded = true;
    },
  },
});

export const { updateAdvertiseConfig } = slice.actions;
export const advertiseReducer = slice.reducer;
