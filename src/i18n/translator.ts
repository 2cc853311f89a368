import { createObservable } from '@/platform/observable';

import en from './en/catalogue';
import type { Catalogue, ParamsOf, TextAt, TextParams, TextPath } from './texts';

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

export type LocaleCode = (typeof LANGUAGE_KEYS)[number];

export const LOCALE_CODE: LocaleCode = 'en';

export const isLocaleCode = (code: string): code is LocaleCode =>
  (LANGUAGE_KEYS as readonly string[]).includes(code);

/**
 * One line for each translated language: `de: () => require('./de/catalogue').default`. Only the language in use
 * is ever loaded, and at once, so that no English flashes up first. What it lacks shows in English.
 */
export const catalogues: Partial<Record<LocaleCode, () => Partial<Catalogue>>> = {};

export interface Localize {
  <Path extends TextPath>(path: Path, ...params: ParamsOf<Path>): TextAt<Path>;
}

/** For a path that holds a word of the service. One that leads to no text gives the empty text. */
export interface LocalizeDynamic {
  (path: string, params?: TextParams): string;
}

interface Translator {
  locale: LocaleCode;
  localize: Localize;
  localizeDynamic: LocalizeDynamic;
}

function find(catalogue: unknown, path: string): unknown {
  let node = catalogue;
  for (const key of path.split('.')) {
    if (typeof node !== 'object' || node === null || !Object.hasOwn(node, key)) return undefined;
    node = (node as Record<string, unknown>)[key];
  }
  return node;
}

/** One pass, so a value that itself looks like a placeholder stays as it was typed. */
const fill = (text: string, params: TextParams) =>
  text.replace(/%\{(\w+)\}|\{\{(\w+)\}\}/g, (placeholder, name: string | undefined, other: string) =>
    String(params[name ?? other] ?? placeholder),
  );

function createTranslator(locale: LocaleCode): Translator {
  const catalogue = catalogues[locale]?.();
  const lookUp = (path: string, params?: TextParams) => {
    const node = find(catalogue, path) ?? find(en, path);
    return typeof node === 'string' && params ? fill(node, params) : node;
  };
  return {
    locale,
    localize: ((path, params) => lookUp(path, params)) as Localize,
    localizeDynamic: (path, params) => {
      const text = lookUp(path, params);
      return typeof text === 'string' ? text : '';
    },
  };
}

const translator = createObservable(createTranslator(LOCALE_CODE));

/** For code outside components. Components take theirs from `useLocalize`, or they keep the old language. */
export const localize = ((path, ...params) => translator.get().localize(path, ...params)) as Localize;
export const localizeDynamic: LocalizeDynamic = (path, params) =>
  translator.get().localizeDynamic(path, params);

export const currentLocale = () => translator.get().locale;
export const currentTranslator = translator.get;
export const subscribeLocale = translator.subscribe;

export function setLocale(code: string) {
  const locale = isLocaleCode(code) ? code : LOCALE_CODE;
  if (locale !== currentLocale()) translator.set(createTranslator(locale));
}
