import type { Catalogue } from './texts';

/** Only the language in use is loaded. English is always there and stands in for one that fails to load. */
export const catalogues: Record<string, () => Promise<{ default: Catalogue }>> = {
  ar: () => import('./ar/catalogue'),
  th: () => import('./th/catalogue'),
  vi: () => import('./vi/catalogue'),
};
