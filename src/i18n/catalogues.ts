import type { Catalogue } from './texts';

/** Only the language in use is loaded. English is always there and stands in for one that fails to load. */
export const catalogues: Record<string, () => Promise<{ default: Catalogue }>> = {
  ar: () => import('./ar/catalogue'),
  de: () => import('./de/catalogue'),
  es: () => import('./es/catalogue'),
  fr: () => import('./fr/catalogue'),
  id: () => import('./id/catalogue'),
  it: () => import('./it/catalogue'),
  ja: () => import('./ja/catalogue'),
  ko: () => import('./ko/catalogue'),
  nl: () => import('./nl/catalogue'),
  pl: () => import('./pl/catalogue'),
  pt: () => import('./pt/catalogue'),
  ru: () => import('./ru/catalogue'),
  th: () => import('./th/catalogue'),
  vi: () => import('./vi/catalogue'),
  zh: () => import('./zh/catalogue'),
};
