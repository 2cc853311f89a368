import type { SampleBanner } from './types';

export const sampleBanners: SampleBanner[] = [];
