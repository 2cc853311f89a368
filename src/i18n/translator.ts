import { logFailure } from '@/platform/log';
import { createObservable } from '@/platform/observable';

import { catalogues } from './catalogues';
import en from './en/catalogue';
import { LANGUAGE_KEYS } from './language-keys';
import type { Catalogue, ParamsOf, TextAt, TextParams, TextPath } from './texts';

export type LocaleCode = (typeof LANGUAGE_KEYS)[number];

export const LOCALE_CODE: LocaleCode = 'en';

export const isLocaleCode = (code: string): code is LocaleCode =>
  (LANGUAGE_KEYS as readonly string[]).includes(code);

export interface Localize {
  <Path extends TextPath>(path: Path, ...params: ParamsOf<Path>): TextAt<Path>;
}

/** For a path that holds a word of the service. One that leads to no text gives the empty text. */
export interface LocalizeDynamic {
  (path: string, params?: TextParams): string;
}

interface Translator {
  /** False at the start, until the texts of the first language are there. */
  isReady: boolean;
  /** Also where English stands in for texts that failed to load. */
  isEnglish: boolean;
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

function createTranslator(catalogue: Catalogue): Translator {
  const lookUp = (path: string, params?: TextParams) => {
    const node = find(catalogue, path);
    return typeof node === 'string' && params ? fill(node, params) : node;
  };
  return {
    isReady: true,
    isEnglish: catalogue === en,
    localize: ((path, params) => lookUp(path, params)) as Localize,
    localizeDynamic: (path, params) => {
      const text = lookUp(path, params);
      return typeof text === 'string' ? text : '';
    },
  };
}

let locale: LocaleCode = LOCALE_CODE;
const translator = createObservable({ ...createTranslator(en), isReady: false });

/** For code outside components. Components take theirs from `useLocalize`, or they keep the old language. */
export const localize = ((path, ...params) => translator.get().localize(path, ...params)) as Localize;
export const localizeDynamic: LocalizeDynamic = (path, params) =>
  translator.get().localizeDynamic(path, params);

export const currentLocale = () => locale;
export const currentTranslator = translator.get;
export const subscribeLocale = translator.subscribe;

/**
 * The locale changes at once, so the next request carries it; the texts follow when they are loaded.
 * Of two quick changes the last one wins.
 */
export async function setLocale(code: string) {
  const wanted = isLocaleCode(code) ? code : LOCALE_CODE;
  locale = wanted;
  let catalogue: Catalogue = en;
  try {
    const load = catalogues[wanted];
    if (load) catalogue = (await load()).default;
  } catch (problem) {
    logFailure('Loading the texts', problem);
  }
  if (locale === wanted) translator.set(createTranslator(catalogue));
}
