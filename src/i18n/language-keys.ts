/** The app's languages. The local service reads them too, so this file imports nothing. */
export const LANGUAGE_KEYS = [
  'ar',
  'de',
  'en',
  'fr',
  'it',
  'ja',
  'ko',
  'ru',
  'es',
  'id',
  'nl',
  'pl',
  'pt',
  'th',
  'vi',
  'zh',
] as const;
