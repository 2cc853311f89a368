import { StatusBar } from 'react-native';
import mobileAds, {
  AdEventType,
  InterstitialAd,
  RewardedAd,
  RewardedAdEventType,
} from 'react-native-google-mobile-ads';

import { settings } from './settings';

/** What the library's two kinds have in common. */
type MobileAd = Pick<RewardedAd, 'load' | 'loaded' | 'show' | 'removeAllListeners'> & {
  addAdEventsListener(listener: (event: { type: string; payload?: unknown }) => void): unknown;
};

export type AdKind = 'rewarded' | 'interstitial';

export interface AdListeners {
  /** It could not be loaded or played. */
  onError?: (error: unknown) => void;
  /** A rewarded one was watched far enough. Usually before it closes, with some providers after. */
  onEarned?: () => void;
}

export interface Ad {
  /** True when it was shown and has closed again; false when there was none to show. The next one loads by itself. */
  show(): Promise<boolean>;
  dispose(): void;
}

/** The library stays silent when a loaded advertisement fails to open. */
const OPENS_WITHIN_MS = 5000;

let started: Promise<unknown> | undefined;

const NONE: Ad = { show: async () => false, dispose() {} };

/** Begins to load an advertisement of that unit; without the setting there are none. */
export function prepareAd(
  kind: AdKind,
  { adUnitId, requestOptions }: { adUnitId: string; requestOptions?: object | null },
  { onError, onEarned }: AdListeners,
): Ad {
  if (!settings.admobAppId) return NONE;
  let ended: ((wasShown: boolean) => void) | undefined;
  let opening: ReturnType<typeof setTimeout> | undefined;
  let isDisposed = false;

  function end(wasShown: boolean) {
    clearTimeout(opening);
    ended?.(wasShown);
    ended = undefined;
  }

  function hear({ type, payload }: { type: string; payload?: unknown }) {
    if (type === RewardedAdEventType.EARNED_REWARD) onEarned?.();
    if (type === AdEventType.OPENED) {
      clearTimeout(opening);
      StatusBar.setHidden(true);
    }
    if (type === AdEventType.CLOSED) {
      StatusBar.setHidden(false);
      end(true);
      if (!isDisposed) ad.load();
    }
    if (type === AdEventType.ERROR) {
      if (ended) StatusBar.setHidden(false);
      end(false);
      onError?.(payload);
    }
  }

  function load() {
    const fresh: MobileAd = (kind === 'rewarded' ? RewardedAd : InterstitialAd).createForAdRequest(
      adUnitId,
      requestOptions ?? undefined,
    );
    fresh.addAdEventsListener(hear);
    fresh.load();
    return fresh;
  }

  /** To the library it still counts as loaded, so it would never fetch another. */
  function giveUp() {
    end(false);
    if (!isDisposed) ad = load();
  }

  started ??= mobileAds().initialize().catch(onError);
  let ad = load();
  return {
    show: () =>
      new Promise((resolve) => {
        if (ended || !ad.loaded) {
          ad.load();
          return resolve(false);
        }
        ended = resolve;
        opening = setTimeout(giveUp, OPENS_WITHIN_MS);
        ad.show().catch(giveUp);
      }),
    dispose() {
      isDisposed = true;
      // One that is playing still owes its reward.
      if (!ended) ad.removeAllListeners();
    },
  };
}
