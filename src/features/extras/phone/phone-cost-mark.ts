import { PHONE_COST_TYPE } from '@/core/storage-keys';
import { storedJson } from '@/core/stored-json';
import { storage } from '@/platform/storage';

/** How many phones were generated on this device, counted up to two; there is none before the first. */
interface PhoneCostMark {
  num?: number;
}

export const getCachePhoneCost = () => storedJson<PhoneCostMark>(storage, PHONE_COST_TYPE);

export const setCachePhoneCost = (mark: PhoneCostMark) => storage.set(PHONE_COST_TYPE, JSON.stringify(mark));
