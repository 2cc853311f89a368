import type { prepareAd as prepareOnDevice } from './ads';
import { settings } from './settings';
import { showStandIn } from './stand-in-dialog';

const REWARD = [{ title: 'Watch to the end', detail: 'Earns the reward' }];

/**
 * For development and tests: a dialog plays the advertisement. It is fetched from the local service, at
 * "/fake-ads/rewarded" or "/fake-ads/interstitial", so a test can let the load fail.
 */
export const prepareAd: typeof prepareOnDevice = (kind, _unit, { onError, onEarned }) => {
  async function load() {
    try {
      const reply = await fetch(`${settings.apiHost}/fake-ads/${kind}`, { method: 'POST' });
      if (!reply.ok) throw Object.assign(new Error('No advertisement to show'), { code: 'no-fill' });
      return (await reply.json()) as { message: string; picture: string };
    } catch (error) {
      onError?.(error);
    }
  }

  let next = load();
  return {
    async show() {
      const ad = await next;
      if (ad) {
        const choices = kind === 'rewarded' ? REWARD : [];
        const chosen = await showStandIn({ ...ad, title: 'Advertisement', choices, button: 'Close' });
        if (chosen === 0) onEarned?.();
      }
      next = load();
      return !!ad;
    },
    dispose() {},
  };
};
