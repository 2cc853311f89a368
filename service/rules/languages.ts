import type { Localized } from '../../src/core/api/activity-records';

const LANGUAGES = 'ar de en es fr id it ja ko nl pl pt ru th vi zh'.split(' ');

/** The app reads only its own language of such a text, so the English one stands in for every missing translation. */
export const inEveryLanguage = <Value>(english: Value, translated: Localized<Value> = {}): Localized<Value> =>
  Object.fromEntries(LANGUAGES.map((code) => [code, translated[code] ?? english]));
