import { getAdConfigV2 } from '../../src/core/api/ads';
import { getAppConfig, getPersonalityConfigApi } from '../../src/core/api/config';
import { CHECK_PHONE_COST } from '../../src/core/codes';
import type { Area } from '../area';
import { answerAnybody } from '../http/answer';

export const VOICE_COST = 10;

/** Units of the advertisement vendor for tests: they show sample advertisements to everybody. */
const advertisements = (interstitial: string, rewarded: string) => ({
  interstitial: { adUnitId: interstitial, requestOptions: {} },
  rewarded: { adUnitId: rewarded, requestOptions: {} },
});
const adSettings = {
  type: 'admob',
  showAndroidAd: true,
  android: advertisements('ca-app-pub-3940256099942544/1033173712', 'ca-app-pub-3940256099942544/5224354917'),
  ios: advertisements('', ''),
};

/** What the app reads at its start, most of it before anybody is signed in. */
export const startUp: Area = {
  answers: [
    answerAnybody(getAppConfig, (_body, { origin }) => [
      {
        key: 'forum_config',
        value: [
          { label: 'Community', value: `${origin}/en/community` },
          { label: 'What is new', value: `${origin}/en/news?from=settings&topic=new%20%26%20next` },
        ],
      },
      { key: 'app_score', value: { android: 'Y', androidUrl: `${origin}/en/store` } },
      { key: 'phone_config', value: { cost: CHECK_PHONE_COST } },
      { key: 'voice_config', value: { cost: VOICE_COST } },
    ]),
    answerAnybody(getPersonalityConfigApi, () => []),
    // The start reads one field, the chat the other.
    answerAnybody(getAdConfigV2, () => ({ data: adSettings, config: adSettings })),
  ],
};
