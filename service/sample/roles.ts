import type { SampleRole } from './types';

export const sampleRoles: SampleRole[] = [];
