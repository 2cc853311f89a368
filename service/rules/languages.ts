import type { Localized } from '../../src/core/api/activity-records';
import { LANGUAGE_KEYS } from '../../src/i18n/language-keys';

/** The app reads only its own language of such a text, so the English one stands in for every missing translation. */
export const inEveryLanguage = <Value>(english: Value, translated: Localized<Value> = {}): Localized<Value> =>
  Object.fromEntries(LANGUAGE_KEYS.map((code) => [code, translated[code] ?? english]));
