import type { SampleCreator } from './types';

export const sampleCreators: SampleCreator[] = [];
